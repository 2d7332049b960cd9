#pragma once

#include "core/settings/StationSettingVo.h"

namespace core::settings {

class IStationsSettingBase {
 public:
  virtual ~IStationsSettingBase() = default;
  // By the object that is the station. Throws for other things.
  virtual const StationSettingVo& GetStationSetting(ecs::ObjectType type) const = 0;
};

}  // namespace core::settings
