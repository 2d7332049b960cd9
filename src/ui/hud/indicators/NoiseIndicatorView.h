#pragma once

#include <vector>

#include "engine/canvas/ImageView.h"
#include "ui/framework/UiView.h"

namespace ui::hud {

struct NoiseThreshold {
  float Value = 0;  // up to this level
  engine::Color Color;
};
DESCRIBE(NoiseThreshold, Value, Color)

// One part of the meter. Beyond its last threshold it keeps its colour.
struct NoiseElement {
  Link<engine::canvas::ImageView> Image;
  std::vector<NoiseThreshold> Thresholds;  // the lowest first

  void SetNoiseThreshold(float value) const;
};
DESCRIBE(NoiseElement, Image, Thresholds)

// How close the player's noise is to what wakes the Seeker.
class NoiseIndicatorView : public UiView {
 public:
  Link<engine::scene::Object> Root;  // all that can be seen of it
  std::vector<NoiseElement> NoiseElements;

  void SetNoiseLevel(float noise);  // 1 wakes him
};
DESCRIBE_FIELDS(NoiseIndicatorView, Root, NoiseElements)

}  // namespace ui::hud
