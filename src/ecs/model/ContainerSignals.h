/*
 * Carries the news of container changes as plain records: items added, removed, split or refused,
 * and slots gained. Each record is also described field by field, so a new field has to be added
 * to its DESCRIBE list as well. Entities are named by id and not by pointer.
 */
#pragma once

#include <optional>

#include "ecs/model/AddItemError.h"
#include "ecs/model/CompleteActionSourceType.h"
#include "ecs/model/DescribedUid.h"
#include "ecs/model/ItemSources.h"
#include "ecs/model/ObjectType.h"

// Told on the signal bus when the contents of containers change.
namespace signals {

struct SignalAddItemInContainer {
  ecs::ObjectType ObjectType{};
  int AddedCount = 0;
  std::optional<ecs::ItemToContainerSource> Source;
  ecs::Uid ContainerUid;
  bool IsInventory = false;
  // Optional, so a listener must check it before use.
  std::optional<ecs::Uid> ItemUid;
};
DESCRIBE(SignalAddItemInContainer, ObjectType, AddedCount, Source, ContainerUid, IsInventory, ItemUid)

struct SignalRemoveItemFromContainer {
  ecs::ObjectType ObjectType{};
  ecs::Uid SourceUid;  // the stack
  int RemovedCount = 0;
  ecs::Uid ContainerUid;
  bool IsInventory = false;
  std::optional<ecs::ItemFromContainerSource> Source;
};
DESCRIBE(SignalRemoveItemFromContainer, ObjectType, SourceUid, RemovedCount, ContainerUid, IsInventory,
         Source)

struct SignalSplitItemInContainer {
  ecs::Uid ItemUid;
  ecs::Uid ContainerUid;
  bool Success = false;
};
DESCRIBE(SignalSplitItemInContainer, ItemUid, ContainerUid, Success)

struct SignalFailAddItemToContainer {
  ecs::ObjectType ObjectType{};
  int Count = 0;
  ecs::AddItemError Error{};
  // All that is told about the container here, since this signal carries no container id.
  bool IsInventory = false;
};
DESCRIBE(SignalFailAddItemToContainer, ObjectType, Count, Error, IsInventory)

struct SignalContainerExpand {
  ecs::Uid ContainerUid;
  int AddedSlots = 0;
  int TotalSlots = 0;
  bool IsInventory = false;
  // The default is Ads, the enumerator with value 0, which agrees with the default price of 0.
  ecs::CompleteActionSourceType SourceType{};
  int Price = 0;  // in coins, 0 for an advert
};
DESCRIBE(SignalContainerExpand, ContainerUid, AddedSlots, TotalSlots, IsInventory, SourceType, Price)

}  // namespace signals
