#pragma once

#include <vector>

#include "engine/canvas/Canvas.h"
#include "engine/canvas/paint/Fonts.h"

namespace engine::canvas {

// What lies under a point of the screen.
struct Hit {
  scene::Object* Object = nullptr;
  Vector2 Position;  // pixels from the bottom left
};

// All canvases on the screen, and what they are painted with.
class Canvases {
 public:
  Canvases(render::IImages& images, const paint::FontFiles& fonts);

  void SetScreenSize(int width, int height);  // in pixels
  int ScreenWidth() const { return _width; }
  int ScreenHeight() const { return _height; }

  // Once a frame: all of them, as triangles for the renderer.
  const render::Sheet& Paint();
  // The topmost element that takes touches there, as the canvases' ray casters see it.
  Hit Find(Vector2 screenPosition);

  paint::Atlas& Atlas() { return _atlas; }
  paint::Fonts& Fonts() { return _fonts; }
  void Add(Canvas& canvas);
  void Remove(Canvas& canvas);

 private:
  void PaintAll();

  int _width = 1920;
  int _height = 1080;
  paint::Atlas _atlas;
  paint::Fonts _fonts;
  paint::Boxes _boxes;
  Pictures _pictures;
  render::Sheet _sheet;
  std::vector<Canvas*> _canvases;  // the lowest first
};

}  // namespace engine::canvas
