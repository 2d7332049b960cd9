#include "quests/diary/DiaryService.h"

#include <algorithm>

#include "ecs/model/ActionContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/action/CollectDiaryLevelReward.h"
#include "ecs/model/action/UnlockNextDayTasksForCoinsInDiary.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "quests/diary/QuestCondition.h"

namespace quests {

using core::settings::DiaryQuestVo;
using ecs::DiaryLevelRewardModel;
using engine::TimeSpan;
using signals::EUnlockRecordType;

namespace {

constexpr TimeSpan RefreshPeriod = TimeSpan::FromDays(1);

// Days that have passed, rounded down also before the beginning.
std::int64_t WholeDays(TimeSpan elapsed) {
  const std::int64_t days = elapsed.Ticks / RefreshPeriod.Ticks;
  return elapsed.Ticks % RefreshPeriod.Ticks < 0 ? days - 1 : days;
}

}  // namespace

void DiaryService::Initialize() {
  if (_persistence.GetDiaryType() < ecs::EDiaryType::FullExtended) {
    _persistence.SaveDiaryType(ecs::EDiaryType::FullExtended);
    _persistence.UnlockAllQuests();
  }
  for (const PersistenceDiaryQuest& stored : _persistence.GetAllPersistenceDiaryQuests()) {
    AddQuest(FromStored(stored), stored.Completed);
    ReserveCounted(stored);
  }
  // All days so far, since older versions left out those on which the computer slept with the game running.
  AddNewRecordQuests(1, std::max(GetLastAvailableRecordDay(), GetCurrentDay()));

  // The game may have ended after the last step and before the points were added.
  for (const auto& quest : _quests)
    if (const ecs::QuestProgress progress = quest->CompleteCondition->GetProgress();
        progress.CurrentValue >= progress.TotalValue)
      quest->CompleteCondition->Complete(EDailyQuestCompleteType::Progress);
  StartRefreshTimer();
}

void DiaryService::Dispose() {
  _heard.Dispose();
  _refreshTimer.End();
}

void DiaryService::AddQuest(const DiaryQuestVo& quest, bool isCompleted) {
  const DiaryQuestModel& model = *_quests.emplace_back(std::make_unique<DiaryQuestModel>(
      DiaryQuestModel{quest, std::make_unique<QuestCondition>(quest, isCompleted, _persistence, _signals)}));
  _heard.Add(model.CompleteCondition->UpdateQuestProgress().On(
      [this, &model](const ecs::QuestProgress& progress) { TellProgress(model, progress); }));
  _heard.Add(model.CompleteCondition->OnComplete().On(
      [this, &model](EDailyQuestCompleteType) { AddPoints(model); }));
}

// After a restart the identifiers of crates and oases that are gone are free again. A new one that got such
// an identifier would not count.
void DiaryService::ReserveCounted(const PersistenceDiaryQuest& stored) {
  for (const int uid : CountOf(stored.ParamsStr, stored.DiaryQuestVo.CompleteConditionType).Counted)
    _uids.Reserve(ecs::Uid(uid));
}

void DiaryService::AddNewRecordQuests(int firstDay, int lastDay) {
  std::vector<DiaryQuestVo> added;
  for (int day = firstDay; day <= std::min(lastDay, _diary.GetLastRecordDay()); ++day)
    for (const DiaryQuestVo* quest : _diary.GetQuestsByRecordDay(day)) {
      const auto isSame = [&](const auto& held) { return held->DiaryQuestVo.Index == quest->Index; };
      if (std::ranges::any_of(_quests, isSame)) continue;
      AddQuest(*quest, false);
      added.push_back(*quest);
    }
  engine::LogInfo(
      engine::Format("[DiaryService] AddNewRecordQuests, addedPersistenceQuest count {0}", added.size()));
  if (!added.empty()) _persistence.SaveQuests(added);
}

void DiaryService::TellProgress(const DiaryQuestModel& quest, ecs::QuestProgress progress) {
  _questUpdated.Fire(quest);
  const DiaryQuestVo& about = quest.DiaryQuestVo;
  if (progress.CurrentValue == progress.TotalValue)
    _signals.Fire(signals::SignalDiaryQuestCompleted{about.Index, about.CompleteConditionType,
                                                     about.RecordDay, about.Reward.Amount});
  else
    _signals.Fire(signals::SignalDiaryQuestUpdated{
        about.Index, about.CompleteConditionType, about.RecordDay,
        static_cast<float>(progress.CurrentValue) / static_cast<float>(progress.TotalValue)});
}

void DiaryService::AddPoints(const DiaryQuestModel& quest) {
  _persistence.SetQuestCompleted(quest.DiaryQuestVo.Index, quest.DiaryQuestVo.Reward.Amount);
  _questCompleted.Fire(quest);
}

// Days.

int DiaryService::GetCurrentDay() const {
  const auto first = _firstStart.GetFirstStartTimeUtc();
  return first ? static_cast<int>(WholeDays(_dates.UtcNow() - *first)) + 1 : 1;
}

int DiaryService::GetLastAvailableRecordDay() const {
  int last = -1;
  for (const auto& quest : _quests) last = std::max(last, quest->DiaryQuestVo.RecordDay);
  return last;
}

const core::settings::DiaryRecordVo& DiaryService::GetRecordByDay(int day) const {
  return _diary.GetRecordByDay(std::max(std::min(day, _diary.GetLastRecordDay()), 1));
}

std::optional<TimeSpan> DiaryService::CalcTimeTillRefreshNextRecord() const {
  const auto first = _firstStart.GetFirstStartTimeUtc();
  if (!first) return RefreshPeriod;
  if (GetLastAvailableRecordDay() >= _diary.GetLastRecordDay()) return {};
  const TimeSpan elapsed = _dates.UtcNow() - *first;
  const std::int64_t next = std::max<std::int64_t>(GetCurrentDay(), GetLastAvailableRecordDay());
  return TimeSpan{RefreshPeriod.Ticks * next} - elapsed;
}

bool DiaryService::StartRefreshTimer() {
  _notifications.CancelGroup(NextTasksNotificationGroup);
  _refreshTimer.End();
  const auto left = CalcTimeTillRefreshNextRecord();
  if (!left) return false;
  const engine::DateTime next = _dates.UtcNow() + *left;
  _notifications.Schedule({.Title = "New quests are available!",
                           .Body = "Complete the quests and receive reward.",
                           .Group = std::string(NextTasksNotificationGroup),
                           .Delivery = next,
                           .SmallIcon = "diary_icon_small",
                           .LargeIcon = "app_icon_large"});
  // A timer over the whole time would be late when the computer has slept.
  _refreshTimer = _scheduler.EveryRealTime(1, [this, next] {
    if (_dates.UtcNow() >= next) Refresh();
  });
  return true;
}

void DiaryService::Refresh() {
  if (!StartRefreshTimer()) return;
  const int today = GetCurrentDay();
  // The computer may have slept for days.
  for (int day = std::min(GetLastAvailableRecordDay() + 1, today); day <= today; ++day)
    if (_diary.HasRecordByDay(day)) UnlockRecord(day, EUnlockRecordType::ByTimer);
  if (!CalcTimeTillRefreshNextRecord())
    StartRefreshTimer();  // after the last day there is nothing to wait for
}

void DiaryService::UnlockRecord(int day, EUnlockRecordType how) {
  engine::LogInfo(engine::Format("[DiaryService] UnlockRecord: {0}, unlockRecordType: {1}", day, how));
  AddNewRecordQuests(day, day);
  _recordUnlocked.Fire(day);
  _signals.Fire(signals::SignalDiaryNextDayRecordUnlocked{day, how, GetDiaryType()});
}

bool DiaryService::CanUnlockNextDayTasksForCoins() const {
  const int last = GetLastAvailableRecordDay();
  return GetCurrentDay() == last && _diary.HasRecordByDay(last + 1);
}

void DiaryService::UnlockNextDayTasksForCoins() {
  _action.CreateEntity().AddUnlockNextDayTasksForCoinsInDiary(
      _diary.UnlockNextDayTasksForCoinsPrice(), [this] {
        UnlockRecord(GetCurrentDay() + 1, EUnlockRecordType::ByCoins);
        StartRefreshTimer();
      });
}

// Tasks.

std::vector<const DiaryQuestModel*> DiaryService::GetQuestsByRecordDay(int recordDay) const {
  std::vector<const DiaryQuestModel*> quests;
  for (const auto& quest : _quests)
    if (quest->DiaryQuestVo.RecordDay == recordDay) quests.push_back(quest.get());
  return quests;
}

int DiaryService::GetCompletedQuests(int recordDay) const {
  return static_cast<int>(std::ranges::count_if(_quests, [&](const auto& quest) {
    return quest->DiaryQuestVo.RecordDay == recordDay && quest->CompleteCondition->Completed();
  }));
}

bool DiaryService::HasNonCompletedQuests() const {
  return !std::ranges::all_of(_quests,
                              [](const auto& quest) { return quest->CompleteCondition->Completed(); });
}

// Levels and rewards.

int DiaryService::GetCurrentLevel() const {
  int level = 1;
  for (const auto& row : _diary.GetAllLevelsByPoints())
    if (row.RequiredPoints <= GetCurrentPoints()) level = row.Level;
  return level;
}

std::vector<DiaryLevelRewardModel> DiaryService::GetLevelToRewardModels() const {
  std::vector<DiaryLevelRewardModel> models;
  for (const core::settings::DiaryLevelRewardVo& level : _diary.GetLevelRewards()) {
    const auto* collected = _persistence.GetPersistenceLevelRewardByLevel(level.DiaryLevel);
    models.push_back({&level, collected && collected->RegularRewardCollected,
                      collected && collected->FullRewardCollected});
  }
  return models;
}

std::optional<DiaryLevelRewardModel> DiaryService::GetFirstReadyToCollectLevelRewardModel() const {
  const std::vector<DiaryLevelRewardModel> models = GetLevelToRewardModels();
  if (models.empty())
    throw engine::ArgumentError("GetNextLevelRewardModel: RewardModels should contain at least 1 model");
  for (const DiaryLevelRewardModel& model : models)
    if (model.DiaryLevelRewardVo->DiaryLevel <= GetCurrentLevel() && !model.WasCollected()) return model;
  return {};
}

int DiaryService::GetAvailableRewardsToCollect(const std::vector<DiaryLevelRewardModel>& models) const {
  std::size_t count = 0;
  for (const DiaryLevelRewardModel& model : models) {
    if (model.DiaryLevelRewardVo->DiaryLevel > GetCurrentLevel()) continue;
    if (!model.RegularCollected) count += model.DiaryLevelRewardVo->RegularRewards.size();
    if (!model.FullCollected) count += model.DiaryLevelRewardVo->FullRewards.size();
  }
  return static_cast<int>(count);
}

void DiaryService::CollectReward(const DiaryLevelRewardModel& rewardModel,
                                 std::function<void(bool)> response) {
  _action.CreateEntity().AddCollectDiaryLevelReward(
      rewardModel, GetDiaryType(), [this, rewardModel, response = std::move(response)](bool isCollected) {
        if (isCollected) MarkCollected(rewardModel);
        if (response) response(isCollected);
      });
}

void DiaryService::MarkCollected(DiaryLevelRewardModel rewardModel) {
  rewardModel.RegularCollected = true;
  rewardModel.FullCollected = GetDiaryType() != ecs::EDiaryType::Regular;
  const int level = rewardModel.DiaryLevelRewardVo->DiaryLevel;
  _persistence.SaveCollectedLevelReward({level, rewardModel.RegularCollected, rewardModel.FullCollected});
  _action.CreateEntity().isSaveGame(true);
  _rewardCollected.Fire(rewardModel);
  _signals.Fire(signals::SignalDiaryRewardCollected{level, rewardModel.RegularCollected,
                                                    rewardModel.FullCollected, GetDiaryType()});
}

}  // namespace quests
