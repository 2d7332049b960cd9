/*
 * Declares the steps of the chain that adds items. Each gets the request as const and hands its
 * own copy or the same request on, so what it finds out reaches only the steps after it. The
 * response goes through by reference and carries the result back.
 */
#pragma once

#include "game/items/IObjectFactory.h"
#include "game/items/containers/AddItemRequest.h"

namespace ecs {
class GameContext;
}

// The steps in which items are added, in this order. The third decides whether there is room. Nothing changes
// before that.
namespace game::items {

// The list holds pointers to the entities themselves, through which a later step changes the
// counts.
class ItemsInContainerSortedByIndexProcessor : public AddItemChain::Processor {
 public:
  explicit ItemsInContainerSortedByIndexProcessor(ecs::GameContext& game) : _game(game) {}
  void DoProcess(const AddItemRequest& request, AddItemResponse& response, AddItemChain& chain) override;

 private:
  ecs::GameContext& _game;
};

// Its list serves twice: for counting the room and for placing new stacks.
class EmptySlotsProcessor : public AddItemChain::Processor {
 public:
  explicit EmptySlotsProcessor(ecs::GameContext& game) : _game(game) {}
  void DoProcess(const AddItemRequest& request, AddItemResponse& response, AddItemChain& chain) override;

 private:
  ecs::GameContext& _game;
};

// Needs both lists to be filled, and either fails the whole count or lets it all through.
class CanAddItemProcessor : public AddItemChain::Processor {
 public:
  void DoProcess(const AddItemRequest& request, AddItemResponse& response, AddItemChain& chain) override;
};

// Passes over stacks of another type and those without a capacity or a count.
class UpdateExistedItemProcessor : public AddItemChain::Processor {
 public:
  void DoProcess(const AddItemRequest& request, AddItemResponse& response, AddItemChain& chain) override;
};

// New stacks get the capacity of the request, while existing ones are filled by their own.
class CreateNewItemProcessor : public AddItemChain::Processor {
 public:
  explicit CreateNewItemProcessor(IObjectFactory& objects) : _objects(objects) {}
  void DoProcess(const AddItemRequest& request, AddItemResponse& response, AddItemChain& chain) override;

 private:
  IObjectFactory& _objects;
};

}  // namespace game::items
