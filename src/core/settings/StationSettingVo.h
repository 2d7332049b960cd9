/*
 * Describes one station with the coin prices of its slots, and finds a price by slot index.
 */
#pragma once

#include <vector>

#include "core/settings/FindFirst.h"
#include "core/settings/MayMiss.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/StationType.h"

namespace core::settings {

struct SlotIndexToUnlockPrice {
  int SlotIndex = 0;
  int CoinsPrice = 0;
};
DESCRIBE(SlotIndexToUnlockPrice, SlotIndex, CoinsPrice)

struct StationSettingVo {
  ecs::ObjectType Type{};
  ecs::StationType StationType{};
  std::vector<SlotIndexToUnlockPrice> SlotIndexToUnlockPriceList;

  // A slot without a price is free.
  int GetUnlockPrice(int slotIndex) const {
    // Searches by the SlotIndex member and not by position, so the list may have gaps: with prices
    // for slots 2 and 3 only, slot 0 costs 0.
    const auto* price = FindFirst(SlotIndexToUnlockPriceList, &SlotIndexToUnlockPrice::SlotIndex, slotIndex);
    return price ? price->CoinsPrice : 0;
  }
};
MAY_MISS(StationSettingVo, SlotIndexToUnlockPriceList)
DESCRIBE(StationSettingVo, Type, StationType, SlotIndexToUnlockPriceList)

}  // namespace core::settings
