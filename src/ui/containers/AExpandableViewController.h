#pragma once

#include "ui/containers/ALinkableContainerViewController.h"

namespace ui::containers {

// Shows a container that can grow: the slots in use, one with a plus, and the locked ones.
class AExpandableViewController : public ALinkableContainerViewController {
 protected:
  using ALinkableContainerViewController::ALinkableContainerViewController;

  virtual ecs::Uid GetContainerUid() const = 0;

  void Resize(ecs::GameEntity& container) override;
  void SubscribeDragAndDrop(LinkableItemSlot& slot, int index) override;
  void SelectSlot(LinkableItemSlot& slot) override;
};

}  // namespace ui::containers
