#pragma once

#include "ecs/model/ActionContext.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class GameContext;
}

namespace game::items {

// Opens a locked crate that has been paid for.
class UnlockDropContainerSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  UnlockDropContainerSystem(ecs::ActionContext& action, ecs::GameContext& game,
                            engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::ActionEntity& request) override {
    return request.hasUnlockDropContainer() && !request.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override;

 private:
  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
