/*
 * Checks the daily quest panel against progress that is put into the player's preferences before
 * the game loads. A test stores which quests of the day are already taken, loads, compares the
 * panel with the expected parameters, completes the quest by an advert or by play, and then looks
 * at the coins and the next quest. The clock and the quest base are mocks, so the day and the
 * number of quests are under the test's control. Besides the tests written out one by one, a table
 * of quest types and stored states is turned into tests while the program starts.
 */
#include "core/settings/DailyQuestsBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/signal/SignalEnterLocation.h"
#include "ecs/model/signal/SignalOpenDropContainer.h"
#include "ecs/model/signal/SignalPlaceObject.h"
#include "engine/compose/SignalBus.h"
#include "framework/GameplayUtils.h"
#include "framework/MockServices.h"
#include "game/items/ActionExtensions.h"
#include "game/items/IObjectFactory.h"
#include "quests/DailyQuestSignals.h"
#include "quests/daily/DailyQuestUtils.h"
#include "ui/hud/indicators/CoinsView.h"
#include "ui/quests/DailyQuestView.h"

namespace scenarios {

using quests::ClaimQuestInfo;
using quests::DailyQuestsProgress;
using ui::quests::DailyQuestView;

// The quests of the day, on December 18, 2019. Each brings coins.
struct ADailyQuestsPlayableTest : GameplayUtils {
  // Both are stored dates, judged against the mock clock at 14:00 on the 18th. Progress from Today
  // is 4 hours old and is kept, while progress from Yesterday is 28 hours old and gives way to a
  // new day.
  static constexpr const char* Today = "12/18/2019 10:00:00";
  static constexpr const char* Yesterday = "12/17/2019 10:00:00";

  // What the panel shows.
  struct Parameters {
    int QuestIndex = -1;  // none is left today
    int Progress = 0;
    int Total = 0;
    bool CompletedAvailable = false;  // the button that completes the quest for an advert
  };

  void SubstituteResources() override {
    SubstituteStores();
    SubstituteWorld({});
    MakeTutorialCompleted();
    Substitutes.AddSubstitute<core::settings::IAdEmulatorSettings>(_adverts);
    Substitutes.AddSubstitute<core::settings::IOasisBase>(_oases);
    Substitutes.AddSubstitute<core::settings::IDailyQuestsBase>(DailyQuestsBase);
    Substitutes.AddSubstitute<core::IDateTimeService>(DateTimeService);
    DateTimeService.SetUtcNow("12/18/2019 14:00:00");
    quests::SaveDailyQuestsAppVersion(Mock::AppVersionService(), PlayerPrefs);
    // The flag belongs to the type and nothing here sets it back, so it outlasts the test.
    ui::hud::CoinsView::Instant = true;
  }
  // Call this before Load, and after any new quest base has been read, since reading one replaces
  // both totals. With 5 and 3, the advert button is expected while fewer than three quests of the
  // day are taken.
  void SetTotals(int questsPerDay, int forVideoAd) {
    DailyQuestsBase.Data.TotalQuestsPerDay = questsPerDay;
    DailyQuestsBase.Data.TotalQuestsPerDayForVideoAd = forVideoAd;
  }
  // Progress has to be stored before Load to be picked up. Tests that load a second time do not
  // call this again, so they see what the game itself has saved.
  void Store(const DailyQuestsProgress& progress) { SaveDailyQuestsProgress(progress, PlayerPrefs); }

