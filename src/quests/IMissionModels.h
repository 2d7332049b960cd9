#pragma once

#include <cstdint>

namespace quests {

class IMissionModel;

// The missions of the settings, with quests that can be played.
class IMissionModels {
 public:
  virtual ~IMissionModels() = default;
  // The same one each time. Throws when the settings have none of that number.
  virtual IMissionModel& GetMissionModelById(std::int64_t missionId) = 0;
};

}  // namespace quests
