#pragma once

#include "core/settings/IEquipmentSlots.h"
#include "engine/canvas/Button.h"
#include "ui/containers/ALinkableContainerView.h"
#include "ui/containers/IEquipmentView.h"
#include "ui/containers/slots/EquipmentItemSlot.h"

namespace ui::containers {

// The panel with the slots of the equipment and the picture of the player.
class EquipmentView : public ALinkableContainerView<StaticLinkableContainerItems<EquipmentItemSlot>>,
                      public IEquipmentView {
 public:
  Link<engine::canvas::ImageView> ImageTableItems;  // the picture of the player, which a drag turns
  Link<engine::canvas::Button> ButtonCraft;

  explicit EquipmentView(const core::settings::IEquipmentSlots& slots) : _slots(slots) {}

  void OnCreated() override;
  EquipmentSlotInfo GetItem(ecs::EEquipmentType equipmentType) const override;

 private:
  const core::settings::IEquipmentSlots& _slots;
};
DESCRIBE_DERIVED(EquipmentView, ILinkableContainerView, Items, ImageTableItems, ButtonCraft)

}  // namespace ui::containers
