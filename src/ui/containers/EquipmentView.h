#pragma once

#include "ui/containers/ALinkableContainerView.h"
#include "ui/containers/IEquipmentView.h"
#include "ui/containers/slots/EquipmentItemSlot.h"

namespace ui::containers {

// The panel with the slots of the equipment and the picture of the player.
class EquipmentView : public ALinkableContainerView<StaticLinkableContainerItems<EquipmentItemSlot>>,
                      public IEquipmentView {
 public:
  Link<engine::canvas::ImageView> ImageTableItems;  // the picture of the player, which a drag turns

  void OnCreated() override { Items.Configure(); }
  EquipmentSlotInfo GetItem(ecs::EEquipmentType equipmentType) const override;
};
DESCRIBE_DERIVED(EquipmentView, ILinkableContainerView, Items, ImageTableItems)

}  // namespace ui::containers
