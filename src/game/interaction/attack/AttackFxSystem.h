#pragma once

#include "ecs/model/InteractedInfo.h"
#include "engine/base/Clock.h"
#include "game/interaction/attack/WeaponShotSystem.h"

namespace game::world {
class IPlayerCameraHolder;
}

namespace game::interaction {

class IFxRepository;

// Shows where shots and blows land, and the streaks of bullets on their way there.
class AttackFxSystem : public WeaponShotSystem {
 public:
  AttackFxSystem(ecs::GameContext& game, IFxRepository& fxRepository,
                 world::IPlayerCameraHolder& cameraHolder, const engine::Clock& clock)
      : WeaponShotSystem(game), _fxRepository(fxRepository), _cameraHolder(cameraHolder), _clock(clock) {}

 private:
  void Show(const ecs::GameEntity& weapon, ecs::GameEntity& player) override;
  void CreateProjectile(const ecs::ShotInfo& shot, float maxDistance);

  IFxRepository& _fxRepository;
  world::IPlayerCameraHolder& _cameraHolder;
  const engine::Clock& _clock;
};

}  // namespace game::interaction
