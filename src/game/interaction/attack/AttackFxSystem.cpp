/*
 * Turns the shot results that are stored on a weapon into effects. Show places an impact for each
 * hit and, for ranged weapons, lets CreateProjectile send a streak from the muzzle. It also marks
 * the player as having shot, which AttackCleanupSystem takes back at cleanup.
 */
#include "game/interaction/attack/AttackFxSystem.h"

#include "core/settings/WeaponVo.h"
#include "ecs/model/game/DeathTime.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Projectile.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Speed.h"
#include "ecs/model/game/Weapon.h"
#include "ecs/model/game/WeaponShotInfo.h"
#include "engine/render/CameraView.h"
#include "game/interaction/FxView.h"
#include "game/interaction/IFxRepository.h"
#include "game/world/IPlayerCameraHolder.h"

namespace game::interaction {

using core::settings::FxType;
using ecs::GameEntity;
using engine::Quaternion;
using engine::Vector3;

namespace {

constexpr float ProjectileSpeed = 200;
// At a speed of 200 this leaves out streaks for shots of less than 20 units.
constexpr float ShortestFlight = 0.1f;  // seconds; what is over sooner is not seen

}  // namespace

void AttackFxSystem::Show(const GameEntity& weapon, GameEntity& player) {
  const core::settings::WeaponVo& settings = *weapon.weapon().Value;
  const bool isRifle = weapon.hasObjectType() && weapon.objectType().Value == ecs::ObjectType::Rifle;
  for (const ecs::ShotInfo& shot : weapon.weaponShotInfo().ShotInfos) {
    // InteractedInfo is filled only for a hit, so HasHit must be checked before it is read.
    if (shot.HasHit)
      _fxRepository.GetItem(isRifle ? FxType::AttackImpactBig : FxType::AttackImpactMedium)
          .Owner()
          .SetPose(shot.InteractedInfo->HitPoint, Quaternion::LookRotation(shot.InteractedInfo->HitNormal));
    if (settings.AttackType != core::settings::EAttackType::Range) continue;
    CreateProjectile(shot, settings.MaxAttackDistance);
    // The mark is set even if CreateProjectile returned without a streak.
    player.isPlayerShot(true);
  }
}

void AttackFxSystem::CreateProjectile(const ecs::ShotInfo& shot, float maxDistance) {
  const engine::render::CameraView* const camera = _cameraHolder.GetCamera();
  const engine::scene::Object* const muzzle = _cameraHolder.GetProjectilePlace();
  if (!camera || !muzzle) return;
  const float distance = shot.HasHit ? shot.InteractedInfo->Distance : maxDistance;
  // A hit at 50 units gives 50 / 200 = 0.25 seconds of flight.
  const float flight = distance / ProjectileSpeed;
  if (flight < ShortestFlight) return;

  const engine::scene::Object& eyes = camera->Owner();
  // The shot direction is relative to the camera, so a miss is turned by the camera's rotation and
  // ends at the full range.
  const Vector3 end =
      shot.HasHit ? shot.InteractedInfo->HitPoint
                  : eyes.Position() + (eyes.Rotation() * shot.ShotDirection).Normalized() * maxDistance;
  FxView& streak = _fxRepository.GetItem(FxType::ProjectileMedium);
  GameEntity& projectile = Game.CreateEntity();
  projectile.AddProjectile(&streak);
  projectile.AddPosition(muzzle->Position());
  // The streak starts at the muzzle, not at the eyes, so it has to be aimed anew at the end point.
  projectile.AddRotation(Quaternion::LookRotation(end - muzzle->Position()));
  // DeathTime is a point on the real-time clock, not a duration.
  projectile.AddDeathTime(flight + static_cast<float>(_clock.RealTime()));
  projectile.AddSpeed(ProjectileSpeed);
  streak.Link(projectile, Game);
}

}  // namespace game::interaction
