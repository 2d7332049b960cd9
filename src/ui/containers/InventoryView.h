/*
 * Gives the bag panel its expandable slots and the links to the five buttons that act on the
 * selected stack. Each button is handled by a class of its own, so this view holds no logic beyond
 * counting.
 */
#pragma once

#include "engine/canvas/Button.h"
#include "ui/containers/ALinkableContainerView.h"
#include "ui/containers/slots/ContainerItemExpandableSlot.h"

namespace ui::containers {

// The panel with the player's bag, and buttons for the selected stack.
class InventoryView : public ALinkableContainerView<LinkableContainerItems<ContainerItemExpandableSlot>> {
 public:
  explicit InventoryView(UiPanels& panels) : ALinkableContainerView(panels) {}

  Link<engine::canvas::Button> ButtonUse;
  Link<engine::canvas::Button> ButtonPutOn;
  Link<engine::canvas::Button> ButtonPlacement;
  Link<engine::canvas::Button> ButtonSplit;
  Link<engine::canvas::Button> ButtonDrop;

  // Counts the slots flagged as in use, not the slots built: 20 built with 12 in use give 12.
  int GetInventorySlots() const { return CountSlotsInUse(Items.GetItems()); }
};
DESCRIBE_DERIVED(InventoryView, ILinkableContainerView, Items, ButtonUse, ButtonPutOn, ButtonPlacement,
                 ButtonSplit, ButtonDrop)

}  // namespace ui::containers
