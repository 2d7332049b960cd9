#pragma once

#include "core/services/IRandomProvider.h"
#include "core/services/ITimeProvider.h"
#include "core/settings/IOasisSpawnEnemyBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class ActionContext;
}

namespace game::world {

// Requests the next enemy of each oasis after a delay, while it has some left and not too many are alive.
class OasisSpawnEnemySystem : public ecs::IExecuteSystem {
 public:
  OasisSpawnEnemySystem(ecs::GameContext& game, ecs::ActionContext& action,
                        const core::settings::IOasisSpawnEnemyBase& settings, core::ITimeProvider& time,
                        core::IRandomProvider& random);
  void Execute() override;

 private:
  int CountAlive(const ecs::GameEntity& oasis) const;
  void Wait(ecs::GameEntity& oasis, const core::settings::OasisSpawnEnemyVo& enemies);

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const core::settings::IOasisSpawnEnemyBase& _settings;
  core::ITimeProvider& _time;
  core::IRandomProvider& _random;
  ecs::EntitySet<ecs::GameEntity> _oases;
};

}  // namespace game::world
