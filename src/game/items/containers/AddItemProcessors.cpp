/*
 * Places items in a container step by step. The first two steps gather stacks and free slots into
 * a copy of the request, the third compares the room with the count, and the last two fill
 * existing stacks and then free slots. A step calls the chain to go on, so one that returns
 * without doing so ends the addition. Count shrinks in the copies as items are placed, while the
 * one response is shared by all steps.
 */
#include "game/items/containers/AddItemProcessors.h"

#include <algorithm>

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

void ItemsInContainerSortedByIndexProcessor::DoProcess(const AddItemRequest& request,
                                                       AddItemResponse& response, AddItemChain& chain) {
  AddItemRequest next = request;
  next.AllItemsInContainerSortedByIndex = _game.GetEntitiesWithInContainer(request.ContainerUid).ToVector();
  // Puts lower slots first, which makes UpdateExistedItemProcessor fill them first.
  std::ranges::stable_sort(next.AllItemsInContainerSortedByIndex, {},
                           [](const ecs::GameEntity* stack) { return stack->index().Value; });
  chain.DoProcess(next, response);
}

// A slot that the caller has chosen counts only while it is free.
void EmptySlotsProcessor::DoProcess(const AddItemRequest& request, AddItemResponse& response,
                                    AddItemChain& chain) {
  AddItemRequest next = request;
  next.EmptySlots = FindFreeSlots(_game, request.ContainerUid);
  // If the chosen slot is taken, the list becomes empty and only the room in existing stacks is
  // left.
  if (const auto& chosen = request.SpecificSlotIndex)
    std::erase_if(next.EmptySlots, [&](int slot) { return slot != *chosen; });
  chain.DoProcess(next, response);
}

void CanAddItemProcessor::DoProcess(const AddItemRequest& request, AddItemResponse& response,
                                    AddItemChain& chain) {
  if (request.Count > CountRoom(request.AllItemsInContainerSortedByIndex, request.ObjectType,
                                request.EmptySlots.size(), request.Capacity)) {
    // The chain is not continued, so the steps that change or create stacks do not run.
    response.Fail(ecs::AddItemError::NoFreeSlots);
    return;
  }
  // Set before anything is placed. This relies on CountRoom agreeing with what the next two steps
  // can place.
  response.Success = true;
  chain.DoProcess(request, response);
}

void UpdateExistedItemProcessor::DoProcess(const AddItemRequest& request, AddItemResponse& response,
                                           AddItemChain& chain) {
  AddItemRequest next = request;
  // With 15 to place and a first stack that has room for 3, that stack takes 3, and 12 go on to
  // the next stack or, if there is none, to the next step.
  for (ecs::GameEntity* stack : request.AllItemsInContainerSortedByIndex) {
    if (next.Count <= 0) break;
    if (!IsStackOf(*stack, request.ObjectType) || !stack->hasCapacity() || !stack->hasCount()) continue;
    // Compared as long long, since the room may not fit an int. The smaller value is at most
    // next.Count, so the cast back does not overflow upwards.
    const int added = static_cast<int>(std::min<long long>(next.Count, RoomIn(*stack)));
    stack->ReplaceCount(stack->count().Value + added);
    next.Count -= added;
    // Overwritten by each stack touched, here and in the next step, so the caller gets the uid of
    // the last one.
    response.CreateOrUpdateItemUid = stack->uid().Value;
  }
  chain.DoProcess(next, response);
}

void CreateNewItemProcessor::DoProcess(const AddItemRequest& request, AddItemResponse& response,
                                       AddItemChain& chain) {
  AddItemRequest next = request;
  for (const int slot : request.EmptySlots) {
    if (next.Count <= 0) break;
    // With 12 left and a capacity of 10, the first free slot gets a stack of 10 and the second one
    // of 2.
    const int count = std::min(next.Count, request.Capacity);
    const ecs::GameEntity& stack =
        CreateStack(_objects, request.ObjectType, count, request.Capacity, request.ContainerUid, slot);
    engine::LogInfo(engine::Format("[CreateNewItemProcessor] replace index to {0} for item {1}", slot,
                                   request.ObjectType));
    next.Count -= count;
    response.CreateOrUpdateItemUid = stack.uid().Value;
  }
  chain.DoProcess(next, response);
}

}  // namespace game::items
