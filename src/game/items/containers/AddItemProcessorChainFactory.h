/*
 * Builds the chain that adds items from five processors in a fixed order: gather the stacks,
 * gather the free slots, check the room, fill stacks, create new ones.
 */
#pragma once

#include "game/items/containers/AddItemProcessors.h"
#include "game/items/containers/IAddItemProcessorChainFactory.h"

namespace game::items {

class AddItemProcessorChainFactory : public IAddItemProcessorChainFactory {
 public:
  AddItemProcessorChainFactory(ecs::GameContext& game, IObjectFactory& objects)
      : _itemsInContainer(game), _emptySlots(game), _createNewItem(objects) {}

  AddItemChain Create() override {
    // The check needs the lists from the first two steps and has to come before the last two,
    // which change the game.
    return AddItemChain()
        .AddProcessor(_itemsInContainer)
        .AddProcessor(_emptySlots)
        .AddProcessor(_canAddItem)
        .AddProcessor(_updateExistedItem)
        .AddProcessor(_createNewItem);
  }

 private:
  // The processors keep nothing of a single addition, so one set can serve every chain.
  ItemsInContainerSortedByIndexProcessor _itemsInContainer;
  EmptySlotsProcessor _emptySlots;
  CanAddItemProcessor _canAddItem;
  UpdateExistedItemProcessor _updateExistedItem;
  CreateNewItemProcessor _createNewItem;
};

}  // namespace game::items
