/*
 * Adds the held W, A, S and D keys to the move velocity, unless movement is blocked or there are
 * desktop controls.
 */
#include "ui/debug/DebugMoveControlSystem.h"

#include "ecs/model/InputContext.h"
#include "ecs/model/input/MoveVelocity.h"

namespace ui::debug {

using engine::input::Key;

void DebugMoveControlSystem::Execute() {
  if (!_isNeeded || _context.isBlockMove()) return;
  const auto axis = [this](Key more, Key less) {
    return static_cast<float>(_input.IsHeld(more)) - static_cast<float>(_input.IsHeld(less));
  };
  // D alone gives 1 for X, A alone -1, and both together 0.
  const engine::Vector3 keys{axis(Key::D, Key::A), 0, axis(Key::W, Key::S)};
  _context.ReplaceMoveVelocity(keys + _context.moveVelocity().Value);
}

}  // namespace ui::debug
