/*
 * Offers the list of drop containers by reference, in addition to what IPatcher asks for.
 */
#pragma once

#include "core/settings/DropContainerVo.h"
#include "core/settings/IPatcher.h"

namespace core::settings {

class IDropContainersBase : public IPatcher {
 public:
  virtual const std::vector<DropContainerVo>& DropContainers() const = 0;
};

}  // namespace core::settings
