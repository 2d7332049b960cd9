#pragma once

#include <memory>
#include <vector>

#include "quests/DailyQuestSignals.h"

namespace quests {

struct DailyQuestModel {
  core::settings::DiaryQuestVo DailyQuestVo;  // its Index is its place among all quests
  EDailyQuestType Type = EDailyQuestType::Regular;
  EDailyQuestClaimType ClaimType = EDailyQuestClaimType::None;
  std::unique_ptr<IQuestCondition> CompleteCondition;  // null until its turn comes
};

// Quests that the player gets one after the other, so many a day, with a reward for each. The diary has come
// in their place: only the scene DailyQuests and scenarios have them.
class IDailyQuestService {
 public:
  virtual ~IDailyQuestService() = default;

  virtual const engine::streams::Subject<>& OnConfigured() const = 0;  // a new day, or a new start
  virtual const engine::streams::Subject<DailyQuestModel>& OnQuestCompleted() const = 0;
  virtual const engine::streams::Subject<DailyQuestModel>& OnQuestClaimed() const = 0;  // the next quest
  virtual const engine::streams::Subject<>& OnAllQuestsDone() const = 0;                // for this day
  virtual const engine::streams::Subject<double>& OnRefreshTimeSecUpdated() const = 0;  // until the next day

  // Begins anew with the settings and the progress as they are now.
  virtual void Configure() = 0;
  virtual const std::vector<std::shared_ptr<DailyQuestModel>>& GetCurrentQuests() const = 0;  // of this day
  virtual const DailyQuestModel* GetCurrentQuest() const = 0;  // null when all are done

  // Completes the quest, which must be one of those that allow it, when the player has watched an advert.
  virtual void CompleteVideoQuest(int questIndex) = 0;
  // A completed quest is claimed automatically. A listener to its completion can still claim the
  // double reward, for an advert.
  virtual void ClaimQuest(int questIndex, bool x2) = 0;
  virtual void Clear() = 0;  // forgets everything
};

}  // namespace quests
