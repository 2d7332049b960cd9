/*
 * Plays whole days of DailyQuestService: finding apples, claiming rewards, adverts, restarts and
 * damaged storage. The fixture itself serves as advert and version service and sets date and clock
 * by hand. Starting again replaces the service but keeps the stored preferences, as a restart of
 * the game would. Rewards arrive as entities in the action context, where the tests collect them.
 */
#include "ecs/model/ActionContext.h"
#include "ecs/model/ContainerSignals.h"
#include "quests/daily/DailyQuestService.h"

#include "core/storage/InMemoryPlayerPrefsManager.h"
#include "ecs/model/action/ClaimReward.h"
#include "engine/describe/Members.h"
#include "quests/diary/Diary.h"

namespace quests {
namespace {

using core::settings::DiaryQuestVo;
using core::settings::EQuestConditionType;
using testing::ElementsAre;

DiaryQuestVo Apples(int count, int coins) {
  return {.Reward = {ecs::ERewardType::Coins, ecs::ObjectType::None, coins},
          .CompleteConditionType = EQuestConditionType::CollectItems,
          .CompleteConditionSettings = {.ExpectedObjectType = ecs::ObjectType::Apple,
                                        .ExpectedTotalAmount = count}};
}

// Four quests, of which each day brings three. The first of a day can be completed by an advert.
struct DailyQuestServiceTest : testing::Test, core::IRewardVideoService, core::IAppVersionService {
  DailyQuestServiceTest() {
    // A test listens to only some of these signals, or to none, yet the service must be able to
    // fire them all.
    DeclareDiarySignals(Signals);
    Signals.Declare<signals::SignalClaimQuest>(engine::compose::Listeners::Optional);
    Signals.Declare<signals::SignalCompleteQuest>(engine::compose::Listeners::Optional);
    Signals.Declare<signals::SignalQuestProgressUpdated>(engine::compose::Listeners::Optional);
  }

  // The game starts at that time.
  DailyQuestService& Start(const char* time) {
    Days.Today = Calendar::Date(time);
    // The old service still exists while the new one is constructed, but is gone before Initialize
    // runs. The fixture is passed twice, once for adverts and once for the version.
    Service = std::make_unique<DailyQuestService>(Holder, Prefs, *this, Days, Contexts.action(), Params,
                                                  *this, Signals, Scheduler);
    Service->Initialize();
    return *Service;
  }
  void WaitUntil(const char* time) {
    Days.Today = Calendar::Date(time);
    // Date and clock are separate: however far the date jumps, the scheduler sees only 1.1 seconds
    // pass.
    Clock.Advance(1.1);
    Scheduler.Update();
  }
  void Find(int apples) {
    Signals.Fire(signals::SignalAddItemInContainer{.ObjectType = ecs::ObjectType::Apple,
                                                   .AddedCount = apples,
                                                   .Source = ecs::ItemToContainerSource::Loot,
                                                   .IsInventory = true});
  }
  // -1 stands for no current quest, as 0 is a valid index.
  int Current() { return Service->GetCurrentQuest() ? Service->GetCurrentQuest()->DailyQuestVo.Index : -1; }
  std::vector<int> Rewards() {
    std::vector<int> coins;
    for (ecs::ActionEntity& request : Contexts.action().GetEntities()) {
      EXPECT_EQ(request.claimReward().Source, "DailyQuests");
      coins.push_back(request.claimReward().Reward.Amount);
    }
    // Emptied after reading, so each call returns only what was claimed since the last one.
    Contexts.action().DestroyAllEntities();
    return coins;
  }

  bool IsLoaded(const core::AdRequest&) override { return true; }
  void Preload(const core::AdRequest&) override {}
  // Only remembers the request. The test then decides how the advert ends by calling its Listener.
  void Show(const core::AdRequest& request) override { Advert = request; }
  engine::Version GetVersion() const override { return Version; }

