#pragma once

#include "game/items/IDropContainerService.h"

namespace game::items {

class IReviveDropContainerService {
 public:
  virtual ~IReviveDropContainerService() = default;
  // All that the player carries and wears.
  virtual DropContainerContent GetDropContainerContent() = 0;
};

}  // namespace game::items
