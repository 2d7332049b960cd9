#pragma once

#include "ecs/model/ActionEntity.h"
#include "ecs/model/GameEntity.h"
#include "ecs/model/GameMode.h"
#include "ecs/model/InteractInfo.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::interaction {

// Base of the systems that say what can be done with the thing under the crosshair. They run one after the
// other, and the first one that recognises it answers.
class InteractingFilterSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  InteractingFilterSystem(ecs::ActionContext& action, ecs::GameContext& game);

 protected:
  virtual bool Recognize(ecs::GameEntity& thing) = 0;

  // What the panel shows, and what a press of the interact button will do.
  void Show(ecs::InteractType type, ecs::InteractParameters parameters, bool success = true);
  bool IsMode(ecs::GameMode mode) const;

  ecs::GameContext& _game;

 private:
  bool Filter(ecs::ActionEntity& request) final;
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) final;
};

}  // namespace game::interaction
