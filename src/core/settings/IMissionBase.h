#pragma once

#include "core/settings/MissionVo.h"

namespace core::settings {

class IMissionBase {
 public:
  virtual ~IMissionBase() = default;
  virtual const MissionVo& GetMissionModelById(
      std::int64_t missionId) const = 0;  // throws when there is none
};

}  // namespace core::settings
