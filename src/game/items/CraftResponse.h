/*
 * Carries what a started craft reports to its caller: the slot, the product and the payment.
 */
#pragma once

#include <optional>

#include "ecs/model/CompleteActionSourceType.h"
#include "ecs/model/DescribedUid.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/StationType.h"

namespace game::items {

// The result of starting a craft.
struct CraftResponse {
  int SlotIndex = 0;
  ecs::Uid SlotUid;
  ecs::StationType StationType{};
  ecs::ObjectType ItemType{};
  int ItemCount = 0;
  std::optional<ecs::CompleteActionSourceType> CompleteActionSourceType;  // where something was paid
  int CoinsPrice = 0;
  bool Success = false;

  // Defined below the class, since the type is still incomplete here. It keeps all the defaults,
  // so its Success is false.
  static const CraftResponse Fail;
};
DESCRIBE(CraftResponse, SlotIndex, SlotUid, StationType, ItemType, ItemCount, CompleteActionSourceType,
         CoinsPrice, Success)

inline const CraftResponse CraftResponse::Fail;

}  // namespace game::items
