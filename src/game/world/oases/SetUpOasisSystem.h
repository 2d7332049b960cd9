#pragma once

#include "core/settings/IOasisBase.h"
#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
class QuestContext;
}  // namespace ecs

namespace game::world {

// Gives a new oasis its name and its sounds, and asks for its loot, its notes and its quests. A saved one
// comes by here too, but its loot lies there already.
class SetUpOasisSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  SetUpOasisSystem(ecs::GameContext& game, ecs::ActionContext& action, ecs::QuestContext& quest,
                   const core::settings::IOasisBase& settings);

 protected:
  bool Filter(ecs::GameEntity& entity) override {
    return entity.isOasis() && !entity.hasParent() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> oases) override;

 private:
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  ecs::QuestContext& _quest;
  const core::settings::IOasisBase& _settings;
};

}  // namespace game::world
