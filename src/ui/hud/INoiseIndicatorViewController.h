#pragma once

namespace ui::hud {

// Shows how much the player can be heard.
class INoiseIndicatorViewController {
 public:
  virtual ~INoiseIndicatorViewController() = default;
  virtual void SetNoiseLevel(float noise, float appearSeekerNoise) = 0;  // at the latter the Seeker comes out
};

}  // namespace ui::hud
