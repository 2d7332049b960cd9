/*
 * Groups the marker views by look, with one template collection for circles, one for distances and
 * one for exclamations. The three share the panels given to the constructor, and code that needs a
 * marker picks the collection by the marker's type.
 */
#pragma once

#include "ui/framework/UiTemplateCollection.h"
#include "ui/markers/LinkableItemMarkerViews.h"

namespace ui::markers {

// The panel of all markers. It covers the whole screen.
class MarkerView : public UiView {
 public:
  explicit MarkerView(UiPanels& panels)
      : CircleMarkerCollection(panels),
        DistanceMarkerCollection(panels),
        ExclamationMarkerCollection(panels) {}

  UiTemplateCollection<CircleLinkableItemMarkerView> CircleMarkerCollection;
  UiTemplateCollection<DistanceLinkableItemMarkerView> DistanceMarkerCollection;
  UiTemplateCollection<ExclamationLinkableItemMarkerView> ExclamationMarkerCollection;
};
DESCRIBE_FIELDS(MarkerView, CircleMarkerCollection, DistanceMarkerCollection, ExclamationMarkerCollection)

}  // namespace ui::markers
