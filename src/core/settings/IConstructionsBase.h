#pragma once

#include <string>

#include "core/settings/ConstructionSettingVo.h"

namespace core::settings {

class IConstructionsBase {
 public:
  virtual ~IConstructionsBase() = default;
  // The materials of what is about to be built, where that is allowed and where it is not.
  virtual const std::string& PreviewSuccess() const = 0;
  virtual const std::string& PreviewFail() const = 0;
  virtual const ConstructionSettingVo& Get(ecs::ObjectType type) const = 0;  // throws for what none can build
};

}  // namespace core::settings
