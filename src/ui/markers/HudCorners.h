#pragma once

#include <cmath>

#include "engine/base/Bounds.h"
#include "engine/base/Maths.h"

namespace ui::markers {

// Signs that move along the edge of the screen go round what is there. They leave the edge little by little
// while they are still beside it, instead of leaping. So far beside it, they have gone this share of the way.
inline float Slope(float beside) {
  constexpr float Width = 160;
  return engine::Clamp01(1 - beside / Width);
}

// A corner of the screen, with what the player reads or presses there.
struct HudCorner {
  engine::Vector2 Side;  // 1 is right or top, -1 left or bottom
  engine::Vector2 Size;  // from the edges of the screen

  bool Touches(engine::Vector2 sign, float radius, const engine::Rect& canvas) const {
    const float edge = Side.Y < 0 ? canvas.Y : canvas.Top();
    return Beside(sign.X, radius, canvas) < 0 && std::abs(edge - sign.Y) < Size.Y + radius;
  }
  // How much of the height it takes from a sign there.
  float HeightAt(float x, float radius, const engine::Rect& canvas) const {
    return Size.Y * Slope(Beside(x, radius, canvas));
  }

 private:
  float Beside(float x, float radius, const engine::Rect& canvas) const {
    return std::abs((Side.X < 0 ? canvas.X : canvas.Right()) - x) - Size.X - radius;
  }
};

// The sizes are those of the panels named beside them, in assets/Panels. HudTest compares them.
inline constexpr HudCorner HudCorners[] = {
    {{-1, 1}, {452, 120}},   // health and level: VitalParametersView, PlayerExperienceView
    {{-1, 1}, {188, 204}},   // hunger and thirst: VitalParametersView
    {{1, 1}, {344, 88}},     // diary, settings and money: DiaryOpenView, InteractView, CoinsView
    {{1, 1}, {208, 144}},    // fuel: BalloonFuelIndicatorView
    {{-1, -1}, {168, 536}},  // the left button: InteractView
    {{1, -1}, {376, 520}},   // the other buttons: InteractView
};

}  // namespace ui::markers
