#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::interaction {

// Offers to refill the burner when the fuel runs out in flight.
class SignalBalloonOutOfFuelSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  explicit SignalBalloonOutOfFuelSystem(ecs::SignalContext& signal)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalBalloonOutOfFuel().Added()}), _signal(signal) {}

 protected:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.isSignalBalloonOutOfFuel() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> ends) override {
    for (ecs::SignalEntity& end : ends) {
      end.isDestroyed(true);
      _signal.CreateEntity().isSignalDisplayOutOfFuelHint(true);
    }
  }

 private:
  ecs::SignalContext& _signal;
};

}  // namespace game::interaction