  // Quests 0 to 3 ask for 2, 3, 4 and 5 apples and bring 10, 20, 30 and 40 coins; the numbers in
  // the tests follow from these.
  core::settings::SimpleDailyQuestsBase Quests{
      3, 1, {Apples(2, 10), Apples(3, 20), Apples(4, 30), Apples(5, 40)}};
  core::settings::DailyQuestsHolder Holder{Quests};
  core::InMemoryPlayerPrefsManager Prefs;
  DailyConditionParamsPersistence Params{Prefs};
  Calendar Days;
  engine::Clock Clock;
  engine::streams::Scheduler Scheduler{Clock};
  engine::compose::SignalBus Signals;
  ecs::Contexts Contexts;
  engine::Version Version{1, 0, 0};
  core::AdRequest Advert;
  // Last, so that it is destroyed before the fields it was built from.
  std::unique_ptr<DailyQuestService> Service;
};

TEST_F(DailyQuestServiceTest, QuestsFollowEachOtherAndGoOnTheNextDay) {
  Start("12/18/2019 10:00:00");
  // Quest 0 needs 2 of the 5; the other 3 would complete quest 1 if they were carried over.
  Find(5);
  EXPECT_EQ(Current(), 1) << "what is too much does not count for the next";
  std::string progress;
  const auto counted = Signals.On<signals::SignalQuestProgressUpdated>(
      [&](const auto& step) { progress += engine::describe::ToValue(step).ToText(); });
  Find(2);
  EXPECT_EQ(progress, "QuestIndex: 1, Progress: 2, TargetValue: 3");
  Start("12/18/2019 14:00:00");
  EXPECT_EQ(Service->GetCurrentQuest()->CompleteCondition->GetProgress(), (ecs::QuestProgress{2, 3}));
  const IQuestCondition& claimed = *Service->GetCurrentQuests()[0]->CompleteCondition;
  EXPECT_TRUE(claimed.Completed());
  // Capped at the target: 5 were found, 2 are shown.
  EXPECT_EQ(claimed.GetProgress(), (ecs::QuestProgress{2, 2}));
  Find(1);
  Find(4);
  EXPECT_EQ(Current(), -1);
  Find(9);
  EXPECT_THAT(Rewards(), ElementsAre(10, 20, 30));

  std::vector<double> left;
  const auto heard = Service->OnRefreshTimeSecUpdated().On([&](double seconds) { left.push_back(seconds); });
  // The day began on the 18th at 10:00:00, and the restart at 14:00 did not move that, so 3
  // seconds are left.
  WaitUntil("12/19/2019 09:59:57");
  EXPECT_THAT(left, ElementsAre(3));
  EXPECT_EQ(Current(), -1);
  WaitUntil("12/19/2019 10:00:00");
  // The first day had quests 0, 1 and 2, so the next begins with 3 and goes on with 0 and 1.
  EXPECT_EQ(Current(), 3);
  Find(5);
  EXPECT_EQ(Current(), 0) << "the first follows the last";
  // Two days later the start moves on by three only once: (3 + 3) % 4 = 2. Moving on twice would
  // give 1.
  Start("12/21/2019 10:00:00");
  EXPECT_EQ(Current(), 2);
}

TEST_F(DailyQuestServiceTest, AnAdvertCompletesTheFirstQuest) {
  Start("12/18/2019 10:00:00").CompleteVideoQuest(0);
  EXPECT_EQ(Advert.Place->Place, "VideoQuestComplete");
  Advert.Listener->OnAdForbidden();
  // An advert that failed does not use up the quest; it can be asked for again.
  Service->CompleteVideoQuest(0);
  Advert.Listener->OnAdFailToPlay(true);
  EXPECT_EQ(Current(), 0) << "left, or without a connection";

  std::vector<EDailyQuestCompleteType> how;
  const auto heard =
      Signals.On<signals::SignalCompleteQuest>([&](const auto& done) { how.push_back(done.CompleteType); });
  Service->CompleteVideoQuest(0);
  Advert.Listener->OnAdComplete();
  EXPECT_EQ(Current(), 1);
  EXPECT_THAT(how, ElementsAre(EDailyQuestCompleteType::VideoAd));
  EXPECT_THAT(Rewards(), ElementsAre(10));

  EXPECT_THROW(Service->CompleteVideoQuest(0), engine::Error) << "done";
  EXPECT_THROW(Service->CompleteVideoQuest(1), engine::Error) << "not that kind";
  // Today's quests are 0, 1 and 2, so index 3 exists but is not among them.
  EXPECT_THROW(Service->CompleteVideoQuest(3), engine::ArgumentError) << "not today";
}

TEST_F(DailyQuestServiceTest, AnAdvertDoublesARewardOnce) {
  Start("12/18/2019 10:00:00");
  EXPECT_THROW(Service->ClaimQuest(0, true), engine::Error) << "not completed";
  std::vector<int> coins;
  const auto claimed =
      Signals.On<signals::SignalClaimQuest>([&](const auto& claim) { coins.push_back(claim.Coins); });
  // Claims from within the completion itself, which is why the quest then stays current until its
  // advert ends.
  const auto asks = Service->OnQuestCompleted().On(
      [&](const DailyQuestModel& quest) { Service->ClaimQuest(quest.DailyQuestVo.Index, true); });

  Find(2);
  EXPECT_EQ(Current(), 0) << "waits for the advert";
  Advert.Listener->OnAdComplete();
  // Claiming again is accepted but brings nothing: the rewards below hold just one entry for this
  // quest.
  Service->ClaimQuest(0, true);
  Find(3);
  Advert.Listener->OnAdClose();
  // The first is 10 doubled. The second is the plain 20, because its advert was closed early.
  EXPECT_THAT(Rewards(), ElementsAre(20, 20));
  EXPECT_THAT(coins, ElementsAre(20, 20));
  EXPECT_EQ(Prefs.GetValue<std::string>(DailyQuestsProgressKey),
            R"({"FirstQuestIndex":0,"ClaimInfo":[{"QuestIndex":0,"X2":true},{"QuestIndex":1,"X2":false}],)"
            R"("UpdateQuestsUtcTime":"12/18/2019 10:00:00"})");

  Find(4);
  // The advert for quest 2 never got an answer. The new service pays the plain 30 when it starts.
  Start("12/18/2019 11:00:00");
  EXPECT_EQ(Current(), -1) << "completed, but the game ended during the advert";
  EXPECT_THAT(Rewards(), ElementsAre(30));
}

TEST_F(DailyQuestServiceTest, BeginsSoundlyWhateverIsStored) {
  const struct {
    const char* Progress;
    const char* Count;
    int Current;
    int Value;
  } cases[] = {
      {R"({"FirstQuestIndex":2,"ClaimInfo":[],"UpdateQuestsUtcTime":"12/18/2019 10:00:00"})", "1", 2, 1},
      {R"({"FirstQuestIndex":2,"ClaimInfo":[],"UpdateQuestsUtcTime":"12/18/2029 10:00:00"})", "1", 2, 1},
      {R"({"FirstQuestIndex":2,"ClaimInfo":[],"UpdateQuestsUtcTime":"noon"})", "1", 1, 0},
      {R"({"FirstQuestIndex":2,"ClaimInfo":[],"UpdateQuestsUtcTime":""})", "1", 2, 1},
      {R"({"FirstQuestIndex":2147483647,"ClaimInfo":[],"UpdateQuestsUtcTime":"12/18/2019 10:00:00"})", "-5",
       0, 0},
      {R"({"FirstQuestIndex":)", "many", 0, 0},
      {"", "", 0, 0},
  };
  // A day begun at 10:00, or dated in the future, keeps quest 2 and its count of 1. An unreadable
  // time begins a new day: (2 + 3) % 4 = 1, with nothing counted. The index 2147483647 falls back
  // to 0 and is not wrapped, as that would give 3; a count of -5 becomes 0.
  for (const auto& stored : cases) {
    SCOPED_TRACE(stored.Progress);
    Prefs.DeleteAll();
    // Without the current version in storage, the service could take this for an update and begin
    // a new day, as the end of the test shows.
    SaveDailyQuestsAppVersion(*this, Prefs);
    Prefs.SetValue(DailyQuestsProgressKey, std::string(stored.Progress));
    Prefs.SetValue(QuestConditionParamsKey, std::string(stored.Count));
    Start("12/18/2019 12:00:00");
    EXPECT_EQ(Current(), stored.Current);
    EXPECT_EQ(Service->GetCurrentQuest()->CompleteCondition->GetProgress().CurrentValue, stored.Value);
    WaitUntil("12/19/2019 12:00:00");
    EXPECT_EQ(Current(), (stored.Current + 3) % 4) << "the next day comes";
  }
  Version.Minor = 1;
  // Only a second after the last day began, so the version alone is the reason: from 3 on to (3 +
  // 3) % 4 = 2.
  Start("12/19/2019 12:00:01");
  EXPECT_EQ(Current(), 2) << "a new version begins a new day";
  Service->Clear();
  EXPECT_EQ(Current(), -1);
  EXPECT_FALSE(Prefs.HasKey(DailyQuestsProgressKey));
}

}  // namespace
}  // namespace quests
