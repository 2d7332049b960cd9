#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "ecs/model/RewardVo.h"

namespace core::settings {
struct MissionTexts;
}

namespace quests {

class IQuestBuilder;

// A mission as it is written. What the player has done of it stands in the Mission context.
class IMissionModel {
 public:
  virtual ~IMissionModel() = default;
  virtual std::int64_t Id() const = 0;
  virtual const std::vector<ecs::RewardVo>& Rewards() const = 0;
  virtual const std::vector<IQuestBuilder*>& QuestBuilders() const = 0;  // the first one starts with it
  virtual const core::settings::MissionTexts& Texts() const = 0;
  virtual const std::string& Name() const = 0;
};

}  // namespace quests
