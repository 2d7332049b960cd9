/*
 * Works out where an element stands and how large it is, either from its anchors or from the area
 * that a layout gives it. PlaceByAnchors and PlaceAt switch between the two through _isLaidOut,
 * and Extent answers accordingly.
 */
#include "engine/canvas/Rectangle.h"

#include "engine/canvas/Content.h"

namespace engine::canvas {
namespace {

constexpr Vector2 Times(Vector2 a, Vector2 b) {
  return {a.X * b.X, a.Y * b.Y};
}

const Rectangle* Above(const scene::Object& object) {
  return object.Parent() ? object.Parent()->Get<Rectangle>() : nullptr;
}

}  // namespace

void Rectangle::OnCreated() {
  _parent = Owner().Parent();
  SetAnchoredPosition(Start);
}

// Goes up through the parents as long as anchors lie apart. With anchors at 0 and 1, a Size of -20
// and a parent of 100, the result is 80. A side that fits its content takes what PlaceByAnchors
// stored last.
Vector2 Rectangle::Extent() const {
  if (_isLaidOut) return _extent;
  Vector2 extent = Size;
  if (AnchorMin != AnchorMax)
    if (const Rectangle* above = Above(Owner()))
      extent = extent + Times(AnchorMax - AnchorMin, above->Extent());
  return {FitsAcross() ? _extent.X : extent.X, FitsUp() ? _extent.Y : extent.Y};
}

Rect Rectangle::Area() const {
  const Vector2 extent = Extent();
  return {-Pivot.X * extent.X, -Pivot.Y * extent.Y, extent.X, extent.Y};
}

// Shifts the object by as much as its anchor has moved, so an offset that other code gave it
// survives a resize of the parent. If the anchor goes from 50 to 70, an object at 55 lands at 75.
Vector2 Rectangle::FollowAnchor() const {
  const Rectangle* above = Above(Owner());
  const Rect area = above ? above->Area() : Rect{};
  const Vector2 at = AnchorMin + Times(AnchorMax - AnchorMin, Pivot);
  const Vector2 anchor = {area.X + area.Width * at.X, area.Y + area.Height * at.Y};
  // Not after a change of the parent: the caller that made it has also placed the object.
  if (_parent == Owner().Parent() && anchor != _anchor) {
    const Vector3 now = Owner().LocalPosition();
    Owner().SetLocalPosition({now.X + anchor.X - _anchor.X, now.Y + anchor.Y - _anchor.Y, now.Z});
  }
  _parent = Owner().Parent();
  return _anchor = anchor;
}

Vector2 Rectangle::AnchoredPosition() const {
  // This comes before the position is read, as it may move the object.
  const Vector2 anchor = FollowAnchor();
  return Vector2{Owner().LocalPosition().X, Owner().LocalPosition().Y} - anchor;
}

void Rectangle::SetAnchoredPosition(Vector2 position) {
  const Vector2 at = FollowAnchor() + position;
  Owner().SetLocalPosition({at.X, at.Y, Owner().LocalPosition().Z});
}

float Rectangle::WishedWidth(const Ruler& ruler) const {
  if (!FitWidth) return Size.X;
  const auto* content = Owner().Get<IContent>();
  return content ? content->WidthOfContent(ruler) : 0;
}

float Rectangle::WishedHeight(const Ruler& ruler, float width) const {
  if (!FitHeight) return Size.Y;
  const auto* content = Owner().Get<IContent>();
  return content ? content->HeightOfContent(ruler, width) : 0;
}

void Rectangle::PlaceByAnchors(const Ruler& ruler) {
  _isLaidOut = false;
  if (FitsAcross()) _extent.X = WishedWidth(ruler);
  // The width has to be settled first, since the height of the content depends on it.
  if (FitsUp()) _extent.Y = WishedHeight(ruler, Extent().X);
  FollowAnchor();
}

void Rectangle::PlaceAt(const Rect& area) {
  _isLaidOut = true;
  _extent = {area.Width, area.Height};
  const Vector3 at = {area.X + Pivot.X * area.Width, area.Y + Pivot.Y * area.Height,
                      Owner().LocalPosition().Z};
  // An unchanged place is not set again.
  if (Owner().LocalPosition() != at) Owner().SetLocalPosition(at);
}

}  // namespace engine::canvas
