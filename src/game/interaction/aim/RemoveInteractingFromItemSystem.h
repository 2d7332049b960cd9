#pragma once

#include "ecs/model/ActionEntity.h"
#include "ecs/model/Uid.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::interaction {

// The player has looked away, or has taken the thing.
class RemoveInteractingFromItemSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  RemoveInteractingFromItemSystem(ecs::ActionContext& action, ecs::GameContext& game);

 protected:
  bool Filter(ecs::ActionEntity& request) override;
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  bool Release(ecs::Uid uid);  // false when it, or whose it was, is gone

  ecs::GameContext& _game;
};

}  // namespace game::interaction
