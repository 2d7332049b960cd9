#pragma once

#include <algorithm>
#include <optional>

#include "ecs/model/GameContext.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/common/Uid.h"
#include "framework/UiTest.h"

namespace ui::containers {
class LinkableItemSlot;
}

namespace scenarios {

using ecs::ObjectType;

// Checks that only this game needs: of the player, and of slots, which must show what the world holds.
class GameplayAssert : public UiTest {
 protected:
  ecs::GameContext& GameWorld() { return Get<ecs::GameContext>(); }

  void PlayerExists();
  void PlayerDead();
  void PlayerDestroyed(float timeout);
  void AssertPlayerHealth(float health);
  void AssertPlayerHunger(float hunger);
  void AssertPlayerThirst(float thirst);

  // Cells and slots count from 0.
  void InventoryCellIsEmpty(int cell);
  void InventoryHasItem(int cell, ObjectType type, int count);
  void EquipmentHasItem(int cell, ObjectType type);
  void DropContainerHasItem(int cell, ObjectType type, int count);
  void CraftSlotHasItem(int slot, ObjectType type, bool isInProcessing = false,
                        std::optional<int> count = {});
  void CraftSlotEmpty(int slot);
  void CanTakeItemFromCraftSlot(int slot);
  void AssertFuelSlot(int slot, bool isAvailable, ObjectType type = ObjectType::None,
                      std::optional<int> count = {});

  void AssetInventorySlots(int expected);
  void AssetChestSlots(int expected);
  void AssertGameLog();

  // The cell with a plus, which makes the container larger. None when it can't grow any more.
  template <class View>
  std::optional<int> GetContainerPlusButtonIndex() {
    const auto& cells = Find<View>().Items.GetItems();
    const auto plus = std::ranges::find_if(cells, [](const auto* cell) { return cell->IsPlus(); });
    if (plus == cells.end()) return {};
    return static_cast<int>(plus - cells.begin());
  }
  template <class View>
  void AssertExpand(bool canGrow) {
    ASSERT_EQ(GetContainerPlusButtonIndex<View>().has_value(), canGrow) << ShortNameOf<View>();
  }

  // `text` is for an index that the panel does not have.
  template <class Slot>
  static Slot& SlotAt(const std::vector<Slot*>& slots, int index, const char* text) {
    const int count = static_cast<int>(slots.size());
    if (index < 0 || index >= count)
      throw engine::Error("[GameplayAssert] " + engine::Format(text, count, index));
    return *slots[index];
  }

 private:
  void SlotHasItem(const ui::containers::LinkableItemSlot& slot, ObjectType type, std::optional<int> count);
  ecs::GameEntity& EntityOf(ecs::Uid uid);
};

}  // namespace scenarios
