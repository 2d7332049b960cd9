#pragma once

#include "ui/containers/slots/LinkableItemSlot.h"

namespace ui::containers {

// A slot of a container that can grow. After the slots in use comes one with a plus, which adds a slot when
// it is pressed. The rest are still locked.
class ContainerItemExpandableSlot : public LinkableItemSlot {
 public:
  using LinkableItemSlot::LinkableItemSlot;

  Link<engine::scene::Object> Plus;
  Link<engine::scene::Object> DefaultImageFrame;

  bool IsPlus() const { return _isPlus; }
  bool InventorySlot() const { return _isInUse; }
  void SetPlusVisible(bool isPlus);
  void SetInventorySlot(bool isInUse);

 protected:
  void SetSelect(bool isSelected) override;

 private:
  bool _isPlus = false;
  bool _isInUse = false;
};
DESCRIBE_DERIVED(ContainerItemExpandableSlot, LinkableItemSlot, Plus, DefaultImageFrame)

int CountSlotsInUse(const std::vector<ContainerItemExpandableSlot*>& slots);

}  // namespace ui::containers
