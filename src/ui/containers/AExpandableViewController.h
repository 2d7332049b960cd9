#pragma once

#include "ui/containers/ALinkableContainerViewController.h"

namespace ui::containers {

// The slots of a container that can grow: those in use, one with a plus, and those that may follow.
class AExpandableViewController : public ALinkableContainerViewController {
 protected:
  using ALinkableContainerViewController::ALinkableContainerViewController;

  virtual ecs::Uid GetContainerUid() const = 0;

  void Resize(ecs::GameEntity& container) override;
  void SubscribeDragAndDrop(LinkableItemSlot& slot, int index) override;
  void SelectSlot(LinkableItemSlot& slot) override;
};

}  // namespace ui::containers
