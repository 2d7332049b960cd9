#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/signal/SignalRevive.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/IGameReviveService.h"

namespace game::world {

// Brings the player back, with all that he had.
class ReviveSystem : public engine::entities::ReactiveSystem<ecs::ActionEntity> {
 public:
  ReviveSystem(ecs::ActionContext& action, ecs::SignalContext& signal, IGameReviveService& revival)
      : ReactiveSystem(action, {ecs::ActionMatcher::Revive().Added()}), _signal(signal), _revival(revival) {}

 protected:
  bool Filter(ecs::ActionEntity& request) override { return request.hasRevive() && !request.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::ActionEntity> requests) override {
    for (ecs::ActionEntity& request : requests) {
      request.isDestroyed(true);
      _revival.Revive();
      _signal.CreateEntity().AddSignalRevive(true);
    }
  }

 private:
  ecs::SignalContext& _signal;
  IGameReviveService& _revival;
};

}  // namespace game::world
