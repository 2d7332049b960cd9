#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalPlaceObject.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/GameSignals.h"

namespace game::building {

class SignalPlaceObjectSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalPlaceObjectSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalPlaceObject().Added()}), _signals(signals) {}

 protected:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.hasSignalPlaceObject() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> placed) override {
    for (ecs::SignalEntity& entity : placed) {
      entity.isDestroyed(true);
      const auto& object = entity.signalPlaceObject();
      _signals.Fire(signals::SignalPlaceObject{.ObjectType = object.ObjectType, .Place = object.Place});
    }
  }

 private:
  engine::compose::SignalBus& _signals;
};

}  // namespace game::building
