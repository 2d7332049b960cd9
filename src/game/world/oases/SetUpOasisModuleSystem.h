#pragma once

#include "core/settings/IOasisBase.h"
#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::world {

// Gives a module its own loot, and name, description and noise of its oasis, so that a player who steps into
// it is still in the same place.
class SetUpOasisModuleSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  SetUpOasisModuleSystem(ecs::GameContext& game, ecs::ActionContext& action,
                         const core::settings::IOasisBase& settings);

 protected:
  bool Filter(ecs::GameEntity& entity) override {
    return entity.isOasis() && entity.hasParent() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> modules) override;

 private:
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const core::settings::IOasisBase& _settings;
};

}  // namespace game::world
