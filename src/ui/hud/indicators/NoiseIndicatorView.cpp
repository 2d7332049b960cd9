/*
 * Colours each part of the meter by the first of its thresholds that the noise does not exceed.
 */
#include "ui/hud/indicators/NoiseIndicatorView.h"

#include <algorithm>

namespace ui::hud {

void NoiseElement::SetNoiseThreshold(float value) const {
  // Relies on ascending thresholds. With 0.5 and 1, a noise of 0.7 takes the colour of the second,
  // and exactly 0.5 that of the first.
  const auto reached = std::ranges::find_if(
      Thresholds, [value](const NoiseThreshold& threshold) { return value <= threshold.Value; });
  if (reached != Thresholds.end()) Image->Color = reached->Color;
}

void NoiseIndicatorView::SetNoiseLevel(float noise) {
  for (const NoiseElement& element : NoiseElements) element.SetNoiseThreshold(noise);
}

}  // namespace ui::hud
