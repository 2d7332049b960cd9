#pragma once

#include "game/items/containers/AddItemRequest.h"

namespace game::items {

class IAddItemProcessorChainFactory {
 public:
  virtual ~IAddItemProcessorChainFactory() = default;
  virtual AddItemChain Create() = 0;  // to be used for one request
};

}  // namespace game::items
