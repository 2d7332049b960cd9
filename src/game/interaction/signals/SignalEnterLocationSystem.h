#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalEnterLocation.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/GameSignals.h"

namespace game::interaction {

class SignalEnterLocationSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalEnterLocationSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalEnterLocation().Added()}), _signals(signals) {}

 protected:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalEnterLocation() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> entered) override {
    for (ecs::SignalEntity& entity : entered) {
      entity.isDestroyed(true);
      const auto& location = entity.signalEnterLocation();
      _signals.Fire(signals::SignalEnterLocation{.LocationUid = location.LocationUid,
                                                 .LocationName = location.LocationName,
                                                 .LocationDescription = location.LocationDescription});
    }
  }

 private:
  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
