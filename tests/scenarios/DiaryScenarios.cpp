/*
 * Plays the diary from its open button to the tasks and the rewards, and compares the views with
 * the diary file that the game saves. The file lives in memory inside the fixture, so it survives
 * a second Load and can also be filled before the first. How many days are open follows from the
 * time since the first start, which is set relative to the real clock, or from paying for the next
 * day early. The diary base, the first start and the inventory settings therefore have to be
 * chosen before Load.
 */
#include <chrono>

#include "core/settings/DefaultItemsBase.h"
#include "core/settings/DiaryDatabase.h"
#include "core/settings/InventorySettingsBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "ecs/model/game/Capacity.h"
#include "framework/GameplayUtils.h"
#include "framework/MockServices.h"
#include "game/items/ActionExtensions.h"
#include "quests/diary/DiaryFile.h"
#include "ui/diary/DiaryCollectRewardView.h"
#include "ui/diary/DiaryLevelAndRewardsView.h"
#include "ui/diary/DiaryNavigationBarView.h"
#include "ui/diary/DiaryOpenView.h"
#include "ui/diary/DiaryTasksView.h"
#include "ui/messages/AlertView.h"
#include "ui/offers/ActionViews.h"

namespace scenarios {

using core::settings::DiaryDatabase;
using engine::TimeSpan;
using ui::diary::DiaryCollectRewardView;
using ui::diary::DiaryLevelAndRewardsView;
using ui::diary::DiaryTasksView;

struct ADiaryPlayableTest : GameplayUtils {
  // The number of records decides which day is the last: with two of them nothing follows the
  // second day, with three there is still one to come.
  static constexpr const char* DiaryBase2Records = "Diary/DiaryDatabaseTest";
  static constexpr const char* DiaryBase3Records = "Diary/DiaryDatabase3RecordsTest";
  static constexpr const char* DiaryBase4Records = "Diary/DiaryDatabase4RecordsTest";

  void SubstituteResources() override {
    SubstituteStores();
    SubstituteMap();
    MakeTutorialCompleted();
    Substitutes.AddSubstitute<core::IDao<quests::DiaryFile>>(DiaryFileDao);
    Substitutes.AddSubstitute<core::settings::IDiaryBase>(DiaryBase);
    Substitutes.AddSubstitute<core::IFirstStartService>(_firstStartService);
    Substitutes.AddSubstitute<core::settings::IOasisBase>(_oases);
    // No time has passed since the first start, so the diary opens on its first day unless a test
    // sets another time afterwards.
    StartedBefore({});
  }
  // The first start of the game was so long ago.
  void StartedBefore(TimeSpan time) {
    // The time is taken from the system clock and moved back by the given span. One day less 15
    // seconds, for example, leaves the second day 15 real seconds away.
    const auto now = std::chrono::system_clock::now().time_since_epoch();
    _firstStartService.FirstStartTimeUtc =
        engine::DateTime::FromUnixMilliseconds(duration_cast<std::chrono::milliseconds>(now).count()) - time;
  }

  void OpenDiary() {
    AssertUiViewActive<ui::diary::DiaryOpenView>();
    Find<ui::diary::DiaryOpenView>().ButtonOpen->Click();
    Wait(1);
  }
  // The diary opens on the rewards page, so OpenDiary has to come first. Both pages are checked by
  // their roots, before and after the switch.
  void OpenDiaryTasks() {
    ASSERT_TRUE(Rewards().Root->IsActive());
    Press(Find<ui::diary::DiaryNavigationBarView>().ToggleDiaryTasks->Owner());
    Wait(1);
    ASSERT_TRUE(Tasks().Root->IsActive());
  }
  // The player needs coins before this is called. The offer must ask for more than nothing, but
  // the amount taken is left for the caller to check.
  void UnlockNextDayForCoins() {
    Tasks().ButtonAddTasks->Click();
    Wait(1);
    AssertUiViewActive<ui::offers::ActionForCoinsView>();
    auto& offer = Find<ui::offers::ActionForCoinsView>();
    ASSERT_NE(offer.CoinsCount->Text(), "0");
    offer.CoinsButton->Click();
    Wait(1);
  }
  DiaryLevelAndRewardsView& Rewards() { return Find<DiaryLevelAndRewardsView>(); }
  DiaryTasksView& Tasks() { return Find<DiaryTasksView>(); }

