/*
 * Walks through the diary's windows as a player would: turning task pages, collecting level
 * rewards and reading notes. Begin stores the points and the date, binds the real diary service
 * and controllers over fake persistence, starts the scene and opens the diary from the HUD, so a
 * test starts with the diary on the screen. Tests then press buttons, fire signals, move the date
 * or edit the lists in Missions, and read the views. Rewards are granted by a request in the
 * action context, which the test answers itself.
 */
#include <map>

#include "core/settings/DatabaseFile.h"
#include "core/settings/IconsDatabase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/ContainerSignals.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/MissionContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/action/CollectDiaryLevelReward.h"
#include "ecs/model/common/IdLong.h"
#include "quests/MissionSignals.h"
#include "quests/diary/Diary.h"
#include "ui/UiFixture.h"
#include "ui/diary/DiaryCollectRewardViewController.h"
#include "ui/diary/DiaryOpenViewController.h"
#include "ui/log/NarrativeTipViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::diary {
namespace {

using engine::compose::IDisposable;
using engine::compose::IInitializable;

// The window beneath the diary, which carries the button that opens it.
struct Hud : Window<"Hud"> {
  void AddControllers() override { AddController<DiaryOpenViewController>(); }
};

// One object plays both persistence services and the mission texts, so a test sets up Begun,
// Quests and Written in one place. The methods that would save or change something do nothing;
// tests change a status by writing to the vectors.
struct Missions : ::quests::IMissionPersistenceService,
                  ::quests::IQuestPersistenceService,
                  core::settings::IMissionBase {
  void SaveMission(::quests::PersistenceMission) override {}
  void SetMissionStatus(std::int64_t, ecs::EMissionStatus) override {}
  void AddMissionRecord(std::int64_t, int) override {}
  const std::vector<::quests::PersistenceMission>& GetPersistenceMissions() override { return Begun; }
  const ::quests::PersistenceMission* GetPersistenceMission(std::int64_t id) override {
    return &*std::ranges::find(Begun, id, &::quests::PersistenceMission::Id);
  }
  const ::quests::PersistenceMission* GetRunningOrLastMission() override {
    // Takes the first mission begun, whatever its state, or null when none has begun. The pointer
    // goes into Begun, so it lasts no longer than the next push_back there.
    return Begun.empty() ? nullptr : &Begun.front();
  }
  void SaveQuest(::quests::PersistenceQuest) override {}
  void SetQuestStatus(std::int64_t, ecs::EQuestStatus) override {}
  void SetQuestProgress(std::int64_t, ecs::QuestProgress) override {}
  void AddObtained(std::int64_t, ecs::ObjectType) override {}
  const ::quests::PersistenceQuest* GetPersistenceQuest(std::int64_t id) override {
    const auto quest = std::ranges::find(Quests, id, &::quests::PersistenceQuest::Id);
    // An unknown id gives null.
    return quest == Quests.end() ? nullptr : &*quest;
  }
  std::vector<::quests::PersistenceQuest> GetPersistenceQuestsByMissionId(std::int64_t id) override {
    // Works on a copy, so the caller's list does not follow later changes to Quests. The order is
    // kept.
    std::vector<::quests::PersistenceQuest> quests = Quests;
    std::erase_if(quests, [id](const auto& quest) { return quest.MissionId != id; });
    return quests;
  }
  std::optional<ecs::EQuestStatus> GetQuestStatus(std::int64_t) override { return {}; }
  bool HasObtained(std::int64_t, ecs::ObjectType) override { return false; }
  // A mission without an entry in Written makes at() throw, so tests write the text of a mission
  // as well as adding it to Begun.
  const core::settings::MissionVo& GetMissionModelById(std::int64_t id) const override {
    return Written.at(id);
  }

  std::vector<::quests::PersistenceMission> Begun;
  std::vector<::quests::PersistenceQuest> Quests;
  std::map<std::int64_t, core::settings::MissionVo> Written;
};

// A player on his third day, with a diary of four days and three levels.
struct DiaryWindowsTest : UiFixture {
  // Called by each test and not by the constructor, because the points must be in Dao before the
  // scene starts.
  void Begin(int points) {
    ::quests::DeclareDiarySignals(Signals);
    Signals.Declare<signals::SignalNarrativeTip>();
    Signals.Declare<signals::SignalShowQuest>();
    Signals.Declare<signals::SignalMissionQuestStarted>();
    Dao.Kept = std::make_unique<::quests::DiaryFile>(::quests::DiaryFile{.Points = points});
    // Month first: this is 9 March, ten minutes past noon. Days answers both for the current time
    // and for the first start.
    Days.Today = ::quests::Calendar::Date("03/09/2026 12:10:00");

    Scene.Instance<core::settings::IDiaryBase>(Base);
    Scene.Instance<core::settings::IIconsDatabase>(Icons);
    Scene.Instance<core::IDao<::quests::DiaryFile>>(Dao);
    Scene.Instance<core::IDateTimeService>(Days);
    Scene.Instance<core::IFirstStartService>(Days);
    Scene.Instance(Notifications);
    Scene.Instance(Uids);
    Scene.Instance(Contexts.action());
    Scene.Instance(Contexts.game());
    Scene.Instance(Contexts.mission());
    Scene.Instance<::quests::IMissionPersistenceService>(Missions);
    Scene.Instance<::quests::IQuestPersistenceService>(Missions);
    Scene.Instance<core::settings::IMissionBase>(Missions);
    Scene.Single<containers::ItemIcons>();
    Scene.Single<::quests::DiaryPersistence>();
    Scene.Single<::quests::DiaryService>().As<::quests::IDiaryService, IInitializable, IDisposable>().Order(
        -10);

    BindUiView<DiaryOpenViewController, DiaryOpenView>(Scene, Canvas)
        .As<DiaryOpenViewController, IInitializable, IDisposable>();
    BindUiView<DiaryLevelAndRewardsViewController, DiaryLevelAndRewardsView>(Scene, Canvas)
        .As<DiaryLevelAndRewardsViewController, IInitializable, IDisposable>();
    BindUiView<DiaryTasksViewController, DiaryTasksView>(Scene, Canvas)
        .As<DiaryTasksViewController, IInitializable, IDisposable>();
    BindUiView<DiaryMissionsViewController, DiaryMissionsView>(Scene, Canvas)
        .As<DiaryMissionsViewController, IInitializable>();
    BindUiView<DiaryNavigationBarViewController, DiaryNavigationBarView>(Scene, Canvas)
        .As<DiaryNavigationBarViewController, IInitializable>();
    BindUiView<DiaryCollectRewardViewController, DiaryCollectRewardView>(Scene, Canvas)
        .As<DiaryCollectRewardViewController, IInitializable>();
    BindUiView<log::NarrativeTipViewController, log::NarrativeTipView>(Scene, Canvas)
        .As<log::NarrativeTipViewController, IInitializable>();
    Scene.Single<Hud>().As<IWindow>();
    Scene.Single<windows::DiaryWindow>().As<IWindow>();
    Scene.Single<windows::DiaryCollectRewardPopup>().As<IWindow>();
    Scene.Start();
    Open(signals::SignalOpenWindow::Build<Hud>());
    Press("[DiaryOpenView] Button - Open Diary");
  }
  // Members of this class are destroyed before those of the base, so the scene is ended here,
  // while the services it was given still exist.
  ~DiaryWindowsTest() override { Scene.End(); }

