/*
 * Lists which scene object stands for which place on the body, and hands that list to the item
 * handler as soon as the script is created.
 */
#pragma once

#include <vector>

#include "engine/describe/Describe.h"
#include "engine/scene/Link.h"
#include "game/interaction/hands/IItemHandler.h"

namespace game::interaction {

struct ItemPlace {
  // The braces give a place that was never set a definite zero value.
  EItemPlace Place{};
  engine::scene::Link<engine::scene::Object> Transform;
};
DESCRIBE(ItemPlace, Place, Transform)

// The part of the player's body that can hold things.
class ItemsContainer : public engine::scene::Script {
 public:
  std::vector<ItemPlace> ItemPlaces;

  explicit ItemsContainer(IItemHandler& itemHandler) : _itemHandler(itemHandler) {}

  void OnCreated() override { _itemHandler.SetItemContainer(*this); }

 private:
  IItemHandler& _itemHandler;
};
DESCRIBE_FIELDS(ItemsContainer, ItemPlaces)

}  // namespace game::interaction
