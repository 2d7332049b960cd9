/*
 * Keeps the player's target equal to what the weapon in hand would strike. The weapon's reach
 * limits the search, a find becomes the target by its uid, and a miss clears it. The last object
 * found is remembered between calls, so that a change of object drops the old target first.
 */
#include "game/interaction/aim/DetectTargetService.h"

#include "core/settings/WeaponVo.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/Weapon.h"
#include "game/items/EcsEquipmentUtils.h"

namespace game::interaction {

DetectTargetService::DetectTargetService(ecs::GameContext& game, ILinkedEntityRepository& entityRepository,
                                         world::IRayCastProvider& rayCastProvider,
                                         const engine::scene::World& world)
    : ADetectService(game, entityRepository, rayCastProvider, world) {}

bool DetectTargetService::Detect(engine::Vector3 position, engine::Vector3 lookDirection) {
  const auto reach = ReachOfWeapon();
  if (!reach) {
    // Without a weapon in hand nothing is searched for, and a living target is kept. It goes only
    // when it is dead, has no entity any more or was never set.
    if (!IsTargetAlive()) RemoveFocusing();
    return false;
  }
  constexpr bool AlsoBeside = false;  // blows and shots go exactly where the crosshair points
  if (const auto target = FindLookedAt(position, lookDirection, *reach, _masks.InteractableAndAi,
                                       engine::physics::Triggers::Ignore, AlsoBeside)) {
    AddFocusing(*target);
    return true;
  }
  RemoveFocusing();
  return false;
}

std::optional<float> DetectTargetService::ReachOfWeapon() const {
  const ecs::GameEntity* item = items::FindItemInHands(_game);
  if (!item || !item->hasWeapon()) return {};
  return item->weapon().Value->MaxAttackDistance;
}

bool DetectTargetService::IsTargetAlive() const {
  const ecs::GameEntity* player = _game.playerEntity();
  if (!player || !player->hasTarget()) return false;
  const ecs::GameEntity* target = _game.GetEntityWithUid(player->target().Uid);
  return target && !target->isDead();
}

void DetectTargetService::AddFocusing(int objectId) {
  // The old target must go before the new object is examined: if that one has no health or is to
  // be ignored, no target is set below, and the old one would otherwise remain.
  if (_last && *_last != objectId) RemoveFocusing();
  _last = objectId;
  const ecs::GameEntity* entity = FindEntity(objectId);
  if (entity && !entity->isIgnoreInteracting() && entity->hasHealth())
    _game.playerEntity()->ReplaceTarget(entity->uid().Value);
}

void DetectTargetService::RemoveFocusing() {
  // With nothing remembered the player's target is left alone, so repeated calls do no harm.
  if (!_last) return;
  _last.reset();
  ecs::GameEntity* player = _game.playerEntity();
  if (player && player->hasTarget()) player->RemoveTarget();
}

}  // namespace game::interaction
