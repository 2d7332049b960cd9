#pragma once

#include <cmath>

#include "engine/base/Bounds.h"

namespace ui::markers {

// A corner of the screen, with what the player reads or presses there.
struct HudCorner {
  engine::Vector2 Side;  // 1 is right or top, -1 left or bottom
  engine::Vector2 Size;  // from the edges of the screen

  // How far a sign reaches into it from the side, and from above or below. One of them is negative outside.
  engine::Vector2 DepthOf(engine::Vector2 sign, float radius, const engine::Rect& canvas) const {
    const engine::Vector2 edge = {Side.X < 0 ? canvas.X : canvas.Right(),
                                  Side.Y < 0 ? canvas.Y : canvas.Top()};
    return {Size.X + radius - std::abs(edge.X - sign.X), Size.Y + radius - std::abs(edge.Y - sign.Y)};
  }
};

// The sizes are those of the panels named beside them, in assets/Panels. When a panel changes, change them
// here too.
inline constexpr HudCorner HudCorners[] = {
    {{-1, 1}, {452, 120}},   // health and level: VitalParametersView, PlayerExperienceView
    {{-1, 1}, {188, 204}},   // hunger and thirst: VitalParametersView
    {{1, 1}, {344, 88}},     // diary, settings and money: DiaryOpenView, InteractView, CoinsView
    {{1, 1}, {208, 144}},    // fuel: BalloonFuelIndicatorView
    {{-1, -1}, {168, 536}},  // the left button: InteractView
    {{1, -1}, {376, 520}},   // the other buttons: InteractView
};

}  // namespace ui::markers
