#pragma once

#include <vector>

#include "ecs/runtime/SystemKinds.h"
#include "engine/input/Input.h"
#include "ui/hud/IDesktopControls.h"

namespace ecs {
class InputContext;
}

namespace ui::debug {

// W, A, S and D push the stick further, where the game itself has no keys for walking.
class DebugMoveControlSystem : public ecs::IExecuteSystem {
 public:
  DebugMoveControlSystem(ecs::InputContext& context, const engine::input::Input& input,
                         std::vector<hud::IDesktopControls*> desktopControls)
      : _context(context), _input(input), _isNeeded(desktopControls.empty()) {}

  void Execute() override;

 private:
  ecs::InputContext& _context;
  const engine::input::Input& _input;
  const bool _isNeeded;
};

}  // namespace ui::debug
