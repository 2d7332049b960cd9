#include "ui/markers/AMarkerLinkableUiView.h"

#include <algorithm>

#include "ecs/model/marker/RectTransform.h"
#include "engine/base/Maths.h"
#include "engine/canvas/Canvas.h"
#include "ui/markers/HudCorners.h"

namespace ui::markers {
namespace {

// Markers fade over the crosshair and over the name of the thing that the player aims at, which stands below
// it.
float AlphaOverCrosshair(engine::Vector3 position) {
  constexpr engine::Vector3 Middle{0, -30, 0};
  return engine::Clamp((Distance(position, Middle) - 60) / 40, 0.35f, 1.0f);
}

bool IsOverButtons(engine::Vector3 position, const engine::Rect& canvas) {
  constexpr float Radius = 38;
  return std::ranges::any_of(HudCorners, [&](const HudCorner& corner) {
    return corner.Touches({position.X, position.Y}, Radius, canvas);
  });
}

}  // namespace

void AMarkerLinkableUiView::Listen(ecs::MarkerEntity& marker) {
  marker.ReplaceRectTransform(Owner().Get<engine::canvas::Rectangle>());
  Heard.Add(marker.SubscribeMarkerPositionListener(*this));
  Heard.Add(marker.SubscribeDirectionListener(*this));
  Heard.Add(marker.SubscribeVisibleListener(*this));
  Heard.Add(marker.SubscribeVisibleRemovedListener(*this));
  Heard.Add(TouchImage->Clicked().On([&marker] { marker.isPressed(true); }));
  _readable = Canvas().GetBelow<MarkersGiveWay>();
  SetVisible(marker.isVisible());
}

void AMarkerLinkableUiView::Reset() {
  Heard.Clear();
  SetVisible(false);
}

engine::scene::Object& AMarkerLinkableUiView::Canvas() const {
  return Owner().GetAbove<engine::canvas::Canvas>()->Owner();
}

void AMarkerLinkableUiView::SetVisible(bool isVisible) {
  CanvasGroup->Alpha = isVisible ? 1 : 0;
  CanvasGroup->BlocksTouches = isVisible;
}

void AMarkerLinkableUiView::OnPosition(ecs::MarkerEntity&, engine::Vector3 value) {
  Owner().SetPosition(value);
  if (CanvasGroup->Alpha <= 0) return;
  float alphaOverTexts = 1;
  for (const MarkersGiveWay* text : _readable)
    alphaOverTexts = std::min(alphaOverTexts, text->AlphaAt({value.X, value.Y}));
  const bool isOverButtons = IsOverButtons(value, Canvas().Get<engine::canvas::Rectangle>()->Area());
  CanvasGroup->Alpha = std::min({AlphaOverCrosshair(value), alphaOverTexts, isOverButtons ? 0.5f : 1});
  // A finger or a key that is meant for a button reaches it through the marker.
  CanvasGroup->BlocksTouches = !isOverButtons && alphaOverTexts == 1;
}

void AMarkerLinkableUiView::OnDirection(ecs::MarkerEntity&, engine::Vector2 value) {
  Pointer->SetLocalRotation(engine::Quaternion::Euler(0, 0, engine::AngleInPlane({0, -1}, value)));
}

}  // namespace ui::markers
