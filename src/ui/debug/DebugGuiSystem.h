#pragma once

#include <cmath>
#include <string>

#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Clock.h"
#include "engine/canvas/DebugGui.h"

namespace ui::debug {

// Shows how many frames a second there are, whatever speed the game's time runs at.
class DebugGuiSystem : public ecs::IGuiSystem {
 public:
  DebugGuiSystem(engine::canvas::DebugGui& gui, const engine::Clock& clock) : _gui(gui), _clock(clock) {}

  void Gui() override {
    const float width = static_cast<float>(_gui.ScreenWidth());
    _gui.Label({width - 150, 10, 300, 50}, std::to_string(std::lround(1 / _clock.RealDeltaTime())),
               {.Color = {1, 0, 1, 1}, .Size = 40});
  }

 private:
  engine::canvas::DebugGui& _gui;
  const engine::Clock& _clock;
};

}  // namespace ui::debug