  DailyQuestView& Panel() { return Find<DailyQuestView>(); }
  // Both texts must show the same fraction, for example "0/10" for a progress of 0 and a total of
  // 10. The two claim buttons must stay hidden, because the reward is paid without a press.
  void AssertQuestInProgress(const Parameters& expected) {
    const DailyQuestView& panel = Panel();
    const std::string progress = std::to_string(expected.Progress) + "/" + std::to_string(expected.Total);
    ASSERT_EQ(panel.QuestIndex, expected.QuestIndex);
    ASSERT_TRUE(panel.SliderProgress->Owner().IsActive());
    ASSERT_EQ(panel.TextProgress->Text(), progress);
    ASSERT_EQ(panel.SmallTextProgress->Text(), progress);
    ASSERT_EQ(panel.Complete->Owner().IsActive(), expected.CompletedAvailable);
    ASSERT_FALSE(panel.Claim->Owner().IsActive());
    ASSERT_FALSE(panel.ClaimX2->Owner().IsActive());
  }
  void AssertAllQuestsAreDone() {
    const DailyQuestView& panel = Panel();
    ASSERT_FALSE(panel.SliderProgress->Owner().IsActive());
    ASSERT_FALSE(panel.SmallTextProgress->Owner().IsActive());
    // The list holds pointers so that the buttons are looked at in place and not copied.
    for (const auto* button : {&panel.Complete, &panel.Claim, &panel.ClaimX2})
      ASSERT_FALSE((*button)->Owner().IsActive());
  }

  void VideoQuest_Completed_Via_VideoAd(const Parameters& before) {
    Complete_Via_Progress(before, [this] {
      Press("[DailyQuest] Button - Complete");
      Wait(2);
    });
  }
  // The player gets the coins by himself, and is congratulated on them.
  void Complete_Via_Progress(const Parameters& before, const std::function<void()>& complete) {
    AssertQuestInProgress(before);
    // The index is used without a check, so the expected parameters must name a real quest. The
    // default of -1 would turn into a huge position here.
    const int reward = DailyQuestsBase.Data.Quests[static_cast<std::size_t>(before.QuestIndex)].Reward.Amount;
    const int initialCoins = GetCoinsBalance();
    // Zero means that no signal was heard, which fails the comparison below for a quest that
    // brings coins.
    int congratulation = 0;
    // The handler is in place before the quest is completed, so an early signal is not missed. It
    // writes to a local variable by reference and must not be called once this method has
    // returned.
    const auto heard =
        Game->Project().Get<engine::compose::SignalBus>().On<signals::SignalShowQuestsCongratulation>(
            [&](const auto& quest) { congratulation = quest.Quantity; });
    complete();
    // The congratulation is due within the first second and the coins within the next, so the two
    // checks keep this order.
    Wait(1);
    ASSERT_EQ(congratulation, reward);
    Wait(1);
    ASSERT_EQ(GetCoinsBalance(), initialCoins + reward);
    // Callers read the panel as soon as this method returns, so the next quest needs time to
    // appear.
    Wait(2);
  }
  // Each signal carries its own uid, starting at 0: a count of 3 enters 0, 1 and 2. A second call
  // starts at 0 again, so only the name tells its places from those of the first call.
  void EnterLocations(int count, const std::string& name = "Oasis_Test") {
    for (int uid = 0; uid < count; ++uid) {
      Get<ecs::SignalContext>().CreateEntity().AddSignalEnterLocation(ecs::Uid(uid), name,
                                                                      "Test Description");
      Wait(1);
    }
  }

  // The game and the tests share this data: Complete_Via_Progress takes the expected reward from
  // it. Changes belong before Load.
  Mock::DailyQuestsBase DailyQuestsBase = Read<Mock::DailyQuestsBase>("DailyQuests/DailyQuestsBaseTest");
  Mock::DateTimeService DateTimeService;

