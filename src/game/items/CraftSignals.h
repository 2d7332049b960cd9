#pragma once

#include "ecs/model/CompleteActionSourceType.h"
#include "ecs/model/DescribedUid.h"
#include "ecs/model/EEquipmentType.h"
#include "ecs/model/FrictionlessCraftRequest.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/StationType.h"

// Told on the signal bus when the player makes, wears, opens or pays for something.
namespace signals {

// The player has turned to a station, and its window opens. Chests and the burner are stations too, and so
// are his hands.
struct SignalShowStation {
  ecs::Uid StationUid;
  ecs::StationType StationType{};
};
DESCRIBE(SignalShowStation, StationUid, StationType)

// Only for analytics. Nothing fires it: which stations a player opens is not reported.
struct SignalOpenStation {
  ecs::Uid StationUid;
  ecs::StationType StationType{};
};
DESCRIBE(SignalOpenStation, StationUid, StationType)

// The player is offered to craft although ingredients are missing.
struct SignalFrictionlessCraft {
  ecs::FrictionlessCraftRequest Offer;
};

struct SignalTakeCraftedItem {
  int CraftSlotIndex = 0;
  ecs::StationType StationType{};
  ecs::ObjectType ItemType{};
  int ItemCount = 0;
};
DESCRIBE(SignalTakeCraftedItem, CraftSlotIndex, StationType, ItemType, ItemCount)

struct SignalUnlockCraftSlot {
  int CraftSlotIndex = 0;
  ecs::StationType StationType{};
  int CoinPrice = 0;
  ecs::CompleteActionSourceType CompleteActionSourceType{};
};
DESCRIBE(SignalUnlockCraftSlot, CraftSlotIndex, StationType, CoinPrice, CompleteActionSourceType)

struct SpeedUpCraftingItemResponse {
  int CraftSlotIndex = 0;
  ecs::StationType StationType{};
  ecs::ObjectType ItemType{};
  int ItemCount = 0;
  int CoinPrice = 0;
  ecs::CompleteActionSourceType CompleteActionSourceType{};
};
DESCRIBE(SpeedUpCraftingItemResponse, CraftSlotIndex, StationType, ItemType, ItemCount, CoinPrice,
         CompleteActionSourceType)

struct SignalUnlockFuelSlot {
  int FuelSlotIndex = 0;
  int CoinPrice = 0;
  ecs::CompleteActionSourceType CompleteActionSourceType{};
};
DESCRIBE(SignalUnlockFuelSlot, FuelSlotIndex, CoinPrice, CompleteActionSourceType)

struct SignalEquipItem {
  ecs::ObjectType ItemType{};
  ecs::EEquipmentType EquipmentType{};
};
DESCRIBE(SignalEquipItem, ItemType, EquipmentType)

struct SignalTakeAllItemsFromContainer {
  ecs::Uid ContainerUid;
  bool IsDropContainer = false;
  bool RewardX2 = false;  // taken twice, for an advert
};
DESCRIBE(SignalTakeAllItemsFromContainer, ContainerUid, IsDropContainer, RewardX2)

struct SignalOpenDropContainer {
  ecs::Uid DropContainerUid;
};
DESCRIBE(SignalOpenDropContainer, DropContainerUid)

struct SignalUnlockDropContainer {
  ecs::CompleteActionSourceType SourceType{};
  int Price = 0;
};
DESCRIBE(SignalUnlockDropContainer, SourceType, Price)

}  // namespace signals
