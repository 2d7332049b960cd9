/*
 * Keeps how things lie in the hand, as a plain list. Get searches it by type for the first match,
 * so a second entry for the same type shows up only in the full list.
 */
#pragma once

#include "core/settings/FindFirst.h"
#include "core/settings/IItemsInHandSettings.h"

namespace core::settings {

class ItemsInHandSettings : public IItemsInHandSettings {
 public:
  std::vector<ItemInHandSetting> Data;

  const ItemInHandSetting& Get(ecs::ObjectType itemType) const override {
    return GetFirst(Data, &ItemInHandSetting::ItemType, itemType,
                    "[ItemsInHandSettings] No settings for {0}");
  }
  const std::vector<ItemInHandSetting>& GetItemsInHandSettings() const override { return Data; }
};

}  // namespace core::settings
