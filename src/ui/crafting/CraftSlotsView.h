/*
 * Holds the collection of rows that show a station's craft slots, and gives that collection the
 * panels it is constructed with.
 */
#pragma once

#include "ui/crafting/LinkableCraftSlotItemView.h"
#include "ui/framework/UiLinkableCollectionBase.h"

namespace ui::crafting {

class CraftSlotsView : public UiView {
 public:
  explicit CraftSlotsView(UiPanels& panels) : CollectionCraftSlotItems(panels) {}

  UiLinkableCollectionBase<LinkableCraftSlotItemView> CollectionCraftSlotItems;
};
DESCRIBE_FIELDS(CraftSlotsView, CollectionCraftSlotItems)

}  // namespace ui::crafting
