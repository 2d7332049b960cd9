/*
 * Turns requests to open a drop container or a station into signals for the screens. Both systems
 * derive from RequestSystem directly, as they build the signal from the request's fields and do
 * not forward a stored record.
 */
#pragma once

#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/signal/SignalOpenDropContainer.h"
#include "ecs/model/signal/SignalOpenStation.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"
#include "game/items/CraftSignals.h"

// Tell the screens which container the player has turned to.
namespace game::items {

class SignalOpenDropContainerSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalOpenDropContainer> {
 public:
  SignalOpenDropContainerSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : RequestSystem(signal, ecs::SignalMatcher::SignalOpenDropContainer()), _signals(signals) {}

 private:
  // Fires two signals, first the container's uid and then the opening of the window.
  void CarryOut(const Request& request) override;

  engine::compose::SignalBus& _signals;
};

class SignalOpenStationSystem : public ecs::RequestSystem<&ecs::SignalEntity::signalOpenStation> {
 public:
  SignalOpenStationSystem(ecs::SignalContext& signal, engine::compose::SignalBus& signals)
      : RequestSystem(signal, ecs::SignalMatcher::SignalOpenStation()), _signals(signals) {}

 private:
  void CarryOut(const Request& station) override {
    // Only uid and type are passed on; no window signal is fired from here.
    _signals.Fire(signals::SignalShowStation{station.StationUid, station.StationType});
  }

  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
