#pragma once

#include "core/services/ITimeProvider.h"
#include "ecs/model/ActionEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::world {

// Pushes an entity along, for one frame.
class MoveToSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  MoveToSystem(ecs::ActionContext& action, ecs::GameContext& game, core::ITimeProvider& timeProvider);

 protected:
  bool Filter(ecs::ActionEntity& request) override { return request.hasMoveTo(); }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  ecs::GameContext& _game;
  core::ITimeProvider& _timeProvider;
};

}  // namespace game::world
