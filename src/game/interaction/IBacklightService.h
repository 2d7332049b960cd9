#pragma once

#include "engine/base/EnumNames.h"

namespace engine::render {
class ModelView;
}

namespace game::interaction {

ENUM(EBacklightColor, White = 0, Yellow = 1)

// Lets things shine: white what the player aims at, yellow what he could reach.
class IBacklightService {
 public:
  virtual ~IBacklightService() = default;
  // Things without a shape have no light either: null is fine.
  virtual void Backlight(engine::render::ModelView* renderer, EBacklightColor backlightColor) = 0;
  virtual void RemoveBacklight(engine::render::ModelView* renderer) = 0;
};

}  // namespace game::interaction
