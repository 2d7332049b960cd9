#pragma once

#include "core/ads/AdSignals.h"
#include "ecs/model/ActionContext.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"

namespace persistence {

// Saves the game when the player has watched an advert, so that a crash does not take what he got for it.
class SaveAfterAdvert : public engine::compose::IInitializable {
 public:
  SaveAfterAdvert(engine::compose::SignalBus& signals, ecs::ActionContext& action)
      : _signals(signals), _action(action) {}

  void Initialize() override {
    _watching = _signals.On<signals::SignalAd>([this](const signals::SignalAd& advert) {
      if (advert.State == core::EAdState::Complete) _action.CreateEntity().isSaveGame(true);
    });
  }

 private:
  engine::compose::SignalBus& _signals;
  ecs::ActionContext& _action;
  engine::Subscription _watching;
};

}  // namespace persistence
