#include "ui/markers/LinkableItemMarkerViews.h"

#include "engine/base/Maths.h"
#include "engine/base/NumberText.h"

namespace ui::markers {

void CircleLinkableItemMarkerView::Listen(ecs::MarkerEntity& marker) {
  AMarkerLinkableUiView::Listen(marker);
  Heard.Add(marker.SubscribeSpriteListener(*this));
  if (marker.hasSprite()) OnSprite(marker, marker.sprite().Value);
}

void CircleLinkableItemMarkerView::Reset() {
  AMarkerLinkableUiView::Reset();
  ItemImage->Sprite = nullptr;
}

void DistanceLinkableItemMarkerView::Listen(ecs::MarkerEntity& marker) {
  AMarkerLinkableUiView::Listen(marker);
  Heard.Add(marker.SubscribeDistanceListener(*this));
  if (marker.hasDistance()) OnDistance(marker, marker.distance().Value);
}

void DistanceLinkableItemMarkerView::OnDistance(ecs::MarkerEntity&, float value) {
  DistanceText->SetText(engine::ToText(engine::RoundToInt(value)) + " m");
}

}  // namespace ui::markers
