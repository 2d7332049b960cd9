/*
 * Creates the equipment panel with a list of slot types in a chosen order and checks that a type's
 * index comes from that list, whatever the order of the rows in the panel's file.
 */
#include "core/settings/EquipmentSlots.h"
#include "core/settings/IconsDatabase.h"
#include "ui/UiFixture.h"
#include "ui/containers/EquipmentView.h"

namespace ui::containers {
namespace {

// Saved games hold the number of the slot.
TEST_F(UiFixture, TheNumberOfASlotDoesNotDependOnItsRowInThePanel) {
  using enum ecs::EEquipmentType;
  core::settings::EquipmentSlots slots;
  slots.Data = {Boots, Weapon, Armor, Helmet};  // the panel's file has them in another order
  Scene.Instance<core::settings::IEquipmentSlots>(slots);
  core::settings::IconsDatabase icons;
  Scene.Instance<core::settings::IIconsDatabase>(icons);
  Scene.Single<ItemIcons>();
  Scripts.Add<EquipmentItemSlot>("EquipmentItemSlot");
  Scripts.Add<ItemNameInfoView>("ItemNameInfoView");
  const EquipmentView& view = Scene.Get<UiPanels>().Create<EquipmentView>(Canvas);

  for (const ecs::EEquipmentType type : slots.Data) {
    const EquipmentSlotInfo slot = view.GetItem(type);
    EXPECT_EQ(slot.Index, slots.GetIndex(type));
    // The index must also fit the view's own list of cells: the cell at that place is the very one
    // found by type.
    EXPECT_EQ(view.Items.GetItems()[slot.Index], slot.Value);
    EXPECT_EQ(slot.Value->EquipmentType, type);
  }
}

}  // namespace
}  // namespace ui::containers
