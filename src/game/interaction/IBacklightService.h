#pragma once

#include "engine/base/EnumNames.h"

namespace engine::render {
class ModelView;
}

namespace game::interaction {

ENUM(EBacklightColor, White = 0, Yellow = 1)

// Makes things glow: white when the player aims at them, yellow when they are near.
class IBacklightService {
 public:
  virtual ~IBacklightService() = default;
  // Does nothing for null, so things without a model need no check.
  virtual void Backlight(engine::render::ModelView* renderer, EBacklightColor backlightColor) = 0;
  virtual void RemoveBacklight(engine::render::ModelView* renderer) = 0;
};

}  // namespace game::interaction
