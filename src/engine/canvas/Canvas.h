#pragma once

#include <vector>

#include "engine/canvas/Easel.h"
#include "engine/canvas/Graphic.h"
#include "engine/canvas/Rectangle.h"

namespace engine::canvas {

class Canvases;

// The root of a tree of elements. It covers the screen, whatever its size and shape, and is 1080 units high,
// or higher where it would be too narrow for two panels side by side. Its middle is the world's origin, so a
// unit is a unit of the world.
class Canvas : public scene::Script {
 public:
  static constexpr float UsualHeight = 1080;
  static constexpr float LeastWidth = 1440;

  explicit Canvas(Canvases& canvases) : _canvases(canvases) {}

  int Order = 0;  // higher ones lie on top

  float Width() const;  // in units
  float Height() const;
  float Scale() const;  // pixels for each unit
  // Screen positions are pixels from the bottom left.
  Vector2 ToScreen(Vector2 point) const;
  Vector2 FromScreen(Vector2 pixel) const;

  void OnEnabled() override;
  void OnDisabled() override;

  // One graphic in its place on the screen.
  struct Shown {
    const canvas::Graphic* Graphic = nullptr;
    paint::Place Place;  // from the top left
    float Width = 0;     // in pixels of its own
    float Height = 0;
    float Alpha = 1;
    bool TakesTouches = false;
    bool IsWindowed = false;
    Rect Window;  // the part of the screen that it may fill
  };
  // Puts everything in its place. The list holds what can be seen, the lowest first, and is good until
  // something changes.
  const std::vector<Shown>& Arrange();

 private:
  struct Sight;
  void Show(scene::Object& object, Rectangle& rectangle, const Sight& from, const Ruler& ruler);

  Canvases& _canvases;
  std::vector<Shown> _shown;
};
MARKS(Canvas, {.MayMiss = true})
DESCRIBE_FIELDS(Canvas, Order)

}  // namespace engine::canvas
