#pragma once

#include "engine/base/Bounds.h"
#include "engine/describe/Describe.h"
#include "engine/scene/Object.h"

namespace engine::canvas {

class Ruler;

// The place of an element on a canvas, in units of the canvas, y up. Its object stands where its pivot is.
//
// It hangs between two anchors, which are points of the parent's rectangle: where both are the same it keeps
// its size, and where they lie apart it grows with the parent. Inside a stack or a grid, these decide
// instead.
class Rectangle : public scene::Script {
 public:
  Vector2 AnchorMin = {0.5f, 0.5f};  // from (0, 0) at the parent's bottom left to (1, 1)
  Vector2 AnchorMax = {0.5f, 0.5f};
  Vector2 Pivot = {0.5f, 0.5f};  // the same of its own rectangle
  Vector2 Start;                 // the anchored position that it begins with
  Vector2 Size;                  // on top of the anchors' distance
  bool FitWidth = false;         // where nothing stretches it: as large as what is in it, instead
  bool FitHeight = false;
  float Grow = 0;       // its share of the room that is left in a stack
  bool IsFree = false;  // stacks and grids leave it alone

  // Its own rectangle, seen from its pivot.
  Rect Area() const;
  // From the anchors to the pivot.
  Vector2 AnchoredPosition() const;
  void SetAnchoredPosition(Vector2 position);
  void SetPositionAndSizeToRect(const Rect& rect) {
    SetAnchoredPosition({rect.X, rect.Y});
    Size = {rect.Width, rect.Height};
  }

  void OnCreated() override;

  // For layouts. A wish is what it would take if it could.
  float WishedWidth(const Ruler& ruler) const;
  float WishedHeight(const Ruler& ruler, float width) const;
  void PlaceByAnchors(const Ruler& ruler);
  void PlaceAt(const Rect& area);  // in the parent's rectangle, seen from its pivot

 private:
  bool FitsAcross() const { return FitWidth && AnchorMin.X == AnchorMax.X; }
  bool FitsUp() const { return FitHeight && AnchorMin.Y == AnchorMax.Y; }
  Vector2 Extent() const;
  Vector2 FollowAnchor() const;  // moves the object along when the parent has changed

  Vector2 _extent;
  bool _isLaidOut = false;
  mutable Vector2 _anchor;
  mutable const scene::Object* _parent = nullptr;
};
MARKS(Rectangle, {.MayMiss = true})
DESCRIBE_FIELDS(Rectangle, AnchorMin, AnchorMax, Pivot, Start, Size, FitWidth, FitHeight, Grow, IsFree)

}  // namespace engine::canvas
