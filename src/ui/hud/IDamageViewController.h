#pragma once

#include "engine/base/Vector.h"

namespace ui::hud {

// Shows on the whole screen how the player feels.
class IDamageViewController {
 public:
  virtual ~IDamageViewController() = default;
  virtual void SetHealth(float fraction) = 0;
  virtual void AddTakeDamage(engine::Vector3 lookDirection, engine::Vector3 hitDirection) = 0;
};

}  // namespace ui::hud
