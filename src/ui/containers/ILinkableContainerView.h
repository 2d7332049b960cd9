#pragma once

#include "ui/containers/slots/ItemNameInfoView.h"
#include "ui/containers/slots/LinkableItemSlot.h"

namespace ui::containers {

// A panel with the slots of one container.
class ILinkableContainerView : public UiView {
 public:
  Link<containers::ItemNameInfoView> ItemNameInfoView;

  virtual std::vector<LinkableItemSlot*> GetItems() const = 0;  // in the order of their indices
  virtual void Resize(int slots) = 0;
};
DESCRIBE_FIELDS(ILinkableContainerView, ItemNameInfoView)

}  // namespace ui::containers
