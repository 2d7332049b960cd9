#include "ui/markers/MarkerService.h"

#include <algorithm>
#include <cmath>

#include "engine/base/Maths.h"
#include "engine/render/CameraView.h"

namespace ui::markers {

using engine::Rect;
using engine::Vector2;
using engine::Vector3;

namespace {

// What lies far outside the screen comes nearer on its way to the middle, until it is a screen away. So the
// marker of a thing beside the player stays at that thing's height, and does not run into a corner.
Vector2 NormalizeScreenPosition(Vector2 fromMiddle, Vector2 screen) {
  const float times = std::max(std::abs(fromMiddle.X) / screen.X, std::abs(fromMiddle.Y) / screen.Y);
  return times < 1 ? fromMiddle : fromMiddle / times;
}

}  // namespace

ScreenPositionResult MarkerService::GetMarkerScreenPosition(Vector3 worldPosition) {
  const engine::render::CameraView* eyes = _playerCamera.GetCamera();
  const engine::render::CameraView* canvas = _uiCamera.GetCamera();
  if (!eyes || !canvas) return {};

  const Vector3 from = eyes->Owner().Position();
  const Vector3 way = (worldPosition - from).Normalized();
  const Vector3 seen = eyes->WorldToScreen(from + way);
  const Vector2 screen = {static_cast<float>(eyes->Width()), static_cast<float>(eyes->Height())};
  const Vector2 middle = screen / 2;
  Vector2 fromMiddle = NormalizeScreenPosition(Vector2{seen.X, seen.Y} - middle, screen);

  // What is behind the player is seen mirrored, and belongs to the other edge.
  const bool isFront = Dot(eyes->Owner().Forward(), way) >= 0;
  if (!isFront) fromMiddle = fromMiddle.Normalized() * -middle.Length();
  const Vector2 position = middle + fromMiddle;
  const Vector3 onCanvas = canvas->ScreenToWorld({position.X, position.Y, 0});
  return {{onCanvas.X, onCanvas.Y}, isFront};
}

Rect MarkerService::RoomFor(const Rect& markerRect) const {
  const Rect canvas = _canvas.GetRect();
  return {canvas.X - markerRect.X, canvas.Y - markerRect.Y, canvas.Width - markerRect.Width,
          canvas.Height - markerRect.Height};
}

bool MarkerService::IsScreenOverlayPoint(const Rect& markerRect, Vector2 screenPosition) const {
  const Rect room = RoomFor(markerRect);
  return room.X < screenPosition.X && screenPosition.X < room.Right() && room.Y < screenPosition.Y &&
         screenPosition.Y < room.Top();
}

Vector3 MarkerService::ClampScreenPoint(const Rect& markerRect, Vector3 screenPosition) const {
  const Rect room = RoomFor(markerRect);
  return {engine::Clamp(screenPosition.X, room.X, room.Right()),
          engine::Clamp(screenPosition.Y, room.Y, room.Top()), screenPosition.Z};
}

}  // namespace ui::markers
