/*
 * Gives a quest's item to a crate: the lock goes, a slot is made sure of, and a request to add the
 * item is left in the action context. The item is therefore not in the crate yet when the call
 * returns.
 */
#include "quests/builders/PutIntoDropContainer.h"

#include <limits>

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "game/items/ActionExtensions.h"
#include "game/items/containers/Stacks.h"
#include "quests/builders/QuestUtils.h"

namespace quests {
namespace {

// The player may have filled the crate with his own things, or the quest gives more than one.
void MakeRoom(const QuestWorld& world, ecs::GameEntity& crate) {
  const ecs::Uid uid = crate.uid().Value;
  // Signed on purpose: the loop below may take it under zero, where an unsigned number would wrap
  // round and look like plenty of room.
  auto free = std::ssize(game::items::FindFreeSlots(world.Game, uid));
  // Requests not yet carried out will want slots too, so each one for this crate takes off 1. With
  // one free slot and one such request, free is 0 and the capacity grows by 1.
  for (const ecs::ActionEntity& adding : world.Action.GetGroup(ecs::ActionMatcher::AddItemToContainer()))
    free -= !adding.isDestroyed() && adding.addItemToContainer().Data.ContainerUid == uid;
  if (free <= 0 && crate.hasCapacity()) crate.ReplaceCapacity(crate.capacity().Value + 1);
}

}  // namespace

void PutIntoDropContainer(const QuestWorld& world, ecs::GameEntity& crate, const ecs::ItemVo& item) {
  Unlock(crate);
  // Before the request is created, or MakeRoom would count the new item as one of those already
  // waiting.
  MakeRoom(world, crate);
  game::items::CreateAddItemInContainer(world.Action,
                                        {.ObjectType = item.Type,
                                         .Count = item.Count,
                                         .ContainerUid = crate.uid().Value,
                                         .Source = ecs::ItemToContainerSource::NoteQuest,
                                         .MaxItemCountInSlot = std::numeric_limits<int>::max()});
}

}  // namespace quests
