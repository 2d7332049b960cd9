#pragma once

#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <vector>

#include "core/settings/IDiaryBase.h"
#include "ecs/model/DiaryLevelRewardModel.h"
#include "ecs/model/EDiaryType.h"
#include "engine/base/DateTime.h"
#include "quests/IQuestCondition.h"

namespace quests {

// A task that the diary has opened.
struct DiaryQuestModel {
  core::settings::DiaryQuestVo DiaryQuestVo;  // as it was on its day
  std::unique_ptr<IQuestCondition> CompleteCondition;
};

// The diary of the player. Each day since he first started the game brings a page with tasks; tasks bring
// points, points bring levels, and each level has rewards.
class IDiaryService {
 public:
  virtual ~IDiaryService() = default;

  virtual const engine::streams::Subject<int>& OnDiaryRecordUnlocked() const = 0;  // a day's tasks are there
  virtual const engine::streams::Subject<ecs::DiaryLevelRewardModel>& OnRewardCollected() const = 0;
  virtual const engine::streams::Subject<DiaryQuestModel>& OnQuestUpdated() const = 0;
  virtual const engine::streams::Subject<DiaryQuestModel>& OnQuestCompleted() const = 0;  // with its points

  // Pages and their tasks.
  virtual int GetCurrentDay() const = 0;  // from 1; less when the clock was set back before the first
  virtual int GetLastAvailableRecordDay() const = 0;  // whose tasks are there; -1 without any
  virtual const core::settings::DiaryRecordVo& GetRecordByDay(int day) const = 0;  // or the nearest
  virtual std::vector<const DiaryQuestModel*> GetQuestsByRecordDay(int recordDay) const = 0;
  virtual const std::vector<std::unique_ptr<DiaryQuestModel>>& GetCurrentQuests() const = 0;
  virtual int GetCompletedQuests(int recordDay) const = 0;
  virtual bool HasNonCompletedQuests() const = 0;
  std::map<int, std::vector<const DiaryQuestModel*>> GetDayToRecordMap() const {
    std::map<int, std::vector<const DiaryQuestModel*>> days;
    for (const auto& quest : GetCurrentQuests()) days[quest->DiaryQuestVo.RecordDay].push_back(quest.get());
    return days;
  }
  virtual std::optional<engine::TimeSpan> CalcTimeTillRefreshNextRecord() const = 0;  // none after the last

  // The tasks of the next day can be bought, but no more than one day ahead.
  virtual bool CanUnlockNextDayTasksForCoins() const = 0;
  virtual void UnlockNextDayTasksForCoins() = 0;  // makes the offer

  // Levels and rewards.
  virtual ecs::EDiaryType GetDiaryType() const = 0;
  virtual int GetCurrentPoints() const = 0;
  virtual int GetCurrentLevel() const = 0;
  // The lowest level first.
  virtual std::vector<ecs::DiaryLevelRewardModel> GetLevelToRewardModels() const = 0;
  virtual std::optional<ecs::DiaryLevelRewardModel> GetFirstReadyToCollectLevelRewardModel() const = 0;
  // Counts the things that wait, not the levels: those of all levels, or of these.
  virtual int GetAvailableRewardsToCollect() const = 0;
  virtual int GetAvailableRewardsToCollect(const std::vector<ecs::DiaryLevelRewardModel>& models) const = 0;
  virtual int GetTotalCollectedRewardsPerLevel() const = 0;  // levels
  // All rewards of the level come into the bag, or none when there is no room. The answer may be left out.
  virtual void CollectReward(const ecs::DiaryLevelRewardModel& rewardModel,
                             std::function<void(bool isCollected)> response) = 0;
};

}  // namespace quests
