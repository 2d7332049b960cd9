#pragma once

#include "core/settings/IOasisSpawnEnemyBase.h"
#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::world {

// Sets how many enemies a new oasis has, and requests the first ones. A saved oasis may not have had them
// yet: its letter has the game saved in the frame in which both appear.
class ConfigureEnemyOnOasisSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  ConfigureEnemyOnOasisSystem(ecs::GameContext& game, ecs::ActionContext& action,
                              const core::settings::IOasisSpawnEnemyBase& settings);

 protected:
  bool Filter(ecs::GameEntity& entity) override { return entity.isOasis() && !entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> oases) override;

 private:
  ecs::ActionContext& _action;
  const core::settings::IOasisSpawnEnemyBase& _settings;
};

}  // namespace game::world
