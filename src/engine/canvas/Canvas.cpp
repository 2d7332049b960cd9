/*
 * Turns a tree of scene objects into a flat list of graphics with their places in pixels. Arrange
 * fits the root to the screen, then Show walks down from it, and a Sight carries position, axes,
 * alpha, touch blocking and scroll window from parent to child. Each rectangle is settled, by a
 * layout or by its anchors, before its object is visited. An object's own graphics enter the list
 * before those of its children.
 */
#include "engine/canvas/Canvas.h"

#include <algorithm>
#include <cmath>

#include "engine/base/Maths.h"
#include "engine/canvas/Canvases.h"
#include "engine/canvas/Content.h"
#include "engine/canvas/Group.h"
#include "engine/canvas/ScrollArea.h"

namespace engine::canvas {
namespace {

Rect Overlap(const Rect& a, const Rect& b) {
  const float x = std::max(a.X, b.X), y = std::max(a.Y, b.Y);
  // Rectangles that lie apart give a size of 0 instead of a negative one.
  return {x, y, std::max(0.0f, std::min(a.Right(), b.Right()) - x),
          std::max(0.0f, std::min(a.Top(), b.Top()) - y)};
}

}  // namespace

// How an object's own units lie on the screen, in pixels from the top left.
struct Canvas::Sight {
  Vector2 Origin;
  Vector2 Right;  // a unit of x
  Vector2 Up;     // a unit of y
  float Alpha = 1;
  bool BlocksTouches = true;
  bool IsWindowed = false;
  Rect Window;

  // Neither turned nor scaled. A tween may leave a small rounding error.
  bool IsUpright(float scale) const {
    // Up is negative because these pixels count downwards from the top. The tolerance grows with
    // the scale.
    return Distance(Right, {scale, 0}) < 0.0001f * scale && Distance(Up, {0, -scale}) < 0.0001f * scale;
  }

  Vector2 operator*(Vector2 point) const { return Origin + Right * point.X + Up * point.Y; }

