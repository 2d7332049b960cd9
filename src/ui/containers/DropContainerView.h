#pragma once

#include "engine/canvas/Button.h"
#include "ui/containers/ALinkableContainerView.h"

namespace ui::containers {

// The panel with the contents of a crate or of the remains of an enemy.
class DropContainerView : public ALinkableContainerView<LinkableContainerItems<LinkableItemSlot>> {
 public:
  explicit DropContainerView(UiPanels& panels) : ALinkableContainerView(panels) {}

  Link<engine::canvas::Button> TakeAllItemsButton;
  Link<engine::canvas::Button> TakeDoubleItemsButton;  // for an advert
};
DESCRIBE_DERIVED(DropContainerView, ILinkableContainerView, Items, TakeAllItemsButton, TakeDoubleItemsButton)

}  // namespace ui::containers
