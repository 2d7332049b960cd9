#pragma once

#include "ecs/model/marker/Distance.h"
#include "ecs/model/marker/Sprite.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "ui/markers/AMarkerLinkableUiView.h"

// The three kinds of markers: what to look for, how far it is, and that something waits there.
namespace ui::markers {

class CircleLinkableItemMarkerView : public AMarkerLinkableUiView, public ecs::marker::ISpriteListener {
 public:
  Link<engine::canvas::ImageView> ItemImage;

  void Reset() override;
  void OnSprite(ecs::MarkerEntity&, const engine::canvas::Sprite* value) override {
    ItemImage->Sprite = value;
  }

 protected:
  void Listen(ecs::MarkerEntity& marker) override;
};
DESCRIBE_FIELDS(CircleLinkableItemMarkerView, Pointer, TouchImage, CanvasGroup, ItemImage)

class DistanceLinkableItemMarkerView : public AMarkerLinkableUiView, public ecs::marker::IDistanceListener {
 public:
  Link<engine::canvas::TextView> DistanceText;

  void OnDistance(ecs::MarkerEntity& marker, float value) override;

 protected:
  void Listen(ecs::MarkerEntity& marker) override;
};
DESCRIBE_FIELDS(DistanceLinkableItemMarkerView, Pointer, TouchImage, CanvasGroup, DistanceText)

class ExclamationLinkableItemMarkerView : public AMarkerLinkableUiView {};
DESCRIBE_FIELDS(ExclamationLinkableItemMarkerView, Pointer, TouchImage, CanvasGroup)

}  // namespace ui::markers