  // The two arrows tell whether there is an unlocked day on either side. On the first day both are
  // off, even when the base holds further records.
  void AssertRecord(const std::string& day, bool hasPrevious, bool hasNext) {
    ASSERT_EQ(Tasks().RecordDay->Text(), day);
    ASSERT_EQ(Tasks().ButtonPreviousRecord->Interactable, hasPrevious);
    ASSERT_EQ(Tasks().ButtonNextRecord->Interactable, hasNext);
  }
  // Expects a file in which nothing has been done yet: no points, and every quest open and not
  // completed. Each unlocked day adds 5 quests, so callers pass 5 for one day and 10 for two.
  void AssertNewFile(std::size_t quests) {
    const auto file = DiaryFileDao.Load();
    ASSERT_TRUE(file);
    ASSERT_EQ(file->Quests.size(), quests);
    ASSERT_EQ(file->DiaryType, ecs::EDiaryType::FullExtended);
    ASSERT_EQ(file->Points, 0);
    for (const quests::PersistenceDiaryQuest& quest : file->Quests)
      ASSERT_FALSE(quest.Locked || quest.Completed) << quest.DiaryQuestVo.Index;
  }
  // The countdown to the next record and the note that there is none exclude each other, so both
  // are checked.
  void AssertNoFurtherRecords() {
    ASSERT_FALSE(Tasks().RefreshNextRecord->IsActive());
    ASSERT_TRUE(Tasks().NoFurtherRecords->IsActive());
  }

