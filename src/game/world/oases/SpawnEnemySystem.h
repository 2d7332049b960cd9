#pragma once

#include "core/services/IRandomProvider.h"
#include "core/settings/IOasisSpawnEnemyBase.h"
#include "ecs/model/ActionContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
class GameEntity;
class UidGenerator;
}  // namespace ecs

namespace game::world {

// Lets the enemies that an oasis calls come out of its sand, until it has none left.
class SpawnEnemySystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  SpawnEnemySystem(ecs::ActionContext& action, ecs::GameContext& game, ecs::UidGenerator& uids,
                   const core::settings::IOasisSpawnEnemyBase& settings, core::IRandomProvider& random);

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.hasSpawnEnemy() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  void Release(ecs::GameEntity& oasis);

  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const core::settings::IOasisSpawnEnemyBase& _settings;
  core::IRandomProvider& _random;
};

}  // namespace game::world
