#pragma once

#include <optional>

#include "ecs/model/ItemSources.h"
#include "ecs/model/ObjectType.h"
#include "game/items/AddItemResponse.h"

namespace ecs {
class GameEntity;
}

namespace game::items {

// Adds, counts and removes the contents of bags, chests and crates. A container has slots, numbered from 0,
// and each slot holds one stack of one type.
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
  // Takes what there is when the container holds fewer. Pieces that other requests take are left to them.
  virtual void RemoveItem(ecs::ObjectType objectType, int countToRemove, ecs::Uid containerUid,
                          ecs::ItemFromContainerSource fromSource) = 0;
  virtual int GetFreeSlotIndex(ecs::Uid containerUid) = 0;  // the lowest, or -1

  // Whether all of it fits into one slot. AddItem also divides it among several.
  virtual bool CanAddItem(ecs::ObjectType objectType, int count, ecs::Uid containerUid) = 0;
  virtual bool CanEquipItemOrAddToInventory(ecs::ObjectType objectType, int count) = 0;
  // Returns the new number of slots. Does not test whether the container may have so many.
  virtual int AddNewSlots(ecs::Uid containerUid, int addNewSlots) = 0;
  // Without the pieces that are removed later in this frame.
  virtual int GetCurrentItemCountInContainerByType(ecs::ObjectType objectType, ecs::Uid containerUid) = 0;
  // Each stack as a whole; a stack without room stays. The multiplier counts for the pieces that a crate came
  // with, and for no others.
  virtual void MoveItemsFromOneContainerToAnother(ecs::Uid sourceContainerUid, ecs::Uid targetContainerUid,
                                                  ecs::ItemToContainerSource itemToContainerSource,
                                                  int multiplier) = 0;
};

}  // namespace game::items
