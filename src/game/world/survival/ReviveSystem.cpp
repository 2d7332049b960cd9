/*
 * Carries out requests to revive the player. The revival itself comes first, then the belongings
 * go into a crate unless the revival is a full one, and at the end a signal tells which kind it
 * was. The inventory and the equipment are separate containers, and both are emptied stack by
 * stack.
 */
#include "game/world/survival/ReviveSystem.h"

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/signal/SignalRevive.h"

namespace game::world {

ReviveSystem::ReviveSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::SignalContext& signal,
                           IGameReviveService& revival, items::IReviveDropContainerService& belongings,
                           items::IReviveDropContainerPositionCalculator& places,
                           items::IDropContainerSpawnService& dropContainers)
    : RequestSystem(action, ecs::ActionMatcher::Revive()),
      _game(game),
      _signal(signal),
      _revival(revival),
      _belongings(belongings),
      _places(places),
      _dropContainers(dropContainers) {}

void ReviveSystem::CarryOut(const Request& request) {
  const bool isFull = request.Full;
  _revival.Revive();
  // This waits for the revival, so that the place of the crate is worked out after the balloon has
  // landed and the player has been moved.
  if (!isFull) LeaveBelongings();
  _signal.CreateEntity().AddSignalRevive(isFull);
}

void ReviveSystem::LeaveBelongings() {
  // The content has to be asked for before the stacks are emptied below, while they still have
  // their counts.
  ecs::GameEntity& crate = _dropContainers.Spawn(_belongings.GetDropContainerContent());
  crate.AddRevive(false);
  crate.AddPosition(_places.CalculatePosition());
  crate.isOnGround(true);  // moves with the ground

  Empty(_game.inventoryEntity());
  Empty(_game.equipmentEntity());
  // What he holds may be one of the stacks just emptied, so his hands are cleared too.
  if (ecs::GameEntity* player = _game.playerEntity(); player && player->hasItemInHands())
    player->RemoveItemInHands();
}

// Sets the counts to 0. Another system destroys empty stacks, and views are told.
void ReviveSystem::Empty(const ecs::GameEntity* container) {
  if (!container) return;
  for (ecs::GameEntity& stack : _game.GetEntitiesWithInContainer(container->uid().Value))
    stack.ReplaceCount(0);
}

}  // namespace game::world
