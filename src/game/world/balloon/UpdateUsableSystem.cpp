/*
 * Runs the use handler of each entity that is in use and not locked. The handler is asked first
 * whether the use may go on; if not, the used flag is cleared and the entity leaves the set.
 */
#include "game/world/balloon/UpdateUsableSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Owner.h"
#include "ecs/model/game/UseHandle.h"
#include "game/items/IUseHandler.h"

namespace game::world {

using ecs::GameMatcher;

UpdateUsableSystem::UpdateUsableSystem(ecs::GameContext& game)
    : _game(game),
      _used(game.GetGroup(
          GameMatcher::AllOf(GameMatcher::UseHandle(), GameMatcher::Used()).NoneOf(GameMatcher::Locked()))) {}

void UpdateUsableSystem::Execute() {
  for (ecs::GameEntity& usable : _used) {
    ecs::GameEntity* owner = _game.GetEntityWithUid(usable.owner().Uid);
    // Without an owner the handler can't be asked, so the flag stays as it is.
    if (!owner) continue;
    items::IUseHandler& handler = *usable.useHandle().Value;
    if (handler.CanBeUsed(usable, *owner))
      handler.HandleUseExecute(usable, *owner);
    else
      usable.isUsed(false);
  }
}

}  // namespace game::world
