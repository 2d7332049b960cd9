#pragma once

#include "ecs/model/AddItemError.h"
#include "ecs/model/Uid.h"

namespace game::items {

// The result of adding items to a container. Either all of them are in it, or none.
struct AddItemResponse {
  bool Success = false;
  ecs::AddItemError Error{};       // why not
  ecs::Uid CreateOrUpdateItemUid;  // the last stack that was made or filled up

  void Fail(ecs::AddItemError error) {
    Success = false;
    Error = error;
  }
};

}  // namespace game::items