  // Into a bag that has room for them, or none.
  void Collect(bool hasRoom) {
    // Plays the part of the system that hands out rewards: it takes the request the button made
    // and reports whether the bag had room. A failed ASSERT_TRUE leaves this helper but not the
    // test that called it.
    Press("[DiaryCollectRewardsView] ButtonCollect");
    ecs::ActionEntity* request =
        Contexts.action().GetGroup(ecs::ActionMatcher::CollectDiaryLevelReward()).First();
    ASSERT_TRUE(request);
    // The callback is copied first, since the component that holds it is removed before it is
    // called.
    const auto respond = request->collectDiaryLevelReward().ActionResponse;
    request->RemoveCollectDiaryLevelReward();
    respond(hasRoom);
  }
  bool IsSeen(std::string_view name) { return World.Find(name); }
  // Returns the number or mark on the diary button, or an empty string while the badge is hidden.
  std::string Badge() {
    const auto& view = Scene.Get<DiaryOpenView>();
    return view.Notification->IsActiveItself() ? view.TextNotificationLabel->Text() : "";
  }
  // "DAY 3: 4 rows <- ->"
  std::string Page() {
    // An arrow appears when its button can be pressed, so a missing one marks the first or the
    // latest page.
    const auto& view = Scene.Get<DiaryTasksView>();
    return view.RecordDay->Text() + ": " + std::to_string(view.Quests.Count()) + " rows" +
           (view.ButtonPreviousRecord->Interactable ? " <-" : "") +
           (view.ButtonNextRecord->Interactable ? " ->" : "");
  }

