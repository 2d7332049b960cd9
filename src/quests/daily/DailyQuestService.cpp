/*
 * Runs the daily quests: loads the stored progress, picks the quests of the day, and lets the
 * player do them one after the other. Only the current quest has a live condition; its completion
 * leads to a claim, which pays the reward, stores the claim and sets up the next quest. The number
 * of stored claims decides which quest is current. A timer reports the time left and configures
 * everything anew when the period is over. Adverts can complete a quest or double its reward,
 * through one pending callback.
 */
#include "quests/daily/DailyQuestService.h"

#include <algorithm>

#include "core/settings/FindFirst.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/action/ClaimReward.h"
#include "engine/base/Errors.h"
#include "engine/base/Format.h"
#include "quests/diary/QuestCondition.h"

namespace quests {

using core::settings::DiaryQuestVo;
using core::settings::IDailyQuestsBase;
using engine::DateTime;
using engine::TimeSpan;

namespace {

constexpr TimeSpan RefreshPeriod = TimeSpan::FromHours(DailyQuestService::RefreshTimerHours);

[[noreturn]] void Refuse(std::string_view why, const DailyQuestModel& quest) {
  throw engine::Error(engine::Format("{0}, Index: {1}, type:{2}", why, quest.DailyQuestVo.Index, quest.Type));
}

}  // namespace

// May be called again at any time, as the timer does, because Stop first drops what the last call
// set up. Progress must be loaded before the models are made, since the first index and the claims
// come from it.
void DailyQuestService::Configure() {
  Stop();
  LoadProgress();
  CreateModels();
  ConfigureCurrentQuest();
  _timer = _scheduler.EveryRealTime(1, [this] { TellTimeTillRefresh(); });
  TellTimeTillRefresh();
  _configured.Fire();

  // The game may have ended after the last step and before the quest was claimed.
  if (const Model quest = Current()) {
    const ecs::QuestProgress progress = quest->CompleteCondition->GetProgress();
    // Without the first test, 0 of 0 would count as done. The subscription already exists here, so
    // Complete leads to HandleCompleted and the claim.
    if (progress.TotalValue > 0 && progress.CurrentValue >= progress.TotalValue)
      quest->CompleteCondition->Complete(EDailyQuestCompleteType::Progress);
  }
}

// Leaves no quests and no timer behind; the next Configure begins with the first quest again.
void DailyQuestService::Clear() {
  Stop();
  ClearAllDailyQuestsData(_prefs);
  _progress = {};
}

// Dropping the callback makes the result of an advert that is still showing come to nothing.
void DailyQuestService::Stop() {
  _timer.End();
  _currentProgress.End();
  _currentCompleted.End();
  _afterAd = nullptr;
  _quests.clear();
}

// Days.

void DailyQuestService::LoadProgress() {
  const DateTime now = _dates.UtcNow();
  const std::optional<DailyQuestsProgress> stored = GetDailyQuestsProgress(_prefs);
  _progress = stored.value_or(DailyQuestsProgress());
  // A progress without a time, as a lesson stores it, begins its day now.
  const bool hasBegun = !_progress.UpdateQuestsUtcTime.empty();
  const DateTime began = hasBegun ? DateTime::Parse(_progress.UpdateQuestsUtcTime).value_or(DateTime()) : now;
  if (!stored || IsVersionUpdated(_appVersion, _prefs) || now - began >= RefreshPeriod) {
    // The new index is worked out from the old progress before it is replaced, and the claims
    // start empty. With 10 quests, 3 a day and a first index of 8, the last day had 8, 9 and 0, so
    // this one begins at (8 + 3) % 10 = 1.
    _progress = {.FirstQuestIndex = stored ? QuestIndexAt(QuestsPerDay()) : 0};
    DeleteQuestConditionParams(_prefs);
    SaveDailyQuestsAppVersion(_appVersion, _prefs);
  } else if (hasBegun && began <= now) {
    return;
  }
  _progress.UpdateQuestsUtcTime = now.ToText();  // also when the clock has been set back
  SaveDailyQuestsProgress(_progress, _prefs);
}

// Capped by the number of quests, so no quest comes twice in a day: a setting of 5 with 3 quests
// gives 3.
int DailyQuestService::QuestsPerDay() const {
  const IDailyQuestsBase& settings = _settings.Value();
  return std::clamp(settings.TotalQuestsPerDay(), 0, static_cast<int>(settings.Quests().size()));
}

// The quests follow each other in a circle.
int DailyQuestService::QuestIndexAt(int place) const {
  const int all = static_cast<int>(_settings.Value().Quests().size());
  // Keeps the remainder below from dividing by zero. A stored first index outside the list, as
  // after the list got shorter, counts as 0.
  if (all == 0) return 0;
  const int first = _progress.FirstQuestIndex;
  return ((first >= 0 && first < all ? first : 0) + place) % all;
}

void DailyQuestService::CreateModels() {
  const IDailyQuestsBase& settings = _settings.Value();
  for (int place = 0; place < QuestsPerDay(); ++place) {
    const int index = QuestIndexAt(place);
    auto quest = std::make_shared<DailyQuestModel>();
    quest->DailyQuestVo = settings.Quests()[static_cast<std::size_t>(index)];
    // The position in the list serves as the quest's id in claims, signals and Find.
    quest->DailyQuestVo.Index = index;
    if (place < settings.TotalQuestsPerDayForVideoAd()) quest->Type = EDailyQuestType::VideoAd;
    // Claimed quests get their condition here and the current one in ConfigureCurrentQuest. Those
    // still to come have none, so check for the current quest before using it.
    if (const auto* claim =
            core::settings::FindFirst(_progress.ClaimInfo, &ClaimQuestInfo::QuestIndex, index)) {
      quest->ClaimType = claim->X2 ? EDailyQuestClaimType::X2 : EDailyQuestClaimType::Simple;
      quest->CompleteCondition =
          std::make_unique<QuestCondition>(quest->DailyQuestVo, true, _params, _signals);
    }
    _quests.push_back(std::move(quest));
  }
}

// Needs the time that LoadProgress has set. A day begun at 10:00 has 1800 seconds left at 9:30 the
// next morning; at zero Configure starts a new day and reports the time itself.
void DailyQuestService::TellTimeTillRefresh() {
  const DateTime began = DateTime::Parse(_progress.UpdateQuestsUtcTime).value();
  const TimeSpan left = began + RefreshPeriod - _dates.UtcNow();
  if (left <= TimeSpan()) return Configure();
  _refreshTime.Fire(left.TotalSeconds());
}

// Quests.

DailyQuestService::Model DailyQuestService::Current() const {
  // Quests are claimed strictly in order, so two claims make the third quest current. Null once
  // the day's quests are claimed.
  const std::size_t claimed = _progress.ClaimInfo.size();
  return claimed < _quests.size() ? _quests[claimed] : nullptr;
}

DailyQuestService::Model DailyQuestService::Find(int questIndex, std::string_view error) const {
  for (const Model& quest : _quests)
    if (quest->DailyQuestVo.Index == questIndex) return quest;
  throw engine::ArgumentError(std::string(error));
}

void DailyQuestService::ConfigureCurrentQuest() {
  const Model quest = Current();
  if (!quest) return;
  quest->CompleteCondition = std::make_unique<QuestCondition>(quest->DailyQuestVo, false, _params, _signals);
  _currentProgress = quest->CompleteCondition->UpdateQuestProgress().On(
      [this, index = quest->DailyQuestVo.Index](const ecs::QuestProgress& progress) {
        _signals.Fire(signals::SignalQuestProgressUpdated{index, progress.CurrentValue, progress.TotalValue});
      });
  _currentCompleted = quest->CompleteCondition->OnComplete().On(
      [this, quest](EDailyQuestCompleteType how) { HandleCompleted(quest, how); });
}

void DailyQuestService::HandleCompleted(const Model& completed, EDailyQuestCompleteType how) {
  // The argument refers to the pointer held by the subscription's callback, which is ended next.
  const Model quest = completed;  // listeners may begin other quests
  _currentCompleted.End();
  _afterAd = nullptr;  // one that would have completed it is no longer needed
  _signals.Fire(signals::SignalCompleteQuest{quest->DailyQuestVo.Index, quest->Type,
                                             quest->DailyQuestVo.CompleteConditionType, how});
  _questCompleted.Fire(*quest);
  // A listener that has already claimed the quest does no harm, because Claim ignores a quest that
  // is no longer current.
  if (!_afterAd) Claim(quest, false);  // else a listener has asked for the double reward
}

void DailyQuestService::CompleteVideoQuest(int questIndex) {
  const Model quest = Find(questIndex, "IsQuestCompleted: cannot find completed");
  if (quest->Type != EDailyQuestType::VideoAd)
    Refuse("VideoQuestClaim: quest should have ClaimType: VideoAd ", *quest);
  // Being current is tested first, because a later quest has no condition to ask.
  if (quest != Current() || quest->CompleteCondition->Completed())
    Refuse("ClaimQuest: quest should be in progress", *quest);
  Watch("VideoQuestComplete", [quest](bool isWatched) {
    if (isWatched) quest->CompleteCondition->Complete(EDailyQuestCompleteType::VideoAd);
  });
}

// Claiming twice is ignored, claiming too early throws. If the advert for the double reward is not
// watched, the player still gets the single one.
void DailyQuestService::ClaimQuest(int questIndex, bool x2) {
  const Model quest = Find(questIndex, "GetClaimType: cannot find claim type");
  if (quest->ClaimType != EDailyQuestClaimType::None) return;
  if (quest != Current() || !quest->CompleteCondition->Completed())
    Refuse("ClaimQuest: quest should be completed", *quest);
  if (x2)
    Watch("ClaimX2", [this, quest](bool isWatched) { Claim(quest, isWatched); });
  else
    Claim(quest, false);
}

void DailyQuestService::Claim(const Model& quest, bool x2) {
  if (quest != Current()) return;
  const DiaryQuestVo& about = quest->DailyQuestVo;
  quest->ClaimType = x2 ? EDailyQuestClaimType::X2 : EDailyQuestClaimType::Simple;
  ecs::RewardVo reward = about.Reward;
  // Works on a copy, so the quest keeps its single reward: 50 becomes 100 in the payment only.
  if (x2) reward.Amount *= 2;
  _action.CreateEntity().AddClaimReward(reward, "DailyQuests");
  // The count is stored once for whichever quest is current, so it must go before the next
  // condition is made.
  DeleteQuestConditionParams(_prefs);
  // From here on Current gives the next quest.
  _progress.ClaimInfo.push_back({about.Index, x2});
  SaveDailyQuestsProgress(_progress, _prefs);

  const signals::SignalClaimQuest claim{
      about.Index, quest->Type, about.CompleteConditionType, quest->ClaimType,
      about.Reward.RewardType == ecs::ERewardType::Coins ? reward.Amount : 0};
  ConfigureCurrentQuest();
  const Model next = Current();
  if (!next) _allQuestsDone.Fire();
  _signals.Fire(claim);
  // A listener of the claim signal may have moved on or reconfigured, and then this quest is no
  // longer the one to announce.
  if (next && next == Current()) _questClaimed.Fire(*next);
}

// Adverts. One that could not be shown counts as watched, unless the player has no connection.

void DailyQuestService::Watch(const std::string& place, std::function<void(bool isWatched)> then) {
  // Set before the advert is shown, so that a result reported during Show finds it. A new request
  // replaces one that still waits.
  _afterAd = std::move(then);
  _rewardVideo.Show(core::AdRequest::Create(place, this));
}

void DailyQuestService::EndAd(bool isWatched) {
  // Emptied before the call: a close reported after completion does nothing, and the callback may
  // ask for another advert.
  if (const auto then = std::exchange(_afterAd, nullptr)) then(isWatched);
}

}  // namespace quests
