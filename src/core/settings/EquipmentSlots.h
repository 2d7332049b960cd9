/*
 * Keeps the kinds of equipment slot in a list, where the position of a kind is the index of its
 * slot. Changing the order of Data therefore changes what GetIndex returns.
 */
#pragma once

#include <algorithm>
#include <vector>

#include "core/settings/IEquipmentSlots.h"
#include "engine/base/Errors.h"
#include "engine/describe/Describe.h"

namespace core::settings {

class EquipmentSlots : public IEquipmentSlots {
 public:
  std::vector<ecs::EEquipmentType> Data;

  int Count() const override { return static_cast<int>(Data.size()); }
  bool Has(ecs::EEquipmentType type) const override { return std::ranges::count(Data, type) > 0; }
  int GetIndex(ecs::EEquipmentType type) const override {
    // The first match counts: if a kind stands at positions 1 and 2, the index is 1.
    const auto found = std::ranges::find(Data, type);
    if (found == Data.end())
      throw engine::Error("[EquipmentSlots] No slot with type: " + std::string(engine::NameOf(type)));
    return static_cast<int>(found - Data.begin());
  }
};

}  // namespace core::settings
