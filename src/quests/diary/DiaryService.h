#pragma once

#include "core/services/IDateTimeService.h"
#include "core/storage/FirstStartService.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/device/Notifications.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subscriptions.h"
#include "quests/DiarySignals.h"
#include "quests/IDiaryService.h"
#include "quests/diary/DiaryPersistence.h"

namespace ecs {
class ActionContext;
class UidGenerator;
}  // namespace ecs

namespace quests {

// Days count from the moment of the first start, in UTC: each begins at that time of day, wherever the player
// travels. Days that he has missed are there at his next start.
class DiaryService : public IDiaryService,
                     public engine::compose::IInitializable,
                     public engine::compose::IDisposable {
 public:
  static constexpr std::string_view NextTasksNotificationGroup = "DiaryNextTasks";

  DiaryService(const core::settings::IDiaryBase& diary, DiaryPersistence& persistence,
               const core::IDateTimeService& dates, core::IFirstStartService& firstStart,
               ecs::ActionContext& action, ecs::UidGenerator& uids,
               engine::device::Notifications& notifications, engine::streams::Scheduler& scheduler,
               engine::compose::SignalBus& signals)
      : _diary(diary),
        _persistence(persistence),
        _dates(dates),
        _firstStart(firstStart),
        _action(action),
        _uids(uids),
        _notifications(notifications),
        _scheduler(scheduler),
        _signals(signals) {}

  void Initialize() override;
  void Dispose() override;

  const engine::streams::Subject<int>& OnDiaryRecordUnlocked() const override { return _recordUnlocked; }
  const engine::streams::Subject<ecs::DiaryLevelRewardModel>& OnRewardCollected() const override {
    return _rewardCollected;
  }
  const engine::streams::Subject<DiaryQuestModel>& OnQuestUpdated() const override { return _questUpdated; }
  const engine::streams::Subject<DiaryQuestModel>& OnQuestCompleted() const override {
    return _questCompleted;
  }

  int GetCurrentDay() const override;
  int GetLastAvailableRecordDay() const override;
  const core::settings::DiaryRecordVo& GetRecordByDay(int day) const override;
  std::vector<const DiaryQuestModel*> GetQuestsByRecordDay(int recordDay) const override;
  const std::vector<std::unique_ptr<DiaryQuestModel>>& GetCurrentQuests() const override { return _quests; }
  int GetCompletedQuests(int recordDay) const override;
  bool HasNonCompletedQuests() const override;
  std::optional<engine::TimeSpan> CalcTimeTillRefreshNextRecord() const override;

  bool CanUnlockNextDayTasksForCoins() const override;
  void UnlockNextDayTasksForCoins() override;

  ecs::EDiaryType GetDiaryType() const override { return _persistence.GetDiaryType(); }
  int GetCurrentPoints() const override { return _persistence.GetPoints(); }
  int GetCurrentLevel() const override;
  std::vector<ecs::DiaryLevelRewardModel> GetLevelToRewardModels() const override;
  std::optional<ecs::DiaryLevelRewardModel> GetFirstReadyToCollectLevelRewardModel() const override;
  int GetAvailableRewardsToCollect() const override {
    return GetAvailableRewardsToCollect(GetLevelToRewardModels());
  }
  int GetAvailableRewardsToCollect(const std::vector<ecs::DiaryLevelRewardModel>& models) const override;
  int GetTotalCollectedRewardsPerLevel() const override {
    return _persistence.GetTotalCollectedRewardsPerLevel();
  }
  void CollectReward(const ecs::DiaryLevelRewardModel& rewardModel,
                     std::function<void(bool)> response) override;

 private:
  void AddQuest(const core::settings::DiaryQuestVo& quest, bool isCompleted);
  void ReserveCounted(const PersistenceDiaryQuest& stored);
  void AddNewRecordQuests(int firstDay, int lastDay);
  void TellProgress(const DiaryQuestModel& quest, ecs::QuestProgress progress);
  void AddPoints(const DiaryQuestModel& quest);

  bool StartRefreshTimer();  // false after the last day
  void Refresh();
  void UnlockRecord(int day, signals::EUnlockRecordType how);
  void MarkCollected(ecs::DiaryLevelRewardModel rewardModel);

  const core::settings::IDiaryBase& _diary;
  DiaryPersistence& _persistence;
  const core::IDateTimeService& _dates;
  core::IFirstStartService& _firstStart;
  ecs::ActionContext& _action;
  ecs::UidGenerator& _uids;
  engine::device::Notifications& _notifications;
  engine::streams::Scheduler& _scheduler;
  engine::compose::SignalBus& _signals;

  std::vector<std::unique_ptr<DiaryQuestModel>> _quests;  // in the order in which they came
  engine::streams::Subject<int> _recordUnlocked;
  engine::streams::Subject<ecs::DiaryLevelRewardModel> _rewardCollected;
  engine::streams::Subject<DiaryQuestModel> _questUpdated;
  engine::streams::Subject<DiaryQuestModel> _questCompleted;
  engine::streams::Subscriptions _heard;
  engine::Subscription _refreshTimer;
};

}  // namespace quests
