#pragma once

#include <optional>
#include <string_view>

#include "engine/base/Color.h"
#include "engine/canvas/Canvases.h"
#include "engine/input/Input.h"

namespace engine::canvas {

struct LabelStyle {
  engine::Color Color;
  float Size = 16;
};

// Quick controls for developers, on top of everything else. There is nothing to set up: call Button in each
// frame's Gui phase, and it returns whether it has been pressed.
//
//   if (_gui.Button({width - 300, 5, 150, 30}, "Dead")) Kill();
//
// Areas are pixels from the top left.
class DebugGui {
 public:
  DebugGui(Canvases& canvases, const input::Input& input) : _canvases(canvases), _input(input) {}

  bool IsShown = true;  // while it is not, nothing is drawn, pressed or changed

  int ScreenWidth() const { return _canvases.ScreenWidth(); }

  void Label(const Rect& area, std::string_view text, const LabelStyle& style = {});
  bool Button(const Rect& area, std::string_view text);
  bool Toggle(const Rect& area, bool isOn, std::string_view text);  // returns what it is now
  float Slider(const Rect& area, float value, float least, float most);

  // All controls of this frame, to be drawn. Call Clear afterwards.
  const render::Sheet& Finish();
  void Clear() { _sheet.Clear(); }

 private:
  bool IsPressed(const Rect& area) const;
  Vector2 FromTop(Vector2 position) const;
  void Box(const Rect& area, const Color& color);
  void Write(const Rect& area, std::string_view text, const LabelStyle& style, paint::Align align);

  Canvases& _canvases;
  const input::Input& _input;
  render::Sheet _sheet;
  std::optional<Rect> _heldSlider;
};

}  // namespace engine::canvas
