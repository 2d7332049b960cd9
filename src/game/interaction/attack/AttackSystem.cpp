/*
 * Turns an attack request into shots, wear and damage. Attack starts the weapon's countdown, has
 * Shoot cast a ray for each shot and stores the results on the weapon, where the subclasses of
 * WeaponShotSystem read them. FindTarget then looks up the entities behind the struck objects, and
 * Hurt passes the summed damage on to the target.
 */
#include "game/interaction/attack/AttackSystem.h"

#include "core/services/LayerMasks.h"
#include "core/settings/WeaponVo.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/InteractedInfo.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Weapon.h"
#include "ecs/model/game/WeaponShotInfo.h"
#include "ecs/model/signal/SignalDamage.h"
#include "game/items/ActionExtensions.h"

namespace game::interaction {

using core::settings::EAttackType;
using core::settings::WeaponVo;
using ecs::GameEntity;

// The mask holds every layer but Player and IgnoreRaycast, so things on those two don't stop a
// shot.
AttackSystem::AttackSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::SignalContext& signal,
                           world::IRayCastProvider& rayCastProvider, core::IRandomProvider& random,
                           const engine::scene::World& world)
    : RequestSystem(action, ecs::ActionMatcher::Attack()),
      _game(game),
      _action(action),
      _signal(signal),
      _rayCastProvider(rayCastProvider),
      _random(random),
      _inTheWay(~world.Layers().MaskOf({core::layers::Player, core::layers::IgnoreRaycast})) {}

void AttackSystem::CarryOut(const Request& request) {
  // The request holds only a uid, so the weapon may be gone by now, and then nothing happens.
  GameEntity* const weapon = _game.GetEntityWithUid(request.WeaponUid);
  if (weapon && weapon->hasWeapon()) Attack(*weapon);
}

void AttackSystem::Attack(GameEntity& weapon) {
  const WeaponVo& settings = *weapon.weapon().Value;
  // The countdown starts before the outcome is known, so a miss costs the reload time too.
  weapon.ReplaceCountdown(settings.ReloadTimeSec);
  const std::vector<ecs::ShotInfo> shots = Shoot(settings);
  weapon.ReplaceWeaponShotInfo(shots);

  // Each shot wears out a gun, but a blade only wears out when it hits.
  const TargetHitInfo hit = FindTarget(shots);
  // The wear is 1 for the whole attack: a gun with a Count of 8 loses as much as one with a Count
  // of 1.
  if (hit.Target || settings.AttackType == EAttackType::Range)
    items::CreateChangeDurability(_action, weapon.uid().Value, -1);
  if (hit.Target) Hurt(hit, weapon, shots);
}

std::vector<ecs::ShotInfo> AttackSystem::Shoot(const WeaponVo& weapon) {
  // With a Spread of 3 the result lies between -0.02 and 0.02. Against the forward part of 1, that
  // is up to about 1 unit to a side at a distance of 50.
  const auto astray = [&] { return _random.Range(-0.01f, 0.01f) * weapon.Spread / 1.5f; };
  std::vector<ecs::ShotInfo> shots;
  for (int i = 0; i < weapon.Count; ++i) {
    const float aside = astray();
    const engine::Vector3 direction = {aside, astray(), 1};
    const auto struck = _rayCastProvider.GetHitObject(direction, _inTheWay, weapon.MaxAttackDistance);
    shots.push_back({struck.has_value(), direction, weapon.Damage, struck});
  }
  return shots;
}

// Three shots of 10 damage that strike aimable things give 30, all of it for the first one found.
// The target stays null if none was struck.
AttackSystem::TargetHitInfo AttackSystem::FindTarget(const std::vector<ecs::ShotInfo>& shots) const {
  TargetHitInfo hit;
  for (const ecs::ShotInfo& shot : shots) {
    if (!shot.HasHit) continue;
    for (GameEntity& struck : _game.GetEntitiesWithViewInstanceId(shot.InteractedInfo->CollidedObjViewId)) {
      if (!struck.isAimable() || !struck.hasPosition()) continue;
      hit.Damage += shot.ShotDamage;
      if (!hit.Target) hit.Target = &struck;
    }
  }
  return hit;
}

// Needs a hit with a target. The list takes in every shot that struck something, not just those
// that struck the target.
void AttackSystem::Hurt(const TargetHitInfo& hit, const GameEntity& weapon,
                        const std::vector<ecs::ShotInfo>& shots) {
  std::vector<ecs::InteractedInfo> hits;
  for (const ecs::ShotInfo& shot : shots)
    if (shot.HasHit) hits.push_back(*shot.InteractedInfo);
  hit.Target->isInteracted(true);
  hit.Target->ReplaceInteractedInfo(hits);

  const ecs::Uid target = hit.Target->uid().Value;
  items::CreateChangeHealth(_action, target, -hit.Damage);
  // Without a living owner entity the health still changes, but no damage signal is sent.
  const GameEntity* const attacker = weapon.hasOwner() ? _game.GetEntityWithUid(weapon.owner().Uid) : nullptr;
  if (attacker)
    _signal.CreateEntity().AddSignalDamage(attacker->uid().Value, target, attacker->lookDirection().Value,
                                           hit.Damage);
}

}  // namespace game::interaction
