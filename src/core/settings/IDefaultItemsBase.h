#pragma once

#include <vector>

#include "core/settings/IPatcher.h"
#include "ecs/model/ItemVo.h"

namespace core::settings {

// What a new player has in his bag.
class IDefaultItemsBase : public IPatcher {
 public:
  virtual const std::vector<ecs::ItemVo>& Items() const = 0;
};

}  // namespace core::settings