 private:
  Mock::AdEmulatorSettings _adverts;
  Mock::OasisBase _oases;
};

struct DailyQuestsGeneralPlayableTest : ADailyQuestsPlayableTest {};

// Nothing is stored here, so the day starts at quest 0. SetTotals is not called either, and with
// the totals of the file no advert button is expected.
TEST_F(DailyQuestsGeneralPlayableTest, DailyQuests_GenerateNewQuests) {
  Load();
  Wait(2);
  AssertQuestInProgress({0, 0, 10, false});
  ASSERT_FALSE(Panel().RefreshTimer->Text().empty());
}

// At Load the stored day has 3 seconds left of its 24 hours. The panel must still show quest 4
// right after the clock has moved, and the wait of 4 seconds outlasts the rest. The old day began
// at quest 0, and the new one goes on at quest 5.
TEST_F(DailyQuestsGeneralPlayableTest, DailyQuests_RefreshTimer) {
  DateTimeService.SetUtcNow("12/18/2019 13:59:57");
  Store({0, {{0, true}, {1, true}, {2, true}, {3, false}}, "12/17/2019 14:00:00"});
  Load();
  DateTimeService.SetUtcNow("12/18/2019 14:00:00");
  AssertQuestInProgress({4, 0, 8, false});
  Wait(4);
  AssertQuestInProgress({5, 0, 2, false});
}

TEST_F(DailyQuestsGeneralPlayableTest, DailyQuests_AllQuests_Done) {
  Store({3, {{3, true}, {4, true}, {5, false}, {0, false}, {1, false}}, Today});
  Load();
  AssertAllQuestsAreDone();
}

// Four of five quests are taken, so quest 5 is the last of the day. The reload before it is played
// must not change it, and the reload afterwards must not bring it back.
TEST_F(DailyQuestsGeneralPlayableTest, ReloadGame_Complete_Via_Progress_LastQuest) {
  SetTotals(5, 3);
  Store({1, {{1, true}, {2, true}, {3, true}, {4, false}}, Today});
  Load();
  Wait(2);
  AssertQuestInProgress({5, 0, 2, false});
  Load();
  Wait(2);
  Complete_Via_Progress({5, 0, 2, false}, [this] { EnterLocations(2); });
  Load();
  Wait(2);
  AssertAllQuestsAreDone();
}

TEST_F(DailyQuestsGeneralPlayableTest, ReloadGame_Complete_Via_VideoAd) {
  SetTotals(5, 3);
  Store({0, {}, Today});
  Load();
  Wait(2);
  AssertQuestInProgress({0, 0, 10, true});
  Load();
  Wait(2);
  VideoQuest_Completed_Via_VideoAd({0, 0, 10, true});
  Load();
  Wait(2);
  AssertQuestInProgress({1, 0, 3, true});
}

// With two quests a day and one of them for an advert, the second must show no advert button. The
// panel is folded by hand first, and finishing the last quest has to unfold it.
TEST_F(DailyQuestsGeneralPlayableTest, ClaimTwoDailyQuests) {
  SetTotals(2, 1);
  Store({0, {}, Today});
  Load();
  Wait(2);
  VideoQuest_Completed_Via_VideoAd({0, 0, 10, true});
  Press(Panel().ShowHideButton->Owner());
  Wait(1.5f);
  ASSERT_TRUE(Panel().Collapsed);
  Complete_Via_Progress({1, 0, 3, false}, [this] { EnterLocations(3); });
  ASSERT_FALSE(Panel().Collapsed);
  AssertAllQuestsAreDone();
}

// Each kind of quest is completed in turn as the first of the day, the third, the fourth and the last. The
// first three can be completed for an advert.
struct QuestTypePlayableTest : ADailyQuestsPlayableTest {
  // Stored goes into the preferences before Load, Before is what the panel shows then, and After
  // is what it shows once the quest is done. An After left empty keeps the index -1, which stands
  // for a finished day.
  struct Case {
    DailyQuestsProgress Stored;
    Parameters Before;
    Parameters After;
  };
  struct QuestType {
    const char* Suite;
    const char* Prefix;
    // A member function pointer lets one test body play every kind of quest. It receives the total
    // of the quest, which is how often the action has to count.
    void (QuestTypePlayableTest::*Complete)(int total);
    std::vector<Case> Cases;
    std::string DailyQuestsBasePath = "DailyQuests/DailyQuestsBaseTest";
  };

  QuestTypePlayableTest(const QuestType& type, std::size_t index) : _type(type), _index(index) {}

