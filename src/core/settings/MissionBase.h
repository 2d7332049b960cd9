#pragma once

#include "core/settings/IMissionBase.h"
#include "engine/describe/Content.h"

namespace core::settings {

// The texts of the mission "Mission_Letter" are in Texts/Mission_Letter.json.
class MissionBase : public IMissionBase {
 public:
  std::vector<MissionVo> Data;

  void Read(engine::describe::ContentFile& file);
  const MissionVo& GetMissionModelById(std::int64_t missionId) const override;
};

}  // namespace core::settings
