/*
 * Draws controls straight into a sheet and reads this frame's pointer changes in the same call, so
 * a control exists only while it is called for. The one thing kept between frames, besides the
 * sheet until Clear, is the area of the slider being held. Finish comes after all controls of the
 * frame.
 */
#include "engine/canvas/DebugGui.h"

#include <algorithm>

#include "engine/base/Maths.h"

namespace engine::canvas {
namespace {

constexpr Color Ground{0.1f, 0.1f, 0.1f, 0.7f};
constexpr Color Mark{0.9f, 0.9f, 0.9f, 1};

}  // namespace

void DebugGui::Label(const Rect& area, std::string_view text, const LabelStyle& style) {
  Write(area, text, style, paint::Align::Left);
}

bool DebugGui::Button(const Rect& area, std::string_view text) {
  Box(area, Ground);
  Write(area, text, {}, paint::Align::Center);
  return IsPressed(area);
}

bool DebugGui::Toggle(const Rect& area, bool isOn, std::string_view text) {
  // Changed before drawing, so the mark shows the new state in the same frame.
  if (IsPressed(area)) isOn = !isOn;
  const float size = std::min(area.Height, 20.0f);
  Box({area.X, area.Y, size, size}, Ground);
  if (isOn) Box({area.X + 4, area.Y + 4, size - 8, size - 8}, Mark);
  Write({area.X + size + 6, area.Y, area.Width - size - 6, size}, text, {}, paint::Align::Left);
  return isOn;
}

float DebugGui::Slider(const Rect& area, float value, float least, float most) {
  if (IsPressed(area)) _heldSlider = area;
  // A held slider is recognised by its area alone, so the caller must pass exactly the same one in
  // each frame while it is dragged.
  if (_heldSlider == area)
    for (const input::PointerChange& change : _input.PointerChanges()) {
      // With X 100 and a width of 200, a pointer at 150 is a quarter of the way: 2.5 between 0 and
      // 10.
      value = Lerp(least, most, (FromTop(change.Position).X - area.X) / area.Width);
      if (change.Step == input::PointerStep::Up || change.Step == input::PointerStep::Lost)
        _heldSlider.reset();
    }
  // An empty range would divide by zero; the knob then stays at the left.
  const float way = most > least ? Clamp01((value - least) / (most - least)) : 0;
  Box({area.X, area.Y + area.Height / 2 - 3, area.Width, 6}, Ground);
  // The knob is 10 wide, so its left edge travels 10 less than the width and it ends flush with
  // the right side.
  Box({area.X + way * (area.Width - 10), area.Y, 10, area.Height}, Mark);
  return value;
}

bool DebugGui::IsPressed(const Rect& area) const {
  if (!IsShown) return false;
  return std::ranges::any_of(_input.PointerChanges(), [&](const input::PointerChange& change) {
    // Only the step down counts, so a press is reported in one frame and not for as long as it is
    // held.
    return change.Step == input::PointerStep::Down && area.Contains(FromTop(change.Position));
  });
}

Vector2 DebugGui::FromTop(Vector2 position) const {
  return {position.X, static_cast<float>(_canvases.ScreenHeight()) - position.Y};
}

void DebugGui::Box(const Rect& area, const Color& color) {
  if (!IsShown) return;
  paint::Brush(_canvases.Atlas(), _sheet).Fill(area, color);
}

void DebugGui::Write(const Rect& area, std::string_view text, const LabelStyle& style, paint::Align align) {
  if (!IsShown) return;
  paint::Brush brush(_canvases.Atlas(), _sheet);
  const paint::TextBlock block(_canvases.Fonts(), paint::ReadMarkup(text),
                               {.Size = style.Size, .Align = align, .Width = area.Width});
  // Only centred text is centred in height too: a block 20 high in an area of 30 starts 5 down.
  const float above = align == paint::Align::Center ? (area.Height - block.Height()) / 2 : 0;
  block.Draw(_canvases.Fonts(), brush, {area.X, area.Y + above}, style.Color);
}

const render::Sheet& DebugGui::Finish() {
  _canvases.Atlas().Upload();
  return _sheet;
}

}  // namespace engine::canvas
