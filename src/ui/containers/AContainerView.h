#pragma once

#include "ui/containers/slots/ContainerItemView.h"
#include "ui/containers/slots/ItemNameInfoView.h"
#include "ui/framework/UiTemplateCollection.h"

namespace ui::containers {

using CollectionContainerItem = UiTemplateCollection<ContainerItemView>;

// A panel with a list of types of things, such as recipes.
class AContainerView : public UiView {
 public:
  explicit AContainerView(UiPanels& panels) : Items(panels) {}

  CollectionContainerItem Items;
  Link<containers::ItemNameInfoView> ItemNameInfoView;
};
DESCRIBE_FIELDS(AContainerView, Items, ItemNameInfoView)

}  // namespace ui::containers
