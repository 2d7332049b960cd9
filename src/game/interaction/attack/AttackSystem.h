/*
 * Declares the system that works out an attack from the request to the damage. Its private methods
 * run as a chain in which Attack hands the shots from Shoot to FindTarget and then both results to
 * Hurt.
 */
#pragma once

#include <vector>

#include "core/services/IRandomProvider.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/InteractedInfo.h"
#include "ecs/model/action/Attack.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/scene/World.h"
#include "game/world/IRayCastProvider.h"

namespace core::settings {
struct WeaponVo;
}
namespace ecs {
class GameContext;
class GameEntity;
class SignalContext;
}  // namespace ecs

namespace game::interaction {

// Carries out an attack with the player's weapon. The damage of all its shots goes to the first enemy that is
// hit.
class AttackSystem : public ecs::RequestSystem<&ecs::ActionEntity::attack> {
 public:
  AttackSystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::SignalContext& signal,
               world::IRayCastProvider& rayCastProvider, core::IRandomProvider& random,
               const engine::scene::World& world);

 private:
  // Sums up an attack. A null Target means that nothing aimable was struck, and Damage is then 0.
  struct TargetHitInfo {
    ecs::GameEntity* Target = nullptr;
    float Damage = 0;
  };

  void CarryOut(const Request& request) override;
  void Attack(ecs::GameEntity& weapon);
  std::vector<ecs::ShotInfo> Shoot(const core::settings::WeaponVo& weapon);
  TargetHitInfo FindTarget(const std::vector<ecs::ShotInfo>& shots) const;
  // May be called only when hit.Target is set, as it is used without a check.
  void Hurt(const TargetHitInfo& hit, const ecs::GameEntity& weapon, const std::vector<ecs::ShotInfo>& shots);

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  ecs::SignalContext& _signal;
  world::IRayCastProvider& _rayCastProvider;
  core::IRandomProvider& _random;
  // The layers that can stop a shot, worked out once in the constructor.
  const engine::scene::Layers::Mask _inTheWay;
};

}  // namespace game::interaction
