/*
 * Joins slots that can show a plus or a lock with a button for taking everything out of the chest.
 */
#pragma once

#include "engine/canvas/Button.h"
#include "ui/containers/ALinkableContainerView.h"
#include "ui/containers/slots/ContainerItemExpandableSlot.h"

namespace ui::containers {

class ChestView : public ALinkableContainerView<LinkableContainerItems<ContainerItemExpandableSlot>> {
 public:
  explicit ChestView(UiPanels& panels) : ALinkableContainerView(panels) {}

  Link<engine::canvas::Button> ButtonTakeAll;

  // Goes by the slots in use, whereas Items can also hold the plus and the locked slots.
  int GetChestSlots() const { return CountSlotsInUse(Items.GetItems()); }
};
DESCRIBE_DERIVED(ChestView, ILinkableContainerView, Items, ButtonTakeAll)

}  // namespace ui::containers
