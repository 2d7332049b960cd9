#pragma once

#include "ui/containers/ALinkableContainerView.h"
#include "ui/containers/IEquipmentView.h"
#include "ui/containers/slots/EquipmentItemSlot.h"

namespace ui::containers {

// What the player wears, and how he looks in it.
class EquipmentView : public ALinkableContainerView<StaticLinkableContainerItems<EquipmentItemSlot>>,
                      public IEquipmentView {
 public:
  Link<engine::canvas::ImageView> ImageTableItems;  // shows him, and turns him when it is dragged

  void OnCreated() override { Items.Configure(); }
  EquipmentSlotInfo GetItem(ecs::EEquipmentType equipmentType) const override;
};
DESCRIBE_DERIVED(EquipmentView, ILinkableContainerView, Items, ImageTableItems)

}  // namespace ui::containers