  Sight Below(const scene::Object& object) const {
    Sight own = *this;
    const Vector3 at = object.LocalPosition(), scale = object.LocalScale();
    // The position is in the parent's units, so it goes through the parent's axes, before the
    // object's own turn and scale.
    own.Origin = *this * Vector2{at.X, at.Y};
    if (object.LocalRotation() != Quaternion{}) {
      const float turn = object.LocalRotation().EulerAngles().Z / DegreesInRadian;
      // Only the turn about z counts. At 90 degrees Right becomes the old Up, and Up the old Right
      // reversed: a counter-clockwise turn on the screen.
      own.Right = Right * std::cos(turn) + Up * std::sin(turn);
      own.Up = Up * std::cos(turn) - Right * std::sin(turn);
    }
    own.Right = own.Right * scale.X;
    own.Up = own.Up * scale.Y;
    return own;
  }
};

float Canvas::Scale() const {
  // The smaller ratio wins, so apart from rounding Width is at least LeastWidth and Height at
  // least UsualHeight, whatever the screen's shape.
  return std::min(static_cast<float>(_canvases.ScreenHeight()) / UsualHeight,
                  static_cast<float>(_canvases.ScreenWidth()) / LeastWidth);
}

float Canvas::Width() const {
  return static_cast<float>(_canvases.ScreenWidth()) / Scale();
}

float Canvas::Height() const {
  return static_cast<float>(_canvases.ScreenHeight()) / Scale();
}

Vector2 Canvas::ToScreen(Vector2 point) const {
  // The canvas has its zero in the middle. These pixels count from the bottom left upwards, unlike
  // those of a Sight.
  return {(point.X + Width() / 2) * Scale(), (point.Y + Height() / 2) * Scale()};
}

Vector2 Canvas::FromScreen(Vector2 pixel) const {
  return {pixel.X / Scale() - Width() / 2, pixel.Y / Scale() - Height() / 2};
}

void Canvas::OnEnabled() {
  _canvases.Add(*this);
}

void Canvas::OnDisabled() {
  _canvases.Remove(*this);
}

const std::vector<Canvas::Shown>& Canvas::Arrange() {
  // The list is reused, so the reference handed out shows this result only until the next call.
  _shown.clear();
  auto* rectangle = Owner().Get<Rectangle>();
  if (!rectangle) return _shown;
  rectangle->Size = {Width(), Height()};
  const Ruler ruler(_canvases.Fonts(), Scale());
  rectangle->PlaceByAnchors(ruler);
  const auto middle =
      Vector2{static_cast<float>(_canvases.ScreenWidth()), static_cast<float>(_canvases.ScreenHeight())} / 2;
  Show(Owner(), *rectangle, {middle, {Scale(), 0}, {0, -Scale()}}, ruler);
  return _shown;
}

void Canvas::Show(scene::Object& object, Rectangle& rectangle, const Sight& from, const Ruler& ruler) {
  Sight sight = from.Below(object);
  if (const auto* group = object.Get<Group>()) {
    // Alphas multiply on the way down: 0.5 within 0.5 leaves 0.25. Once a group has switched
    // touches off, no group below can switch them on again.
    sight.Alpha *= Clamp01(group->Alpha);
    sight.BlocksTouches &= group->BlocksTouches;
  }
  // Ends the walk for the whole branch: the children are neither listed nor laid out.
  if (sight.Alpha <= 0) return;

  const Rect area = rectangle.Area();
  Shown shown{.Alpha = sight.Alpha, .IsWindowed = sight.IsWindowed, .Window = sight.Window};
  const Vector2 topLeft = sight * Vector2{area.X, area.Top()};
  const Vector2 bottomRight = sight * Vector2{area.Right(), area.Y};
  if (sight.IsUpright(ruler.Scale)) {
    // Rounding both corners puts the edges between pixels and leaves no gap to a neighbour.
    shown.Place.Origin = {std::round(topLeft.X), std::round(topLeft.Y)};
    // Edges at 10.4 and 20.6 become 10 and 21, a width of 11; rounding the width of 10.2 by itself
    // would give 10.
    shown.Width = std::round(bottomRight.X) - shown.Place.Origin.X;
    shown.Height = std::round(bottomRight.Y) - shown.Place.Origin.Y;
  } else {
    shown.Width = std::round(area.Width * ruler.Scale);
    shown.Height = std::round(area.Height * ruler.Scale);
    // The size above already contains the canvas scale, so the axes are divided by it, or it would
    // count twice. The minus makes the second axis run down from the top left corner.
    shown.Place = {topLeft, sight.Right / ruler.Scale, sight.Up / -ruler.Scale};
  }
  object.Each<Graphic>([&](const Graphic& graphic) {
    if (!graphic.IsEnabled()) return;
    shown.Graphic = &graphic;
    shown.TakesTouches = graphic.Touch && sight.BlocksTouches;
    _shown.push_back(shown);
  });

  auto* layout = object.Get<ILayout>();
  // Comes before the loop, which does not apply anchors to the children that are laid out.
  if (layout) layout->Arrange(ruler);
  // A copy, because the window applies to the laid-out children, not to this object's own
  // graphics, which are already listed.
  Sight scrolled = sight;
  if (const auto* area = object.Get<ScrollArea>(); area && area->IsEnabled()) {
    // Minimum and absolute value keep the size positive even if a negative scale has swapped the
    // corners.
    const Rect window{std::min(topLeft.X, bottomRight.X), std::min(topLeft.Y, bottomRight.Y),
                      std::abs(bottomRight.X - topLeft.X), std::abs(bottomRight.Y - topLeft.Y)};
    // A scroll area inside another shows only what lies in both windows.
    scrolled.Window = sight.IsWindowed ? Overlap(window, sight.Window) : window;
    scrolled.IsWindowed = true;
  }
  for (scene::Object* child : object.Children()) {
    if (!child->IsActiveItself()) continue;
    auto* below = child->Get<Rectangle>();
    if (!below) continue;
    // A free child is placed by its anchors and keeps the outer sight, so it is not cut off by
    // this object's window, only by those further up.
    const bool isLaidOut = layout && !below->IsFree;
    if (!isLaidOut) below->PlaceByAnchors(ruler);
    Show(*child, *below, isLaidOut ? scrolled : sight, ruler);
  }
}

}  // namespace engine::canvas
