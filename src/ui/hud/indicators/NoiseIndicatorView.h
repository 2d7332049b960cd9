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

// One part of the meter. Above the last threshold it keeps that colour.
struct NoiseElement {
  Link<engine::canvas::ImageView> Image;
  std::vector<NoiseThreshold> Thresholds;  // the lowest first

  void SetNoiseThreshold(float value) const;
};
DESCRIBE(NoiseElement, Image, Thresholds)

// Shows how much of the noise is reached that wakes the Seeker.
class NoiseIndicatorView : public UiView {
 public:
  Link<engine::scene::Object> Root;  // all that can be seen of it
  std::vector<NoiseElement> NoiseElements;

  void SetNoiseLevel(float noise);  // at 1 the Seeker appears
};
DESCRIBE_FIELDS(NoiseIndicatorView, Root, NoiseElements)

}  // namespace ui::hud
