#pragma once

#include <optional>

#include "ecs/model/ItemSources.h"
#include "ecs/model/ObjectType.h"
#include "game/items/AddItemResponse.h"

namespace ecs {
class GameEntity;
}

namespace game::items {

// What lies in bags, chests and crates. Each has slots, numbered from 0, with one stack of one type in each.
//
// Items are added at once. Removing and moving are requests, carried out later in the same frame. To tell the
// player of new items, add them by a request too: see ActionExtensions.h.
class IContainerService {
 public:
  virtual ~IContainerService() = default;

  // Fills up stacks of the same type, then the lowest free slots with new stacks of at most so many items,
  // or one certain free slot only. Does nothing at all when not everything finds room.
  virtual AddItemResponse AddItem(ecs::ObjectType objectType, int count, int capacity, ecs::Uid containerUid,
                                  std::optional<int> slotIndex = {}) = 0;
  // The first stack of the type, or null.
  virtual ecs::GameEntity* GetFirstItemByTypeFromContainer(ecs::ObjectType objectType,
                                                           ecs::Uid containerUid) = 0;
  // Takes what there is when the container holds fewer.
  virtual void RemoveItem(ecs::ObjectType objectType, int countToRemove, ecs::Uid containerUid,
                          ecs::ItemFromContainerSource fromSource) = 0;
  virtual int GetFreeSlotIndex(ecs::Uid containerUid) = 0;  // the lowest, or -1

  // Whether it fits without being divided. AddItem may find room where this does not.
  virtual bool CanAddItem(ecs::ObjectType objectType, int count, ecs::Uid containerUid) = 0;
  virtual bool CanEquipItemOrAddToInventory(ecs::ObjectType objectType, int count) = 0;
  // Answers how many slots there are now. Whether there may be so many is up to the caller.
  virtual int AddNewSlots(ecs::Uid containerUid, int addNewSlots) = 0;
  virtual int GetCurrentItemCountInContainerByType(ecs::ObjectType objectType, ecs::Uid containerUid) = 0;
  // Each stack as a whole, times the multiplier. What finds no room stays.
  virtual void MoveItemsFromOneContainerToAnother(ecs::Uid sourceContainerUid, ecs::Uid targetContainerUid,
                                                  ecs::ItemToContainerSource itemToContainerSource,
                                                  int multiplier) = 0;
};

}  // namespace game::items