  void TestBody() override {
    const Case& quest = _type.Cases[_index];
    // The base is read before SetTotals, because the assignment would otherwise wipe out the
    // totals.
    DailyQuestsBase = Read<Mock::DailyQuestsBase>(_type.DailyQuestsBasePath);
    SetTotals(5, 3);
    Store(quest.Stored);
    Load();
    Wait(2);
    // Only the first case of each type uses the advert, so the Complete method of the type runs
    // for the other three.
    if (_index == 0)
      VideoQuest_Completed_Via_VideoAd(quest.Before);
    else
      Complete_Via_Progress(quest.Before, [&] { (this->*_type.Complete)(quest.Before.Total); });
    quest.After.QuestIndex < 0 ? AssertAllQuestsAreDone() : AssertQuestInProgress(quest.After);
  }

  // The items come in two parts, and the second is what the first leaves over, so an odd total is
  // still met: 8 gives 4 and 4, 7 would give 3 and 4.
  void CollectItems(int total) {
    for (const int apples : {total / 2, total - total / 2}) {
      game::items::CreateAddItemInContainer(Get<ecs::ActionContext>(),
                                            {.ObjectType = ObjectType::Apple,
                                             .Count = apples,
                                             .ContainerUid = GameWorld().inventoryEntity()->uid().Value,
                                             .Source = ecs::ItemToContainerSource::Loot});
      Wait(1);
    }
  }
  // Each axe lacks resources, so every round goes through the view that adds them for an advert.
  // The craft window stays open between rounds and is closed once at the end.
  void CraftObject(int total) {
    OpenCraft();
    Wait(1);
    for (int i = 0; i < total; ++i) {
      PressOnReceipt(ObjectType::Axe);
      Press("[CraftStartView] - ButtonStart");
      Wait(1);
      Press("[FrictionlessCraftView] Button - AddResourcesForAd");
      Wait(3);
    }
    Close();
  }
  void DiscoverLocations(int total) { EnterLocations(total); }
  // As many wrong places as the quest needs are entered first, and they must not count. The
  // expected text is fixed, so this works only for a total of 2, which the cases played by
  // progress all have.
  void FindSpecificLocation(int total) {
    EnterLocations(total, "Other_Location");
    ASSERT_EQ(Panel().TextProgress->Text(), "0/2");
    EnterLocations(total);
  }
  // Each crate is closed again before the next is made, so that its window does not stay in the
  // way of the following round.
  void OpenDropContainer(int total) {
    for (int i = 0; i < total; ++i) {
      ecs::GameEntity& crate = Get<game::items::IObjectFactory>().Create(ObjectType::DropContainer);
      Game->RunFrame();
      Get<ecs::SignalContext>().CreateEntity().AddSignalOpenDropContainer(crate.uid().Value);
      Wait(0.5f);
      Close();
      Wait(1);
    }
  }
  // The signal is raised directly, without the building controls, so no materials or free ground
  // are prepared.
  void PlaceObject(int total) {
    for (int i = 0; i < total; ++i) {
      Get<ecs::SignalContext>().CreateEntity().AddSignalPlaceObject(ObjectType::Bonfire,
                                                                    ecs::ConstructionPlace{});
      Wait(1);
    }
  }