  // The path is relative, so the tests have to be run from a directory that lies beside tests.
  core::settings::DiaryDatabase Base = core::settings::ReadDatabase<core::settings::DiaryDatabase>(
      "../tests/scenarios/BaseGameLoop/Diary/DiaryDatabase4RecordsTest.json");
  core::settings::IconsDatabase Icons = core::settings::ReadDatabase<core::settings::IconsDatabase>(
      core::settings::FileOf<core::settings::IconsDatabase>());
  ::quests::DiaryDao Dao;
  ::quests::Calendar Days;
  engine::device::Notifications Notifications{{}};
  ecs::Contexts Contexts;
  ecs::UidGenerator Uids;
  // The type needs its namespace here, because the member's own name hides it within the class.
  diary::Missions Missions;
};

TEST_F(DiaryWindowsTest, PagesAreTurnedAndTicked) {
  Begin(0);
  Press("Tasks");
  EXPECT_EQ(Page(), "DAY 3: 4 rows <-");
  // No mission has begun, so there is no way to the notes yet.
  EXPECT_FALSE(IsSeen("Notes"));
  Press("Previous");
  Press("Previous");
  EXPECT_EQ(Page(), "DAY 1: 5 rows ->");
  const auto& view = Scene.Get<DiaryTasksView>();
  const QuestElement& flints = *view.Quests.GetItems()[0];
  EXPECT_EQ(flints.TextProgress->Text(), "<b><color=#FFE8B2>0</color></b>/10");
  const signals::SignalAddItemInContainer found{.ObjectType = ecs::ObjectType::Flint,
                                                .AddedCount = 6,
                                                .Source = ecs::ItemToContainerSource::Loot,
                                                .IsInventory = true};
  Signals.Fire(found);
  EXPECT_EQ(flints.TextProgress->Text(), "<b><color=#FFE8B2>6</color></b>/10");
  EXPECT_FALSE(flints.ToggleCompleted->IsOn.Value());
  // The second find makes 6 + 6 = 12, which is past the 10 needed, so the task gets its tick.
  Signals.Fire(found);
  EXPECT_TRUE(flints.ToggleCompleted->IsOn.Value());

  // The time changes while the page is open.
  EXPECT_EQ(view.TextRefreshNextRecordTime->Text(), "23:50:00");
  Days.Today = ::quests::Calendar::Date("03/10/2026 11:59:58");
  // Running a little over a second gives the countdown time to notice the new date.
  Run(1.1f);
  EXPECT_EQ(view.TextRefreshNextRecordTime->Text(), "02");
  EXPECT_TRUE(view.ButtonAddTasks->Interactable);
  Days.Today = ::quests::Calendar::Date("03/10/2026 12:00:00");
  Run(1.1f);
  // Page 1 was open, and the view moves on to the new day by itself. The fourth day is the diary's
  // last, so the countdown gives way to the notice that there are no more.
  EXPECT_EQ(Page(), "DAY 4: 4 rows <-");
  EXPECT_FALSE(view.ButtonAddTasks->Interactable);
  EXPECT_FALSE(view.RefreshNextRecord->IsActiveItself());
  EXPECT_TRUE(view.NoFurtherRecords->IsActiveItself());

  Press("[DiaryNavigationBar] ButtonClose");
}

TEST_F(DiaryWindowsTest, RewardsAreTakenLevelByLevel) {
  Begin(10);
  const auto& view = Scene.Get<DiaryLevelAndRewardsView>();
  const auto& popUp = Scene.Get<DiaryCollectRewardView>();
  // Two levels are open with their rewards uncollected. The badge goes from 8 to 4 as the first is
  // taken, and to "!" after the second.
  EXPECT_EQ(Badge(), "8");
  EXPECT_EQ(view.Points->Text(), "10/20");
  // 10 points are just where level 2 begins, so the bar towards 20 is still empty.
  EXPECT_EQ(view.SliderLevelProgress->Value().Value(), 0);
  const DiaryLevelRewardElement& third = *view.Rewards.GetItems()[2];
  EXPECT_EQ(third.TextLevel->Color.A, ObjectRewardElement::Pale);

  Press("[DiaryLevelAndRewardsView] ButtonCollect");
  EXPECT_EQ(popUp.Caption->Text(), "REWARDS FOR LEVEL 1");
  EXPECT_TRUE(view.IsShow());
  // With no room in the bag the pop-up closes and the rewards stay uncollected, so the badge does
  // not change.
  Collect(false);
  EXPECT_FALSE(popUp.IsShow());
  EXPECT_EQ(Badge(), "8");

  Press("[DiaryLevelAndRewardsView] ButtonCollect");
  Collect(true);
  Press("[DiaryCollectRewardsView] ButtonCollect");  // a second press, which does nothing
  EXPECT_FALSE(Contexts.action().GetGroup(ecs::ActionMatcher::CollectDiaryLevelReward()).First());
  // After a level is taken, the pop-up goes on to the next one by itself within this time.
  Run(1.1f);
  EXPECT_EQ(popUp.Caption->Text(), "REWARDS FOR LEVEL 2");
  EXPECT_EQ(Badge(), "4");
  Run(0.6f);
  Collect(true);
  Run(1.2f);
  EXPECT_FALSE(popUp.IsShow());
  EXPECT_TRUE(view.IsShow());
  EXPECT_FALSE(view.ButtonCollectAvailable->Interactable);
  EXPECT_FALSE(view.NotificationObject->IsActiveItself());
  EXPECT_EQ(Badge(), "!");
  EXPECT_TRUE(view.Rewards.GetItems()[1]->Rewards.GetItems()[0]->ImageCollected->Owner().IsActive());
  // Level 3 needs 20 points, so its rewards are still untaken at the end.
  EXPECT_FALSE(third.Rewards.GetItems()[0]->ImageCollected->Owner().IsActive());
}

TEST_F(DiaryWindowsTest, ClosingTheRewardsLeadsBackToTheDiary) {
  Begin(0);
  // Even with 0 points level 1 has rewards to collect.
  Press("[DiaryLevelAndRewardsView] ButtonCollect");
  Run(0.6f);
  Collect(true);
  Press("[DiaryCollectRewardsView] ButtonClose");
  // Gives the pop-up time to go before the diary is looked at.
  Run(1.2f);
  EXPECT_TRUE(Scene.Get<DiaryLevelAndRewardsView>().IsShow());
  EXPECT_EQ(Badge(), "!");
}

TEST_F(DiaryWindowsTest, TheLastLevelHasNoNext) {
  Begin(25);
  const auto& view = Scene.Get<DiaryLevelAndRewardsView>();
  // 25 points are past the 20 of level 3. As there is no level beyond it, the points stand without
  // a target and the bar stays at 0.
  EXPECT_EQ(view.CurrentLevel->Text(), "3");
  EXPECT_EQ(view.Points->Text(), "25");
  EXPECT_EQ(view.SliderLevelProgress->Value().Value(), 0);
}

TEST_F(DiaryWindowsTest, NotesOpenAtWhatIsNewOrElseAtTheQuestOnTheScreen) {
  Begin(0);
  const auto& view = Scene.Get<DiaryMissionsView>();
  // With no mission begun, opening the notes shows nothing.
  Scene.Get<DiaryOpenViewController>().OpenNotes();
  EXPECT_FALSE(view.Root->IsActive());

  Missions.Written[1].Texts = {"A letter", "It lay under a stone.", {{1, "One."}, {2, "Two."}}};
  // The records are out of order and 7 has no text. The page shows them as 1, 2 and leaves 7 out,
  // with the letter's own description after them.
  Missions.Begun = {{.Id = 1, .RecordIndexes = {2, 7, 1}}};
  using enum ecs::EQuestStatus;
  // "Later" is Created but not yet Running, so it is not listed. "Land" is done and shows no
  // progress text; "Dig", at 1 of 3, shows it.
  Missions.Quests = {
      {.MissionId = 1, .Description = "Land", .Status = Completed, .TotalProgress = 1},
      {.Id = 12, .MissionId = 1, .Description = "Later", .Status = Created},
      {.MissionId = 1, .Description = "Dig", .Status = Running, .CurrentProgress = 1, .TotalProgress = 3}};
  Scene.Get<DiaryOpenViewController>().OpenNotes();
  EXPECT_TRUE(view.Root->IsActive());
  EXPECT_FALSE(Scene.Get<DiaryLevelAndRewardsView>().Root->IsActive());
  std::string text;
  for (const auto* record : view.MissionRecords.GetItems()) text += record->Description->Text() + " ";
  for (const auto* quest : view.Quests.GetItems())
    text += quest->TextDescription->Text() + (quest->ToggleCompleted->IsOn.Value() ? "+" : "-") +
            (quest->TextProgress->Owner().IsActive() ? "/ " : " ");
  EXPECT_EQ(text, "One. Two. It lay under a stone. Land+ Dig-/ ");
  // A frame has to run before positions are compared, so that the layout has placed the elements.
  Frame();
  EXPECT_LT(view.MissionRecords.GetItems()[0]->Owner().Position().X,
            view.Quests.GetItems()[0]->Owner().Position().X)
      << "letters stand on the left page, and what there is to do on the right one";

  // He has left without having dug, and finds another letter.
  Missions.Quests[2].Status = Stopped;
  Missions.Begun.push_back({.Id = 2});
  Missions.Quests.push_back({.Id = 21, .MissionId = 2, .Status = Running});
  Missions.Written[2].Texts.Title = "Another letter";
  // The new mission is chosen over the first one, which still has a quest that is not completed.
  Scene.Get<DiaryOpenViewController>().OpenNotes();
  EXPECT_EQ(view.Title->Text(), "Another letter");

  // Opens the notes from the navigation bar, where the choice falls on the quest on the screen, or
  // failing that on the first mission not done.
  const auto titleAfterClick = [&] {
    Scene.Get<DiaryNavigationBarViewController>().OpenDiaryNotes(false);
    return view.Title->Text();
  };
  EXPECT_EQ(titleAfterClick(), "A letter") << "the first that is not done";
  ecs::QuestContext quests;
  ecs::QuestEntity& shown = quests.CreateEntity();
  // The id 21 ties this entity to the second mission's quest in Missions.Quests. The signal
  // carries a mere pointer, so the context is kept alive for the rest of the test.
  shown.AddIdLong(21);
  Signals.Fire(signals::SignalShowQuest{&shown});
  EXPECT_EQ(titleAfterClick(), "Another letter") << "its quest is on the screen";
  Missions.Quests[3].Status = Stopped;
  EXPECT_EQ(titleAfterClick(), "Another letter") << "also while its oasis is away";
  // Once the quest is completed, its being on the screen no longer counts, and the first
  // unfinished mission is shown again.
  Missions.Quests[3].Status = Completed;
  EXPECT_EQ(titleAfterClick(), "A letter");

  EXPECT_EQ(view.Quests.Count(), 2);
  // "Later" joins "Land" and "Dig" on the page. The change in the vector is picked up through the
  // signal, without opening the notes again.
  Missions.Quests[1].Status = Running;
  Signals.Fire(signals::SignalMissionQuestStarted{});
  EXPECT_EQ(view.Quests.Count(), 3) << "it begins while the page is open";
}

}  // namespace
}  // namespace ui::diary
