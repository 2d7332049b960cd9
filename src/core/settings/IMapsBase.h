#pragma once

#include "core/settings/IPatcher.h"
#include "core/settings/MapVo.h"

namespace core::settings {

class IMapsBase : public IPatcher {
 public:
  virtual const MapVo& Get(const std::string& name) const = 0;  // throws when there is no such map
};

}  // namespace core::settings
