#pragma once

#include "ecs/model/Uid.h"
#include "game/items/AddItemError.h"

namespace game::items {

// The result of adding items to a container. Either all of them are in it, or none.
struct AddItemResponse {
  bool Success = false;
  AddItemError Error{};            // why not
  ecs::Uid CreateOrUpdateItemUid;  // the last stack that was made or filled up

  void Fail(AddItemError error) {
    Success = false;
    Error = error;
  }
};

}  // namespace game::items
