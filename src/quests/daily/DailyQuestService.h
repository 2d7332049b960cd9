/*
 * Declares the service behind the daily quests, which is also the listener for its own adverts.
 * Initialize and Configure build the day's list, the subjects tell listeners about completion,
 * claims and the time left, and the three advert callbacks all end in EndAd. Progress, list and
 * pending callback are shared by nearly all steps, so a change to one of them has to fit the
 * others.
 */
#pragma once

#include "core/ads/IAdsService.h"
#include "core/services/IDateTimeService.h"
#include "core/settings/DailyQuestsHolder.h"
#include "engine/base/DateTime.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "quests/daily/DailyConditionParamsPersistence.h"
#include "quests/daily/IDailyQuestService.h"

namespace ecs {
class ActionContext;
}

namespace quests {

class DailyQuestService : public IDailyQuestService,
                          public core::IStateListener,
                          public engine::compose::IInitializable,
                          public engine::compose::IDisposable {
 public:
  // Length of a day in hours, counted from the stored start time and not from midnight.
  static constexpr int RefreshTimerHours = 24;

  DailyQuestService(const core::settings::DailyQuestsHolder& quests, core::IPlayerPrefsManager& prefs,
                    core::IRewardVideoService& rewardVideo, const core::IDateTimeService& dates,
                    ecs::ActionContext& action, DailyConditionParamsPersistence& params,
                    const core::IAppVersionService& appVersion, engine::compose::SignalBus& signals,
                    engine::streams::Scheduler& scheduler)
      : _settings(quests),
        _prefs(prefs),
        _rewardVideo(rewardVideo),
        _dates(dates),
        _action(action),
        _params(params),
        _appVersion(appVersion),
        _signals(signals),
        _scheduler(scheduler) {}

  void Initialize() override { Configure(); }
  // Ends the timer and subscriptions but keeps the stored progress, unlike Clear.
  void Dispose() override { Stop(); }

  const engine::streams::Subject<>& OnConfigured() const override { return _configured; }
  const engine::streams::Subject<DailyQuestModel>& OnQuestCompleted() const override {
    return _questCompleted;
  }
  const engine::streams::Subject<DailyQuestModel>& OnQuestClaimed() const override { return _questClaimed; }
  const engine::streams::Subject<>& OnAllQuestsDone() const override { return _allQuestsDone; }
  const engine::streams::Subject<double>& OnRefreshTimeSecUpdated() const override { return _refreshTime; }

  void Configure() override;
  // Configure and Clear empty this list, so do not hold on to the reference's elements across
  // them.
  const std::vector<std::shared_ptr<DailyQuestModel>>& GetCurrentQuests() const override { return _quests; }
  // Null when the day's quests are claimed or none are configured. The service keeps ownership.
  const DailyQuestModel* GetCurrentQuest() const override { return Current().get(); }
  void CompleteVideoQuest(int questIndex) override;
  void ClaimQuest(int questIndex, bool x2) override;
  void Clear() override;

  void OnAdComplete() override { EndAd(true); }
  void OnAdFail(bool networkOrHttpError) override { EndAd(!networkOrHttpError); }
  // Matters only if no other result came first, since EndAd uses the callback up.
  void OnAdClose() override { EndAd(false); }

 private:
  using Model = std::shared_ptr<DailyQuestModel>;

  void Stop();
  void LoadProgress();
  int QuestsPerDay() const;
  int QuestIndexAt(int place) const;  // of this day; the next day begins after the last
  void CreateModels();
  void TellTimeTillRefresh();

  Model Current() const;
  Model Find(int questIndex, std::string_view error) const;
  void ConfigureCurrentQuest();
  void HandleCompleted(const Model& completed, EDailyQuestCompleteType how);
  void Claim(const Model& quest, bool x2);

  void Watch(const std::string& place, std::function<void(bool isWatched)> then);
  void EndAd(bool isWatched);

  const core::settings::DailyQuestsHolder& _settings;
  core::IPlayerPrefsManager& _prefs;
  core::IRewardVideoService& _rewardVideo;
  const core::IDateTimeService& _dates;
  ecs::ActionContext& _action;
  DailyConditionParamsPersistence& _params;
  const core::IAppVersionService& _appVersion;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;

  // Its claims must stay in the order of _quests, because their number is the index of the current
  // quest.
  DailyQuestsProgress _progress;
  // Shared pointers, so that callbacks can keep a quest alive after the list is cleared.
  std::vector<Model> _quests;
  // Empty while no advert is awaited. HandleCompleted also reads it to learn whether a listener
  // has asked for the double reward.
  std::function<void(bool isWatched)> _afterAd;
  engine::streams::Subject<> _configured;
  engine::streams::Subject<DailyQuestModel> _questCompleted;
  engine::streams::Subject<DailyQuestModel> _questClaimed;
  engine::streams::Subject<> _allQuestsDone;
  engine::streams::Subject<double> _refreshTime;
  engine::Subscription _currentProgress;
  // Ended as soon as the quest completes, so that one completion is handled once.
  engine::Subscription _currentCompleted;
  engine::Subscription _timer;
};

}  // namespace quests
