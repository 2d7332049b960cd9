#pragma once

#include "core/settings/MissionVo.h"

namespace core::settings {

class IMissionBase {
 public:
  virtual ~IMissionBase() = default;
  // Throws when there is none.
  virtual const MissionVo& GetMissionModelById(std::int64_t missionId) const = 0;
};

}  // namespace core::settings
