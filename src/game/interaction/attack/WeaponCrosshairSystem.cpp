/*
 * Turns the results of an attack into signals for hits and for shooting.
 */
#include "game/interaction/attack/WeaponCrosshairSystem.h"

#include "core/settings/WeaponVo.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Weapon.h"
#include "ecs/model/game/WeaponShotInfo.h"
#include "game/HudSignals.h"

namespace game::interaction {

void WeaponCrosshairSystem::Show(const ecs::GameEntity& weapon, ecs::GameEntity&) {
  // Hits are signalled shot by shot, so five pellets in one opponent fire five signals.
  for (const ecs::ShotInfo& shot : weapon.weaponShotInfo().ShotInfos)
    if (shot.HasHit && IsOpponent(shot.InteractedInfo->CollidedObjViewId))
      _signals.Fire(signals::SignalPlayerHits{});
  // This goes out once for each attack, hit or miss, and not for blades.
  if (weapon.weapon().Value->AttackType == core::settings::EAttackType::Range)
    _signals.Fire(signals::SignalPlayerShoots{});
}

bool WeaponCrosshairSystem::IsOpponent(int objectId) const {
  // Several entities can share a view id, and one opponent among them is enough.
  for (const ecs::GameEntity& struck : Game.GetEntitiesWithViewInstanceId(objectId))
    if (struck.isAi() || (struck.hasObjectType() && struck.objectType().Value == ecs::ObjectType::FlyingBox))
      return true;
  return false;
}

}  // namespace game::interaction