  Mock::InMemoryDao<quests::DiaryFile> DiaryFileDao;
  // Three records are the default. A test that needs another base assigns it before Load.
  DiaryDatabase DiaryBase = Read<DiaryDatabase>(DiaryBase3Records);
  Mock::FirstStartService _firstStartService;
  Mock::OasisBase _oases;
};

struct DiaryFirstInitializePlayableTest : ADiaryPlayableTest {};

// Only the first of the two days is unlocked, so the page has no neighbours, while the countdown
// and the button for more tasks are both there.
TEST_F(DiaryFirstInitializePlayableTest, Diary_First_Initialize) {
  DiaryBase = Read<DiaryDatabase>(DiaryBase2Records);
  Load();
  OpenDiary();
  OpenDiaryTasks();
  ASSERT_EQ(Tasks().PageNumber->Text(), "1");
  AssertRecord("DAY 1", false, false);
  ASSERT_FALSE(Tasks().Description->Text().empty());
  ASSERT_EQ(Tasks().Quests.Count(), 5);
  ASSERT_TRUE(Tasks().ButtonAddTasks->Interactable);
  ASSERT_TRUE(Tasks().RefreshNextRecord->IsActive());
  ASSERT_FALSE(Tasks().TextRefreshNextRecordTime->Text().empty());
  AssertNewFile(5);
}

struct DiaryGoNextPreviousRecordsPlayableTest : ADiaryPlayableTest {};

// Buying the second day turns to its page at once. Going back and forth must swap which arrow is
// enabled.
TEST_F(DiaryGoNextPreviousRecordsPlayableTest, Forward_Back_Record) {
  Load();
  AddCoinsForPlayer(100);
  OpenDiary();
  OpenDiaryTasks();
  UnlockNextDayForCoins();
  AssertRecord("DAY 2", true, false);
  Tasks().ButtonPreviousRecord->Click();
  Wait(1);
  AssertRecord("DAY 1", false, true);
  Tasks().ButtonNextRecord->Click();
  Wait(1);
  AssertRecord("DAY 2", true, false);
}

struct DiaryUnlockNextDayTasksPlayableTest : ADiaryPlayableTest {
  void UnlockForCoins() {
    Load();
    AddCoinsForPlayer(100);
    OpenDiary();
    OpenDiaryTasks();
    UnlockNextDayForCoins();
  }
  // The second day begins while the player reads.
  void UnlockByTimer() {
    // Loading and opening use up part of these 15 seconds. They must finish in time, or the check
    // for the first day below already meets the second.
    StartedBefore(TimeSpan::FromDays(1) - TimeSpan::FromSeconds(15));
    Load();
    OpenDiary();
    OpenDiaryTasks();
    AssertRecord("DAY 1", false, false);
    // The limit equals the whole 15 seconds, so it covers whatever loading has left of them.
    WaitFor([this] { return Tasks().RecordDay->Text() == "DAY 2" ? "" : "DAY 2"; }, 15);
    AssertRecord("DAY 2", true, false);
    AssertNewFile(10);
  }
};

// The price is 20 of the 100 coins. After a purchase the button is off although a third record
// exists, unlike after the timer, where the next day can be bought.
TEST_F(DiaryUnlockNextDayTasksPlayableTest, Unlock_Tasks_For_Coins) {
  UnlockForCoins();
  AssertRecord("DAY 2", true, false);
  Wait(2);  // the counter runs down
  ASSERT_EQ(GetCoinsBalance(), 80);
  ASSERT_FALSE(Tasks().ButtonAddTasks->Interactable);
  AssertNewFile(10);
}

// With two records the second day is the last, so buying it must replace the countdown with the
// note that nothing follows.
TEST_F(DiaryUnlockNextDayTasksPlayableTest, Unlock_Last_Day_Tasks_For_Coins) {
  DiaryBase = Read<DiaryDatabase>(DiaryBase2Records);
  UnlockForCoins();
  AssertNoFurtherRecords();
}

TEST_F(DiaryUnlockNextDayTasksPlayableTest, Unlock_Tasks_By_Timer) {
  UnlockByTimer();
  ASSERT_TRUE(Tasks().ButtonAddTasks->Interactable);
}

// The button is off here because no record is left to buy, and not because of a purchase as in the
// coin test.
TEST_F(DiaryUnlockNextDayTasksPlayableTest, Unlock_Last_Day_Tasks_By_Timer) {
  DiaryBase = Read<DiaryDatabase>(DiaryBase2Records);
  UnlockByTimer();
  ASSERT_FALSE(Tasks().ButtonAddTasks->Interactable);
  AssertNoFurtherRecords();
}

struct DiaryCompleteQuestsPlayableTest : ADiaryPlayableTest {
  // One call brings half of what the first quest asks for, so the first call shows partial
  // progress and the second completes it at 10.
  void AddFlint() {
    game::items::CreateAddItemInContainer(Get<ecs::ActionContext>(),
                                          {.ObjectType = ObjectType::Flint,
                                           .Count = 5,
                                           .ContainerUid = GameWorld().inventoryEntity()->uid().Value,
                                           .Source = ecs::ItemToContainerSource::Harvest,
                                           .MaxItemCountInSlot = 10});
    Wait(1);
  }
  // Compares the saved file with the task list on screen, so the tasks page has to be open. The
  // progress is stored as text, and the 10 points come only with completion: at "5" the file still
  // has 0.
  void AssertFirstQuest(const std::string& progress, bool isCompleted) {
    const auto file = DiaryFileDao.Load();
    ASSERT_TRUE(file);
    const quests::PersistenceDiaryQuest& first = file->Quests.at(0);
    ASSERT_EQ(first.DiaryQuestVo.Index, 1);
    ASSERT_EQ(first.ParamsStr, progress);
    ASSERT_FALSE(first.CompleteConditionSettingsStr.empty());
    ASSERT_EQ(first.Completed, isCompleted);
    ASSERT_EQ(file->Points, isCompleted ? 10 : 0);
    ASSERT_EQ(Tasks().Quests.GetItems().at(0)->ToggleCompleted->IsOn.Value(), isCompleted);
  }
};

TEST_F(DiaryCompleteQuestsPlayableTest, Complete_First_Quest_In_Record) {
  Load();
  OpenDiary();
  OpenDiaryTasks();
  AddFlint();
  AssertFirstQuest("5", false);
  AddFlint();
  AssertFirstQuest("10", true);
  // The file is not written by the test, so after this second Load the state can only come from
  // what the game has saved.
  Load();
  OpenDiary();
  OpenDiaryTasks();
  AssertFirstQuest("10", true);
}

// It is the third day. All tasks are done, and no reward has been taken.
struct DiaryCollectRewardPlayableTest : ADiaryPlayableTest {
  // The method of the parent class runs first, because it sets the first start to this moment and
  // would undo the time chosen here. Two days and ten minutes lie well inside the third day, so no
  // day changes during the test.
  void SubstituteResources() override {
    ADiaryPlayableTest::SubstituteResources();
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemBase);
    _inventorySettings.Data = {.StartCapacity = 20, .MaxSlotsForAd = 5, .AddSlotsForCoinsPrice = 20};
    Substitutes.AddSubstitute<core::settings::IInventorySettingsBase>(_inventorySettings);
    DiaryBase = Read<DiaryDatabase>(DiaryBase4Records);
    StartedBefore(TimeSpan::FromDays(2) + TimeSpan::FromMinutes(10));
  }
  // Writes a file with just the points that reach the given level and every quest of the base
  // completed. The level rewards are left empty, which makes all rewards up to that level
  // available. The level must exist in the base, and the file has to be saved before Load.
  void InitialDiaryPersistenceFile(int diaryLevel) {
    quests::DiaryFile file{.DiaryType = ecs::EDiaryType::FullExtended,
                           .Points = DiaryBase.GetPointsByLevel(diaryLevel).value()};
    for (const core::settings::DiaryQuestVo& quest : DiaryBase.GetQuests()) {
      file.Quests.push_back(quests::ToStored(quest));
      file.Quests.back().Completed = true;
    }
    DiaryFileDao.Save(file);
  }
  // Takes the reward shown at the moment. The wait lets the view move on to the next level or
  // close.
  void Collect() {
    Find<DiaryCollectRewardView>().ButtonCollect->Click();
    Wait(2);
  }

