/*
 * Passes the news of an entered location from the entity world to the signal bus. The base class
 * hands over the request, and CarryOut copies its uid, name and description into a bus message.
 */
#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalEnterLocation.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/world/GameSignals.h"

namespace game::interaction {

class SignalEnterLocationSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalEnterLocation> {
 public:
  SignalEnterLocationSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : RequestSystem(signal, ecs::SignalMatcher::SignalEnterLocation()), _signals(signals) {}

 private:
  void CarryOut(const Request& location) override {
    // The two types share a name but not a namespace: the request is the entity's component, this
    // is the bus message. A new field must be added to both and copied here.
    _signals.Fire(signals::SignalEnterLocation{.LocationUid = location.LocationUid,
                                               .LocationName = location.LocationName,
                                               .LocationDescription = location.LocationDescription});
  }

  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
