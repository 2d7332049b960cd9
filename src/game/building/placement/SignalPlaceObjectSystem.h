/*
 * Carries the news of a placed object from the entities to the signal bus. PlacementService
 * creates the signal entity, and CarryOut fires a signal with the same type and place, so
 * listeners needn't know the signal context.
 */
#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalPlaceObject.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/world/GameSignals.h"

namespace game::building {

class SignalPlaceObjectSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalPlaceObject> {
 public:
  SignalPlaceObjectSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : RequestSystem(signal, ecs::SignalMatcher::SignalPlaceObject()), _signals(signals) {}

 private:
  void CarryOut(const Request& placed) override {
    _signals.Fire(signals::SignalPlaceObject{.ObjectType = placed.ObjectType, .Place = placed.Place});
  }

  engine::compose::SignalBus& _signals;
};

}  // namespace game::building
