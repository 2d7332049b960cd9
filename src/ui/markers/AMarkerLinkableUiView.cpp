#include "ui/markers/AMarkerLinkableUiView.h"

#include <algorithm>
#include <cmath>

#include "ecs/model/marker/RectTransform.h"
#include "engine/base/Maths.h"
#include "engine/canvas/Canvas.h"
#include "ui/markers/HudCorners.h"

namespace ui::markers {
namespace {

// Markers fade over the crosshair and over the name of the thing that the player aims at, which stands below
// it. They also fade over the text at the top, which says what they are for.
float AlphaAt(engine::Vector3 position) {
  constexpr engine::Vector3 Middle{0, -30, 0};
  constexpr engine::Rect Text{-380, 327, 760, 86};
  const float aside = std::max(std::abs(position.X - Text.Center().X) - Text.Width / 2, 0.0f);
  const float above = std::max(std::abs(position.Y - Text.Center().Y) - Text.Height / 2, 0.0f);
  return std::min(engine::Clamp((Distance(position, Middle) - 60) / 40, 0.15f, 1.0f),
                  engine::Clamp((std::hypot(aside, above) - 10) / 40, 0.15f, 1.0f));
}

bool IsOverButtons(engine::Vector3 position, const engine::Rect& canvas) {
  constexpr float Radius = 38;
  return std::ranges::any_of(HudCorners, [&](const HudCorner& corner) {
    const engine::Vector2 depth = corner.DepthOf({position.X, position.Y}, Radius, canvas);
    return depth.X > 0 && depth.Y > 0;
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
  SetVisible(marker.isVisible());
}

void AMarkerLinkableUiView::Reset() {
  Heard.Clear();
  SetVisible(false);
}

void AMarkerLinkableUiView::SetVisible(bool isVisible) {
  CanvasGroup->Alpha = isVisible ? 1 : 0;
  CanvasGroup->BlocksTouches = isVisible;
}

void AMarkerLinkableUiView::OnPosition(ecs::MarkerEntity&, engine::Vector3 value) {
  Owner().SetPosition(value);
  if (CanvasGroup->Alpha <= 0) return;
  // A finger or a key that is meant for a button reaches it through the marker.
  const auto& canvas = Owner().GetAbove<engine::canvas::Canvas>()->Owner();
  const bool isOverButtons = IsOverButtons(value, canvas.Get<engine::canvas::Rectangle>()->Area());
  CanvasGroup->Alpha = std::min(AlphaAt(value), isOverButtons ? 0.5f : 1);
  CanvasGroup->BlocksTouches = !isOverButtons;
}

void AMarkerLinkableUiView::OnDirection(ecs::MarkerEntity&, engine::Vector2 value) {
  Pointer->SetLocalRotation(engine::Quaternion::Euler(0, 0, engine::AngleInPlane({0, -1}, value)));
}

}  // namespace ui::markers
