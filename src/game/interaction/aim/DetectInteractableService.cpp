#include "game/interaction/aim/DetectInteractableService.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/InteractingWithItem.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/InteractInfo.h"
#include "game/GameExtensions.h"
#include "game/items/ActionExtensions.h"

namespace game::interaction {

using engine::Vector3;

DetectInteractableService::DetectInteractableService(ecs::GameContext& game, ecs::ActionContext& action,
                                                     ILinkedEntityRepository& entityRepository,
                                                     world::IRayCastProvider& rayCastProvider,
                                                     const engine::scene::World& world, float rayCastDistance)
    : ADetectService(game, entityRepository, rayCastProvider, world),
      _action(action),
      _rayCastDistance(rayCastDistance) {}

bool DetectInteractableService::Detect(Vector3 position, Vector3 lookDirection) {
  // Triggers are what dead enemies have left. In a fight he looks through them at the living.
  using engine::physics::Triggers;
  const Triggers remains = game::IsEnemyAttacking(_game) ? Triggers::Ignore : Triggers::Hit;
  if (const auto thing =
          FindLookedAt(position, lookDirection, _rayCastDistance, _masks.Interactable, remains)) {
    AddInteracting(*thing);
    return true;
  }
  // Floors can only be moved. The result is false, so that a target for the weapon is still looked for.
  if (_game.hasGameMode() && _game.gameMode().Value == ecs::GameMode::PreEditPlacement)
    if (const auto floor = FindLookedAt(position, lookDirection, _rayCastDistance, _masks.Floor)) {
      AddInteracting(*floor);
      return false;
    }
  if (_last) RemoveInteracting();
  return false;
}

void DetectInteractableService::AddInteracting(int objectId) {
  if (_last && *_last != objectId) RemoveInteracting();
  if (_game.hasInteractInfo()) _game.ReplaceInteractInfo(std::nullopt);
  _last = objectId;
  const ecs::GameEntity* entity = FindEntity(objectId);
  if (entity && !entity->isIgnoreInteracting())
    _action.CreateEntity().AddInteractingWithItem(entity->uid().Value);
}

void DetectInteractableService::RemoveInteracting() {
  const ecs::GameEntity* entity = FindEntity(*_last);
  if (!entity) return;
  items::CreateRemoveInteracting(_action, entity->uid().Value);
  _last.reset();
}

}  // namespace game::interaction
