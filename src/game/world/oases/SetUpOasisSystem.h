#pragma once

#include "core/settings/IOasisBase.h"
#include "ecs/model/GameEntity.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
class QuestContext;
}  // namespace ecs

namespace game::world {

// Gives an oasis its name and its noise, and requests its loot, notes and quests. A loaded oasis passes here
// too, but keeps its saved loot.
class SetUpOasisSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  SetUpOasisSystem(ecs::GameContext& game, ecs::ActionContext& action, ecs::QuestContext& quest,
                   const core::settings::IOasisBase& settings, engine::compose::SignalBus& signals);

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
  engine::compose::SignalBus& _signals;
};

}  // namespace game::world