  Mock::DefaultItemBase _defaultItemBase;
  Mock::InventorySettingsBase _inventorySettings;
};

// Three levels offer 12 rewards, which is 4 for each level, and one press collects a whole level.
// So three presses empty the list, and the file must then mark both the regular and the full
// reward of each level.
TEST_F(DiaryCollectRewardPlayableTest, Collect_Reward_Full_Diary) {
  InitialDiaryPersistenceFile(3);
  Load();
  OpenDiary();
  ASSERT_EQ(Rewards().TextRewardsAvailableCount->Text(), "12");
  Rewards().ButtonCollectAvailable->Click();
  Wait(1);
  for (int level = 1; level <= 3; ++level) Collect();
  AssertUiViewInactive<DiaryCollectRewardView>();
  ASSERT_FALSE(Rewards().ButtonCollectAvailable->Interactable);
  ASSERT_FALSE(Rewards().NotificationObject->IsActive());
  const auto file = DiaryFileDao.Load();
  ASSERT_EQ(file->DiaryType, ecs::EDiaryType::FullExtended);
  ASSERT_EQ(file->LevelRewards.size(), 3);
  for (const quests::PersistenceDiaryLevelReward& level : file->LevelRewards)
    ASSERT_TRUE(level.RegularRewardCollected && level.FullRewardCollected) << level.Level;
}

// The bag has 10 slots and 9 stacks, too little room for the 4 rewards of a level. The first press
// must therefore raise the alert.
TEST_F(DiaryCollectRewardPlayableTest, Collect_Reward_Inventory_Full_Display_Alert) {
  _inventorySettings.Data.StartCapacity = 10;
  _defaultItemBase = Read<Mock::DefaultItemBase>("Diary/DefaultItemsBase_InventoryOneSlotFree");
  InitialDiaryPersistenceFile(2);
  Load();
  OpenDiary();
  ASSERT_EQ(Rewards().TextRewardsAvailableCount->Text(), "8");
  Rewards().ButtonCollectAvailable->Click();
  Wait(1);
  Collect();
  AssertUiViewActive<ui::messages::AlertView>();
  Find<ui::messages::AlertView>().CloseButton->Click();
  Wait(1);
  AssertUiViewInactive<ui::messages::AlertView>();
  ASSERT_TRUE(Rewards().Root->IsActive());
  ASSERT_TRUE(Rewards().ButtonCollectAvailable->Interactable);
  ASSERT_TRUE(Rewards().NotificationObject->IsActive());
  // A level is given as a whole or not at all: no reward is recorded, the bag still has its 9
  // stacks, and the 8 rewards can be collected later.
  ASSERT_TRUE(DiaryFileDao.Load()->LevelRewards.empty());
  const ecs::GameEntity& bag = *GameWorld().inventoryEntity();
  ASSERT_EQ(GameWorld().GetEntitiesWithInContainer(bag.uid().Value).Count(), 9);
  ASSERT_EQ(bag.capacity().Value, 10);
}

}  // namespace scenarios