 private:
  const QuestType _type;
  const std::size_t _index;
};

// In each row the stored part gives the quest the day began with, the quests taken so far and the
// date. The number of quests taken sets the place in the day: none, two, three and four make the
// next one the first, third, fourth and last of five.
std::vector<QuestTypePlayableTest::QuestType> QuestTypes() {
  using Test = QuestTypePlayableTest;
  using Cases = std::vector<Test::Case>;
  constexpr auto Today = Test::Today;
  // The first row is a day old, so its start at quest 2 is dropped and quest 0 is shown. In the
  // second row two quests are taken, so quest 4 still has the advert button, and quest 5 after it
  // has none.
  const Cases apples = {{{2, {}, Test::Yesterday}, {0, 0, 10, true}, {1, 0, 3, true}},
                        {{2, {{2, true}, {3, false}}, Today}, {4, 0, 8, true}, {5, 0, 2, false}},
                        {{4, {{4, true}, {5, true}, {6, false}}, Today}, {0, 0, 10, false}, {1, 0, 3, false}},
                        {{0, {{0, true}, {1, true}, {2, true}, {3, false}}, Today}, {4, 0, 8, false}, {}}};
  const Cases places = {{{1, {}, Today}, {1, 0, 3, true}, {2, 0, 2, true}},
                        {{3, {{3, true}, {4, false}}, Today}, {5, 0, 2, true}, {6, 0, 2, false}},
                        {{2, {{2, true}, {3, true}, {4, false}}, Today}, {5, 0, 2, false}, {6, 0, 2, false}},
                        {{1, {{1, true}, {2, true}, {3, true}, {4, false}}, Today}, {5, 0, 2, false}, {}}};
  // The last row shows the order wrapping round: after quest 6 come 0, 1 and 2, and then 3 is the
  // last of the day.
  const Cases crates = {{{2, {}, Today}, {2, 0, 2, true}, {3, 0, 3, true}},
                        {{1, {{1, true}, {2, false}}, Today}, {3, 0, 3, true}, {4, 0, 8, false}},
                        {{0, {{0, true}, {1, true}, {2, false}}, Today}, {3, 0, 3, false}, {4, 0, 8, false}},
                        {{6, {{6, true}, {0, true}, {1, true}, {2, false}}, Today}, {3, 0, 3, false}, {}}};
  const Cases things = {{{6, {}, Today}, {6, 0, 2, true}, {0, 0, 10, true}},
                        {{4, {{4, true}, {5, false}}, Today}, {6, 0, 2, true}, {0, 0, 10, false}},
                        {{3, {{3, true}, {4, true}, {5, false}}, Today}, {6, 0, 2, false}, {0, 0, 10, false}},
                        {{2, {{2, true}, {3, true}, {4, true}, {5, false}}, Today}, {6, 0, 2, false}, {}}};
  return {{"CollectItemsDailyQuestPlayableTest", "CollectItems", &Test::CollectItems, apples},
          {"CraftObjectQuestPlayableTest", "CraftObject", &Test::CraftObject, things},
          {"DiscoverLocationsQuestPlayableTest", "DiscoverLocations", &Test::DiscoverLocations, places},
          {"FindSpecificLocationQuestPlayableTest", "FindSpecificLocation", &Test::FindSpecificLocation,
           places, "DailyQuests/FindSpecificLocation_DailyQuestsBaseTest"},
          {"OpenDropContainerQuestPlayableTest", "OpenDropContainer", &Test::OpenDropContainer, crates},
          {"PlaceObjectQuestPlayableTest", "PlaceObject", &Test::PlaceObject, things,
           "DailyQuests/PlaceObject_DailyQuestsBaseTest"}};
}

// Initialising this constant registers the tests, which has to happen before the test run begins.
// Six types with four cases each give 24 tests. The fixtures are built later by the factory, so no
// quest file is read at this point.
const bool AreRegistered = [] {
  // The order must match the rows of the case tables, because the same index picks the name and
  // the case.
  constexpr const char* names[] = {"_VideoQuest_Completed_Via_VideoAd_Claimed",
                                   "_VideoQuest_Completed_Via_Progress_Claimed",
                                   "_RegularQuest_Completed_Via_Progress_Claimed",
                                   "_RegularQuest_Completed_Via_Progress_Claimed_Last_Quest"};
  // The factory runs long after this loop and its temporary list are gone, so the lambda captures
  // the type and the index by value.
  for (const QuestTypePlayableTest::QuestType& type : QuestTypes())
    for (std::size_t index = 0; index < std::size(names); ++index)
      testing::RegisterTest(
          type.Suite, (std::string(type.Prefix) + names[index]).c_str(), nullptr, nullptr, __FILE__, __LINE__,
          [type, index]() -> QuestTypePlayableTest* { return new QuestTypePlayableTest(type, index); });
  return true;
}();

}  // namespace scenarios
