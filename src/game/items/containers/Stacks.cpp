/*
 * Holds the shared rules for stacks and containers: what a stack counts, what is still free in it,
 * how much room there is and which slots are open. The systems build on these functions so that
 * they agree on the numbers. Most of them just read the contexts; KeepWear and CreateStack change
 * entities. Room is reckoned in long long, so that large capacities do not overflow when they are
 * added up.
 */
#include "game/items/containers/Stacks.h"

#include <algorithm>

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/CraftItemOver.h"
#include "ecs/model/action/RemoveItemFromContainer.h"
#include "ecs/model/action/TakesFrom.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Brought.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/ContainerSettings.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "game/items/IObjectFactory.h"

namespace game::items {

bool IsStackOf(const ecs::GameEntity& stack, ecs::ObjectType type) {
  return stack.hasObjectType() && stack.objectType().Value == type;
}

int CountOf(const ecs::GameEntity& stack) {
  return stack.hasCount() ? stack.count().Value : 0;
}

// Gives what may still be taken when pending requests are respected. A stack of 10 with open
// removals of 3 and 4 has 3 free. Requests marked as destroyed are skipped, because a removal that
// was carried out is already in the count.
int CountFree(ecs::ActionContext& action, const ecs::GameEntity& stack) {
  using ecs::ActionMatcher;
  const ecs::Uid uid = stack.uid().Value;
  int count = CountOf(stack);
  for (const ecs::ActionEntity& removal : action.GetGroup(ActionMatcher::RemoveItemFromContainer()))
    if (!removal.isDestroyed() && removal.removeItemFromContainer().ItemUid == uid)
      count -= removal.removeItemFromContainer().RemovedCount;
  for (const ecs::ActionEntity& feeding : action.GetGroup(ActionMatcher::TakesFrom()))
    if (!feeding.isDestroyed() && feeding.takesFrom().ItemUid == uid) return 0;
  // A product that has arrived in the bag stays in its slot until CraftItemOverSystem has its turn.
  for (const ecs::ActionEntity& taking : action.GetGroup(ActionMatcher::CraftItemOver()))
    if ((!taking.isDestroyed() || taking.isSuccess()) && taking.craftItemOver().CraftedSlotUid == uid)
      return 0;
  // Open removals may add up to more than the stack holds, so the result is cut off at 0.
  return std::max(count, 0);
}

// Gives the pieces that a multiplier may apply to. The mark can exceed what is left: with 8
// brought and 5 still there, the answer is 5. Notes are not multiplied.
int CountBrought(const ecs::GameEntity& stack) {
  if (!stack.hasBrought() || IsStackOf(stack, ecs::ObjectType::Note)) return 0;
  return std::min(stack.brought().Count, CountOf(stack));
}

long long RoomIn(const ecs::GameEntity& stack) {
  if (!stack.hasCapacity() || !stack.hasCount()) return 0;
  // An overfull stack, such as 8 pieces with a capacity of 5, has no room rather than a negative
  // one, which would eat into the room of other stacks in CountRoom.
  return std::max(0LL, static_cast<long long>(stack.capacity().Value) - stack.count().Value);
}

long long CountRoom(const std::vector<ecs::GameEntity*>& stacks, ecs::ObjectType type, std::size_t freeSlots,
                    int capacity) {
  // The cast comes before the product, so that it is reckoned in 64 bits. Two free slots of 20 and
  // a matching stack of 15 with a capacity of 20 give 40 + 5 = 45.
  long long room = static_cast<long long>(freeSlots) * std::max(capacity, 0);
  for (const ecs::GameEntity* stack : stacks)
    if (IsStackOf(*stack, type)) room += RoomIn(*stack);
  return room;
}

void KeepWear(const ecs::GameEntity& from, ecs::GameEntity& to) {
  if (from.hasDurability() && to.hasDurability())
    to.ReplaceDurability(std::min(from.durability().Value, to.durability().Value));
}

ecs::GameEntity& CreateStack(IObjectFactory& objects, ecs::ObjectType type, int count, int capacity,
                             ecs::Uid container, int slot) {
  ecs::GameEntity& stack = objects.Create(type);
  stack.AddCount(count);
  stack.ReplaceCapacity(capacity);
  stack.AddIndex(slot);
  // The stack joins the container last, with its slot already set. FindFreeSlots reads the index
  // of everything in a container without asking whether it has one.
  stack.AddInContainer(container);
  return stack;
}

// The bag comes first, then the chests that belong to the player. Without a player there is at
// most the bag.
std::vector<ecs::Uid> FindOwnContainers(ecs::GameContext& game) {
  std::vector<ecs::Uid> own;
  if (const ecs::GameEntity* bag = game.inventoryEntity()) own.push_back(bag->uid().Value);
  const ecs::GameEntity* player = game.playerEntity();
  if (!player) return own;
  for (const ecs::GameEntity& station : game.GetGroup(ecs::GameMatcher::Station()))
    if (station.station().Type == ecs::StationType::Chest && station.hasOwner() &&
        station.owner().Uid == player->uid().Value)
      own.push_back(station.uid().Value);
  return own;
}

bool IsInventory(ecs::GameContext& game, ecs::Uid container) {
  const ecs::GameEntity* entity = game.GetEntityWithUid(container);
  return entity && entity->isInventory();
}

// An unknown container or one without a capacity has 0 slots, so FindFreeSlots finds none in it.
int CountSlots(ecs::GameContext& game, ecs::Uid container) {
  const ecs::GameEntity* entity = game.GetEntityWithUid(container);
  return entity && entity->hasCapacity() ? entity->capacity().Value : 0;
}

bool CanGrow(const ecs::GameEntity& container) {
  if (!container.hasContainerSettings()) return false;
  const ecs::ContainerSettings& settings = container.containerSettings().Value;
  // Uses the same limit as ExpandContainerSystem. A container with settings must also have a
  // capacity, which is read here unchecked.
  return container.capacity().Value < settings.StartCapacity + settings.MaxSlotsForAd;
}

std::vector<int> FindFreeSlots(ecs::GameContext& game, ecs::Uid container) {
  std::vector<bool> taken(CountSlots(game, container));
  // A slot outside the capacity is passed over, as it would index beyond the vector. With 4 slots
  // and stacks at 0, 2 and 7, the free ones are 1 and 3.
  for (const ecs::GameEntity& stack : game.GetEntitiesWithInContainer(container))
    if (const int slot = stack.index().Value; slot >= 0 && slot < static_cast<int>(taken.size()))
      taken[slot] = true;
  std::vector<int> free;
  for (int slot = 0; slot < static_cast<int>(taken.size()); ++slot)
    if (!taken[slot]) free.push_back(slot);
  return free;
}

long long CountRoom(ecs::GameContext& game, ecs::Uid container, ecs::ObjectType type, int capacity) {
  return CountRoom(game.GetEntitiesWithInContainer(container).ToVector(), type,
                   FindFreeSlots(game, container).size(), capacity);
}

bool HasRoomInBag(ecs::GameContext& game, const core::settings::IObjectsSettingBase& objects,
                  const ecs::ItemVo& item) {
  if (item.Type == ecs::ObjectType::Coin) return true;
  const int capacity = objects.GetObject(item.Type).MaxItemCountInSlot;
  // The count may be spread over several stacks and free slots, unlike in
  // ContainerService::CanAddItem. The bag must exist unless the item is a coin.
  return CountRoom(game, game.inventoryEntity()->uid().Value, item.Type, capacity) >= item.Count;
}

}  // namespace game::items
