/*
 * Paints a box or a picture, or the part of it that Amount shows. Paint turns Amount into cuts on
 * the brush and then paints the whole shape through them, once or, for a dial past its half,
 * twice. Sizes in units are multiplied by the easel's scale and rounded to whole pixels.
 */
#include "engine/canvas/ImageView.h"

#include <algorithm>
#include <cmath>

#include "engine/base/Maths.h"
#include "engine/canvas/Easel.h"

namespace engine::canvas {

void ImageView::Paint(const Easel& easel) const {
  if (!(Amount > 0)) return;  // also when it is not a number
  const engine::Color color = Instead.value_or(Color);
  const auto paint = [&](std::vector<paint::Cut> cuts) {
    easel.Brush.SetCuts(std::move(cuts));
    if (IsPicture)
      PaintPicture(easel, color);
    else
      PaintBox(easel, color);
  };
  if (Amount >= 1) {
    paint({});
  } else if (Filling == Filling::Across) {
    // A cut keeps the points whose product with its direction is at least its distance: here -x >=
    // -width * Amount, which is the part left of that line.
    paint({{{-1, 0}, -std::round(easel.Width * Amount)}});
  } else if (Filling == Filling::Up) {
    paint({{{0, 1}, std::round(easel.Height * (1 - Amount))}});
  } else {
    // The two halves of the dial, each cut along the hand where it stands in it.
    const Vector2 middle = {easel.Width / 2, easel.Height / 2};
    const float angle = 2 * Pi * Amount;
    // At Amount 0.25 the angle is a quarter turn and this points straight up, so the cut keeps the
    // top half; with the right half, that leaves the top right quarter.
    const Vector2 behind = {-std::cos(angle), -std::sin(angle)};
    const paint::Cut hand{behind, behind.X * middle.X + behind.Y * middle.Y};
    const paint::Cut right{{1, 0}, middle.X}, left{{-1, 0}, -middle.X};
    if (Amount <= 0.5f) {
      paint({right, hand});
    } else {
      // Cuts together keep only what all of them keep, which can't make more than half a dial, so
      // the full right half is painted by itself.
      paint({right});
      paint({left, hand});
    }
  }
  // The brush goes on to other graphics, which must not be cut.
  easel.Brush.SetCuts({});
}

void ImageView::PaintBox(const Easel& easel, const engine::Color& color) const {
  const auto pixels = [&](float units) { return static_cast<int>(std::round(units * easel.Scale)); };
  const int radius = pixels(Corners);
  Rect area{0, 0, easel.Width, easel.Height};
  // A bar that is half full has two round ends as well.
  const auto shortest = static_cast<float>(2 * radius);
  // With a width of 100, a radius of 10 and Amount 0.05, the bar is 20 wide to have room for both
  // ends, and the cut from Paint leaves 5 of it.
  if (Filling == Filling::Across)
    area.Width = std::min(area.Width, std::max(shortest, std::round(area.Width * Amount)));
  if (Filling == Filling::Up) {
    area.Height = std::min(area.Height, std::max(shortest, std::round(area.Height * Amount)));
    area.Y = easel.Height - area.Height;
  }
  if (Shadow > 0) {
    const Rect below{0, std::round(Shadow * easel.Scale * 0.6f), area.Width, area.Height};
    easel.Boxes.Draw(easel.Brush, below, {radius, 0, 2 * pixels(Shadow)}, ShadowColor);
  }
  easel.Boxes.Draw(easel.Brush, area, {radius}, color);
  // At least one pixel, or a thin frame would round to nothing on a small screen.
  if (Frame > 0) easel.Boxes.Draw(easel.Brush, area, {radius, std::max(1, pixels(Frame))}, FrameColor);
}

void ImageView::PaintPicture(const Easel& easel, const engine::Color& color) const {
  // A camera's image wins over a sprite and fills the element, without regard to Padding.
  if (Image) return easel.Brush.DrawImage(Image, {0, 0, easel.Width, easel.Height}, color);
  if (!Sprite) return;
  const Vector2 room = Vector2{easel.Width, easel.Height} - Padding * (2 * easel.Scale);
  // The largest size of the sprite's proportion that fits: with room for 200 by 100 and a
  // proportion of 0.5, it is 50 by 100.
  const float width = std::floor(std::min(room.X, room.Y * Sprite->Proportion()));
  const float height = std::floor(std::min(room.Y, room.X / Sprite->Proportion()));
  // Also catches padding that leaves no room, where the sizes are negative.
  if (width < 1 || height < 1) return;
  easel.Brush.Draw(
      easel.Pictures.Get(*Sprite, static_cast<int>(width), static_cast<int>(height)),
      {std::round((easel.Width - width) / 2), std::round((easel.Height - height) / 2), width, height}, color);
}

}  // namespace engine::canvas
