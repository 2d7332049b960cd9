#pragma once

#include <vector>

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "game/world/GameSignals.h"
#include "ui/framework/IUiInitializable.h"

namespace ui {

// Initialises the panels that show the player or his balloon, once these are there.
class GameStartController : public engine::compose::IInitializable {
 public:
  GameStartController(std::vector<IUiInitializable*> panels, engine::compose::SignalBus& signals)
      : _panels(std::move(panels)), _signals(signals) {}

  void Initialize() override {
    _start = _signals.On<signals::SignalGameStart>([this](const signals::SignalGameStart&) {
      for (IUiInitializable* panel : _panels) panel->Initialize();
    });
  }

 private:
  const std::vector<IUiInitializable*> _panels;
  engine::compose::SignalBus& _signals;
  engine::Subscription _start;
};

}  // namespace ui
