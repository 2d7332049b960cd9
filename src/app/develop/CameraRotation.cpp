/*
 * Turns mouse movement into two angles, kept between frames, and sets the owner's rotation from
 * them.
 */
#include "app/develop/CameraRotation.h"

#include <algorithm>

namespace app::develop {

void CameraRotation::OnUpdate() {
  if (_input.IsHeld(engine::input::Key::MouseRight)) {
    const engine::Vector2 moved = _input.MouseMovement();
    // With the default settings, an angle of 80 and a movement of -10 give 90, which is cut to 85.
    // The horizontal angle has no limit.
    _angleVertical = std::clamp(_angleVertical - Sensitivity * moved.Y, MinVertical, MaxVertical);
    _angleHorizontal += Sensitivity * moved.X;
  }
  // Set in each update, held button or not, so the angles replace any rotation the owner was given
  // elsewhere.
  Owner().SetRotation(engine::Quaternion::Euler(_angleVertical, _angleHorizontal, 0));
}

}  // namespace app::develop
