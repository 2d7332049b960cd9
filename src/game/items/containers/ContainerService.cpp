/*
 * Answers questions about the stacks of a container and turns wishes to change them into work for
 * others. Adding goes through a processor chain at once, while removing and moving just create
 * action entities that are carried out elsewhere. A stack therefore keeps its old count right
 * after RemoveItem, and code that must not promise the same pieces twice has to ask CountFree
 * instead of CountOf. One type may lie in several stacks of a container, so the methods walk over
 * all of its stacks.
 */
#include "game/items/containers/ContainerService.h"

#include <algorithm>

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/MoveItemToAnotherContainer.h"
#include "ecs/model/action/RemoveItemFromContainer.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/ObjectType.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "game/items/EcsEquipmentUtils.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

using ecs::GameEntity;
using ecs::ObjectType;
using ecs::Uid;

AddItemResponse ContainerService::AddItem(ObjectType objectType, int count, int capacity, Uid containerUid,
                                          std::optional<int> slotIndex) {
  AddItemResponse response;
  // A chain serves one request, so a new one is created for each call. The outcome comes back
  // through the response, and callers must look at Success before they take anything from the
  // source.
  _chains.Create().DoProcess(AddItemRequest{.ObjectType = objectType,
                                            .Count = count,
                                            .Capacity = capacity,
                                            .ContainerUid = containerUid,
                                            .SpecificSlotIndex = slotIndex},
                             response);
  engine::LogInfo(
      engine::Format("[ContainerService] AddItem {0}, count {1}, container uid: {2}, success: {3}",
                     objectType, count, containerUid.ToString(), response.Success));
  return response;
}

GameEntity* ContainerService::GetFirstItemByTypeFromContainer(ObjectType objectType, Uid containerUid) {
  for (GameEntity& stack : _game.GetEntitiesWithInContainer(containerUid))
    if (IsStackOf(stack, objectType)) return &stack;
  return nullptr;
}

// Spreads the removal over several stacks if need be. With stacks of 3 and 8 and 5 pieces to
// remove, it requests 3 from the first and 2 from the second. If the container holds too little,
// the rest is dropped without an error, so callers that need the full number must check it
// beforehand.
void ContainerService::RemoveItem(ObjectType objectType, int countToRemove, Uid containerUid,
                                  ecs::ItemFromContainerSource fromSource) {
  // The smallest stack first: that frees its slot.
  std::vector<GameEntity*> stacks = _game.GetEntitiesWithInContainer(containerUid).ToVector();
  std::ranges::stable_sort(stacks, {}, [](const GameEntity* stack) { return CountOf(*stack); });
  int left = countToRemove;
  for (const GameEntity* stack : stacks) {
    if (left <= 0) return;
    if (!IsStackOf(*stack, objectType)) continue;
    const int free = CountFree(_action, *stack);
    if (free == 0 && CountOf(*stack) > 0) continue;  // another request takes all of it
    const int removed = std::clamp(free, 1, left);
    _action.CreateEntity().AddRemoveItemFromContainer(stack->uid().Value, removed, containerUid, fromSource);
    left -= removed;
  }
}

// Gives the lowest free slot, or -1 if there is none. SplitItemInContainerSystem relies on that
// -1.
int ContainerService::GetFreeSlotIndex(Uid containerUid) {
  const std::vector<int> free = FindFreeSlots(_game, containerUid);
  return free.empty() ? -1 : free.front();
}

bool ContainerService::CanAddItem(ObjectType objectType, int count, Uid containerUid) {
  if (objectType == ObjectType::Coin) return true;
  const auto stacks = _game.GetEntitiesWithInContainer(containerUid);
  if (stacks.Count() < CountSlots(_game, containerUid)) return true;
  // With all slots in use, one stack must have room for the whole count. Two stacks with room for
  // 3 and 4 do not accept 5 pieces here.
  return std::ranges::any_of(stacks.ToVector(), [&](const GameEntity* stack) {
    return IsStackOf(*stack, objectType) && count <= RoomIn(*stack);
  });
}

bool ContainerService::CanEquipItemOrAddToInventory(ObjectType objectType, int count) {
  if (objectType == ObjectType::Coin) return true;
  const ecs::EEquipmentType worn = _objects.GetObject(objectType).EquipmentType;
  // A thing that can be worn needs no slot in the bag while nothing is worn in its place.
  if (worn != ecs::EEquipmentType::None && !FindEquippedItem(_game, worn)) return true;
  return CanAddItem(objectType, count, _game.inventoryEntity()->uid().Value);
}

// Returns the new total, not the number added: 10 slots and 5 new ones give 15. The upper limit is
// not checked here; ExpandContainerSystem compares against it before it makes its offer.
int ContainerService::AddNewSlots(Uid containerUid, int addNewSlots) {
  GameEntity* container = _game.GetEntityWithUid(containerUid);
  if (!container) throw engine::Error("[ContainerService] No container with uid " + containerUid.ToString());
  container->ReplaceCapacity(container->capacity().Value + addNewSlots);
  return container->capacity().Value;
}

int ContainerService::GetCurrentItemCountInContainerByType(ObjectType objectType, Uid containerUid) {
  int count = 0;
  for (const GameEntity& stack : _game.GetEntitiesWithInContainer(containerUid))
    if (IsStackOf(stack, objectType)) count += CountFree(_action, stack);
  return count;
}

void ContainerService::MoveItemsFromOneContainerToAnother(Uid sourceContainerUid, Uid targetContainerUid,
                                                          ecs::ItemToContainerSource itemToContainerSource,
                                                          int multiplier) {
  // Where there is no room for all of it, what the player is looking for goes first.
  std::vector<GameEntity*> stacks = _game.GetEntitiesWithInContainer(sourceContainerUid).ToVector();
  // The partition is stable, so wanted and other stacks keep their order among themselves. With no
  // entries in _wanted the whole order stays as it was.
  std::ranges::stable_partition(stacks, [this](const GameEntity* stack) {
    return std::ranges::any_of(_wanted, [stack](const IWantedItems* wanted) {
      return stack->hasObjectType() && wanted->IsWanted(stack->objectType().Value);
    });
  });
  for (const GameEntity* stack : stacks)
    _action.CreateEntity().AddMoveItemToAnotherContainer(
        stack->uid().Value, sourceContainerUid, targetContainerUid, itemToContainerSource, multiplier);
}

}  // namespace game::items
