#pragma once

#include <vector>

#include "core/services/ITimeProvider.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/canvas/DebugGui.h"
#include "engine/input/Input.h"
#include "ui/hud/IDesktopControls.h"
#include "ui/hud/IInteractController.h"

namespace ecs {
class InputContext;
}

namespace ui::debug {

// Tab gives the view to the mouse, where the game itself leaves it to fingers. Its button then interacts, I
// opens the bag, and C what can be made by hand.
class DebugLookControlSystem : public ecs::IExecuteSystem, public ecs::IGuiSystem {
 public:
  DebugLookControlSystem(ecs::InputContext& context, engine::input::Input& input,
                         engine::canvas::DebugGui& gui, const core::ITimeProvider& time,
                         std::vector<hud::IInteractController*> interactControllers,
                         std::vector<hud::IDesktopControls*> desktopControls)
      : _context(context),
        _input(input),
        _gui(gui),
        _time(time),
        _interactControllers(std::move(interactControllers)),
        _isNeeded(desktopControls.empty()) {}

  void Execute() override;
  void Gui() override;

 private:
  void Turn();

  ecs::InputContext& _context;
  engine::input::Input& _input;
  engine::canvas::DebugGui& _gui;
  const core::ITimeProvider& _time;
  const std::vector<hud::IInteractController*> _interactControllers;
  const bool _isNeeded;
  bool _isOn = false;
};

}  // namespace ui::debug
