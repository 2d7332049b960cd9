#pragma once

#include "ui/framework/UiTemplateCollection.h"
#include "ui/markers/LinkableItemMarkerViews.h"

namespace ui::markers {

// All over the screen, the signs that lead the player to things.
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
