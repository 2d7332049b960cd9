/*
 * Plays missions from the reading of a note to the last quest, with two oases, two crates and a
 * player. Tests write quests into the settings, create missions or stored records, and then run
 * frames, since the systems act on requests and signals frame by frame. What happened is read from
 * the stored statuses, the contents of crates, the marks, the panel's log and the requests left in
 * the contexts. Resetting the bootstrap stands for a new game in which just the records are left.
 */
#include "core/settings/MapVo.h"
#include "core/settings/MatchSettings.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/QuestMatcher.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/action/SetNotesMarkers.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/match/Settings.h"
#include "ecs/model/mission/ActivateMission.h"
#include "ecs/model/mission/StopMission.h"
#include "ecs/model/quest/QuestStatus.h"
#include "ecs/model/quest/StartQuestsInOasis.h"
#include "ecs/model/quest/StopQuest.h"
#include "engine/base/Log.h"
#include "game/items/CraftSignals.h"
#include "quests/MissionExtensions.h"
#include "quests/missions/MissionsTest.h"

namespace quests {
namespace {

using core::settings::CompleteActionVo;
using core::settings::ItemForCrate;
using core::settings::MissionQuestVo;
using core::settings::PreStartActionVo;
using core::settings::RecordForDiary;
using ecs::EMissionStatus;
using ecs::EQuestStatus;
using ecs::ObjectType;
using testing::ElementsAre;

struct MissionCourseTest : MissionsTest {
  // Pick up a flint; find gold that lies in a crate from then on.
  static std::vector<MissionQuestVo> FlintThenGold() {
    // Written as a mission, the two become quests 11 and 12, which is why the first one starts 12.
    // The wood is meant for the point at 6, which is nearer to the crate Far at 5 than to Near at
    // 1.
    return {{.MarkerInfo = {.Type = ecs::EMarkerType::Circle},
             .CollectLootQb = ecs::ItemVo{ObjectType::Flint, 1},
             .CompleteActions = {{.AddRecordToNotesDiaryCa = RecordForDiary{2}},
                                 {.AddItemInDropContainerCa =
                                      ItemForCrate{ObjectType::Wood, 50, Vector3{6, 0, 0}}},
                                 {.StartOtherQuestCa = 12}}},
            {.ObtainItemFromDropContainerQb = ObjectType::GoldBar,
             .PreStartActions = {{.AddItemInNearestDropContainerPsa = ecs::ItemVo{ObjectType::GoldBar, 2}}}}};
  }
  // The source matters as much as the type: the flint quest asks for loot, and the gold quest for
  // something out of a crate.
  void FindFlint() { Obtain(ObjectType::Flint, ecs::ItemToContainerSource::Loot); }
  void FindGold() { Obtain(ObjectType::GoldBar, ecs::ItemToContainerSource::DropContainer); }
  // The player has read the notes of two missions. Their quests have the numbers 11 and 21.
  void ReadBoth(MissionQuestVo first, MissionQuestVo second) {
    // Both quests are first written into one mission, which is then split. The copy drops the
    // first quest and becomes mission 2 with quest 21; the original drops the last and keeps 11.
    // The copy has to be made before the original is shortened.
    Write({std::move(first), std::move(second)});
    core::settings::MissionVo other = Missions.Data[0];
    other.Id = 2;
    other.Quests.erase(other.Quests.begin());
    other.Quests[0].Id = 21;
    Missions.Data[0].Quests.pop_back();
    Missions.Data.push_back(std::move(other));
    // Both missions are requested before the frame runs, so they start together.
    for (const std::int64_t id : {1, 2}) Contexts.mission().CreateEntity().AddCreateMission(id);
    RunFrame();
  }
  int CountQuests() { return Contexts.quest().GetGroup(ecs::QuestMatcher::Quest()).Count(); }
  void Leave(std::int64_t quest) {
    Contexts.quest().CreateEntity().AddStopQuest(quest);
    RunFrame();
  }
  // Tells the quests that this oasis is there again; it is the counterpart of Leave.
  void Return(const ecs::GameEntity& oasis) {
    Contexts.quest().CreateEntity().AddStartQuestsInOasis(oasis.uid().Value);
    RunFrame();
  }

  // These are made after the base class has set up First and before the body of the test. They
  // belong to that world and must not be used after a Reset.
  ecs::GameEntity& Near = AddCrate(*First, {1, 0, 0});
  ecs::GameEntity& Far = AddCrate(*First, {5, 0, 0});

  // How often the player has been asked to read.
  int Pages() { return Signal.GetGroup(ecs::SignalMatcher::OpenDiaryNotes()).Count(); }
  // Whether letters were to be marked, the last time that it was said.
  bool AreNotesMarked() {
    // Later requests overwrite earlier ones, and without a request the answer is false.
    bool marked = false;
    for (const ecs::ActionEntity& request : Contexts.action().GetGroup(ecs::ActionMatcher::SetNotesMarkers()))
      marked = request.setNotesMarkers().Marked;
    return marked;
  }
  int Saves() { return Contexts.action().GetGroup(ecs::ActionMatcher::SaveGame()).Count(); }
};

TEST_F(MissionCourseTest, GoesFromTheNoteToTheLastTick) {
  // Errors are compared with the number at the start, because the count may already include those
  // of other tests.
  const int errors = engine::LoggedErrorCount();
  EXPECT_FALSE(HasCreatedMission(Contexts.mission()));
  Read(FlintThenGold());
  EXPECT_TRUE(HasCreatedMission(Contexts.mission()));
  EXPECT_EQ(MissionStatus(), "Running");
  // The quest is told of before the mission to which it belongs.
  EXPECT_THAT(Told, ElementsAre("quest started", "mission started"));
  EXPECT_EQ(Quests().GetPersistenceQuest(11)->Progress(), (ecs::QuestProgress{0, 1}));

  Told.clear();
  EXPECT_EQ(Saves(), 0);
  FindFlint();
  RunFrame();
  EXPECT_THAT(Told, ElementsAre("quest completed"));
  EXPECT_EQ(Saves(), 1) << "a crash must not take what the quest gave";
  EXPECT_EQ(Pages(), 1);
  EXPECT_THAT(Scene.Get<IMissionPersistenceService>().GetPersistenceMission(1)->RecordIndexes,
              ElementsAre(2));
  // The slots of a crate are listed in order, with a "-" for an empty one; all 50 logs lie in one
  // slot.
  EXPECT_EQ(Contents(Far.uid().Value), "Wood:50 - - -");
  // The next quest needs this further frame before it runs and its gold lies in the crate nearest
  // to the player.
  RunFrame();
  EXPECT_EQ(StatusOf(12), "Running");
  EXPECT_EQ(Contents(Near.uid().Value), "GoldBar:2 - - -");
  EXPECT_EQ(Near.marked().Info.QuestId, 12);
  EXPECT_FALSE(AreNotesMarked());

  Told.clear();
  FindGold();
  RunFrame();
  RunFrame();
  EXPECT_THAT(Told, ElementsAre("quest completed", "mission completed"));
  EXPECT_EQ(MissionStatus(), "Completed");
  // The log shows the order: each quest is shown and ticked off before the next one, and the panel
  // is empty at the end.
  EXPECT_EQ(Panel.Shown, "show11 tick11 show12 tick12 none ");
  EXPECT_TRUE(AreNotesMarked()) << "the next letter is where to go";
  EXPECT_FALSE(Near.hasMarked());
  EXPECT_EQ(CountQuests(), 0);
  EXPECT_EQ(Pages(), 1);

  // A completed mission is not begun again, so no quest entities appear.
  Read(FlintThenGold());  // another copy of the note
  EXPECT_EQ(MissionStatus(), "Completed");
  EXPECT_EQ(CountQuests(), 0);
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

TEST_F(MissionCourseTest, PausesWhileItsOasisIsAway) {
  Read({FlintThenGold()[1]});
  EXPECT_EQ(Contents(Near.uid().Value), "GoldBar:2 - - -");
  // Three bars instead of the two that the quest gave make a refill visible: after the return the
  // content must still be this.
  Put(Near.uid().Value, 0, ObjectType::GoldBar, 3);  // he has laid one of his own there
  const std::string before = Contents(Near.uid().Value);
  Leave(11);
  EXPECT_EQ(StatusOf(11), "Stopped");
  EXPECT_FALSE(Near.hasMarked());
  EXPECT_TRUE(AreNotesMarked());
  // Gold found while the quest is stopped does not count.
  FindGold();
  EXPECT_EQ(StatusOf(11), "Stopped");

  // The return of another oasis leaves the quest stopped.
  Return(*Second);
  EXPECT_EQ(StatusOf(11), "Stopped");
  Return(*First);
  EXPECT_EQ(StatusOf(11), "Running");
  EXPECT_EQ(Contents(Near.uid().Value), before);  // it lies there already
  EXPECT_TRUE(Near.hasMarked());
  EXPECT_FALSE(AreNotesMarked());
  EXPECT_EQ(Panel.Shown, "show11 ") << "it stays on the screen meanwhile";
  FindGold();
  EXPECT_EQ(StatusOf(11), "Completed");
}

TEST_F(MissionCourseTest, OpensALockedCrateWhenThereIsNoOther) {
  // Near is closer to the player but locked, so the gold goes to Far at first.
  Near.isLocked(true);
  Near.AddCoins(25);
  Read({FlintThenGold()[1]});
  EXPECT_EQ(Contents(Near.uid().Value), "- - - -");
  EXPECT_EQ(Contents(Far.uid().Value), "GoldBar:2 - - -");
  Leave(11);
  // With Far gone, the locked crate is the only one left. Starting the quest again must then put
  // the gold there and take away both the lock and the price.
  Far.isDestroyed(true);
  Return(*First);
  EXPECT_EQ(Contents(Near.uid().Value), "GoldBar:2 - - -");
  EXPECT_FALSE(Near.isLocked() || Near.hasCoins());
}

TEST_F(MissionCourseTest, ARewardUnlocksItsCrate) {
  // The point at 6 chooses this crate. The lock must not send the wood to the open one instead.
  Far.isLocked(true);
  Read({FlintThenGold()[0]});
  FindFlint();
  RunFrame();
  RunFrame();
  EXPECT_EQ(Contents(Far.uid().Value), "Wood:50 - - -");
  EXPECT_FALSE(Far.isLocked());
}

// He has searched the crate at which he stands.
TEST_F(MissionCourseTest, ARewardWithoutAPointLiesFarFromThePlayer) {
  MissionQuestVo quest = FlintThenGold()[0];
  quest.CompleteActions[1].AddItemInDropContainerCa->SpawnPoint.reset();
  Read({quest});
  // The player stands at Far, so Near, 4 away, is the farther crate and gets the wood.
  Player->ReplacePosition(Far.position().Value);
  FindFlint();
  RunFrame();
  RunFrame();
  EXPECT_EQ(Contents(Near.uid().Value), "Wood:50 - - -");
}

// He dies when he walks too far from the balloon.
TEST_F(MissionCourseTest, GivesNothingWhereThePlayerMayNotGo) {
  const core::settings::MapVo map{.SafeAreaRadius = 13};
  // The context is given only the address of the settings, and these hold the address of the map,
  // so both must live until the last frame of the test.
  core::settings::MatchSettings settings{.MapSettings = &map};
  Contexts.match().ReplaceSettings(&settings);
  // The radius of 13 lets in the crates at 1 and 2.5 and shuts out Far at 5, where the player
  // stands. Of the two left, the reward goes to the farther one, Near, and the gold of the next
  // quest to the nearer one, this one.
  const ecs::GameEntity& middle = AddCrate(*First, {2.5f, 0, 0});
  Player->ReplacePosition(Far.position().Value);
  std::vector<MissionQuestVo> quests = FlintThenGold();
  quests[0].CompleteActions[1].AddItemInDropContainerCa->SpawnPoint.reset();
  Read(quests);
  FindFlint();
  RunFrame();
  RunFrame();
  EXPECT_EQ(Contents(Near.uid().Value), "Wood:50 - - -");
  EXPECT_EQ(Contents(middle.uid().Value), "GoldBar:2 - - -") << "the nearest is too far out";
}

TEST_F(MissionCourseTest, WhatWasPickedUpBeforeCounts) {
  // Clears the first oasis of everything but its crates, as if the player had already been through
  // it. The quest must then be complete without any further find.
  for (ecs::GameEntity& thing : Game.GetEntitiesWithParent(First->uid().Value))
    if (!thing.isDropContainer()) thing.isDestroyed(true);
  Read(FlintThenGold());
  EXPECT_EQ(StatusOf(11), "Completed");
}

// Takes one of two things, ends the game, and then once more in the very frame in which he takes the other.
TEST_F(MissionCourseTest, GivesNothingTwice) {
  Read({{.ObtainMultipleItemsFromDropContainerQb = {ObjectType::Cloth, ObjectType::Gear},
         .PreStartActions = {{.AddItemInNearestDropContainerPsa = ecs::ItemVo{ObjectType::Cloth, 3}},
                             {.AddItemInNearestDropContainerPsa = ecs::ItemVo{ObjectType::Gear, 3}}},
         .CompleteActions = {{.AddRecordToNotesDiaryCa = RecordForDiary{2}}}}});
  EXPECT_EQ(Contents(Near.uid().Value), "Cloth:3 Gear:3 - -");
  // One of two wanted things is taken, which is progress worth saving at once, although the quest
  // goes on.
  Obtain(ObjectType::Cloth, ecs::ItemToContainerSource::DropContainer);
  EXPECT_EQ(Saves(), 1);

  // Makes a new world around the stored records. The crate has to stand before the frame runs, so
  // that the quest has a place for its things. The old crates are gone with the Reset, hence the
  // new one is returned.
  const auto startAgain = [this]() -> const ecs::GameEntity& {
    Scene.Get<ecs::IBootstrap>().Reset();
    ecs::GameEntity& player = Make();
    player.isPlayer(true);
    player.AddPosition(Vector3());
    AddOases();
    const ecs::GameEntity& crate = AddCrate(*First, {1, 0, 0});
    RunFrame();
    return crate;
  };
  const ecs::GameEntity& crate = startAgain();
  // The cloth was taken before the restart, so just the gear is laid down again.
  EXPECT_EQ(Contents(crate.uid().Value), "Gear:3 - - -");
  EXPECT_TRUE(crate.hasMarked());
  const auto& wanted = Scene.Get<game::items::IWantedItems>();
  EXPECT_TRUE(wanted.IsWanted(ObjectType::Gear));
  EXPECT_FALSE(wanted.IsWanted(ObjectType::Cloth)) << "he has it";
  Obtain(ObjectType::Gear, ecs::ItemToContainerSource::DropContainer);

  // The last find is recorded, but what follows from it has not happened yet when the game ends.
  // The next start must make up for it, and do so once: the page count goes from 0 to 1.
  EXPECT_EQ(Pages(), 0);
  EXPECT_FALSE(startAgain().hasMarked());
  EXPECT_EQ(StatusOf(11), "Completed");
  EXPECT_EQ(MissionStatus(), "Completed");
  EXPECT_EQ(Pages(), 1);
}

// His bag has room for three things, and the crate holds five.
TEST_F(MissionCourseTest, WhatAnyOfThemAsksForIsTakenFirst) {
  // The five things fill slots 0 to 4 in this order, with wood in front, so a plain move from the
  // first slot on would take the wrong ones.
  Near.ReplaceCapacity(5);
  for (int slot = 0; const ObjectType type : {ObjectType::Wood, ObjectType::Gear, ObjectType::Fiber,
                                              ObjectType::Cloth, ObjectType::GoldBar})
    Put(Near.uid().Value, slot++, type, 3);
  ReadBoth({.ObtainMultipleItemsFromDropContainerQb = {ObjectType::Cloth, ObjectType::Gear}},
           {.ObtainItemFromDropContainerQb = ObjectType::GoldBar});
  // The stone takes one slot of the bag and leaves three, exactly enough for the gear, the cloth
  // and the gold that the two missions want.
  Put(Bag, 0, ObjectType::Stone, 20);
  Service().MoveItemsFromOneContainerToAnother(Near.uid().Value, Bag,
                                               ecs::ItemToContainerSource::DropContainer, 1);
  RunFrame();
  EXPECT_EQ(Contents(Bag), "Stone:20 Gear:3 Cloth:3 GoldBar:3");
  EXPECT_EQ(Contents(Near.uid().Value), "Wood:3 - Fiber:3 - -");
}

// The player uses the crates of an oasis as his own.
TEST_F(MissionCourseTest, AFullCrateGetsRoomForWhatAQuestGives) {
  // Both crates are full to the last of their four slots, so there is no other crate to turn to.
  for (const ecs::GameEntity* crate : {&Near, &Far})
    for (int slot = 0; slot < 4; ++slot) Put(crate->uid().Value, slot, ObjectType::Wood, 20);
  Read({{.ObtainMultipleItemsFromDropContainerQb = {ObjectType::Cloth, ObjectType::Gear},
         .PreStartActions = {{.AddItemInNearestDropContainerPsa = ecs::ItemVo{ObjectType::Cloth, 3}},
                             {.AddItemInNearestDropContainerPsa = ecs::ItemVo{ObjectType::Gear, 3}}}}});
  // The player's wood stays where it was, and the crate grows to six slots.
  EXPECT_EQ(Contents(Near.uid().Value), "Wood:20 Wood:20 Wood:20 Wood:20 Cloth:3 Gear:3");
}

// An oasis that rises for the first time in a new game does not have the things of the old one.
TEST_F(MissionCourseTest, FillsTheCratesOfAnOasisThatComesLate) {
  // Without a crate the quest still starts, with its gold not yet laid anywhere.
  for (ecs::GameEntity* crate : {&Near, &Far}) crate->isDestroyed(true);
  Read({FlintThenGold()[1]});
  EXPECT_EQ(StatusOf(11), "Running");
  const ecs::GameEntity& late = AddCrate(*First, {1, 0, 0});
  // The return of the oasis is what makes the running quest look for a crate again.
  Return(*First);
  EXPECT_EQ(Contents(late.uid().Value), "GoldBar:2 - - -");
}

TEST_F(MissionCourseTest, MarksWhatComesIntoSightWhileItRuns) {
  Read(FlintThenGold());
  // Makes a thing with an oasis as its parent, or with none, and tells whether it is marked after
  // one frame. The flag for its appearance is set last, when type, place and parent are known.
  const auto comesIntoSight = [this](ObjectType type, const ecs::GameEntity* home) {
    ecs::GameEntity& thing = Make();
    thing.AddObjectType(type);
    thing.AddPosition(Vector3());
    if (home) thing.AddParent(home->uid().Value);
    thing.isInstantiate(true);
    RunFrame();
    return thing.hasMarked();
  };
  EXPECT_FALSE(comesIntoSight(ObjectType::Flint, nullptr)) << "who walks so far out on the sand dies";
  EXPECT_TRUE(comesIntoSight(ObjectType::Flint, First));
  // The running quest asks for flint, so wood in the same oasis stays unmarked.
  EXPECT_FALSE(comesIntoSight(ObjectType::Wood, First));
}

TEST_F(MissionCourseTest, MarksWhatEachOfTwoMissionsAsksFor) {
  // An enemy in each oasis from the beginning gives both quests something to kill when they start.
  for (const ecs::GameEntity* home : {First, Second}) AddEnemy(*home);
  ReadBoth({.LocationName = "Oasis_second", .KillAllHostilesInLocationQb = true},
           {.LocationName = "Oasis_first", .KillAllHostilesInLocationQb = true});
  // The oases are crossed with the order of the missions: quest 21 belongs to the first and 11 to
  // the second. A mark taken from whichever quest comes first would have the wrong number.
  for (const auto& [home, quest] : {std::pair(First, 21), std::pair(Second, 11)}) {
    ecs::GameEntity& enemy = AddEnemy(*home);
    enemy.AddPosition(Vector3());
    enemy.isInstantiate(true);
    RunFrame();
    ASSERT_TRUE(enemy.hasMarked());
    EXPECT_EQ(enemy.marked().Info.QuestId, quest);
  }
}

TEST_F(MissionCourseTest, ThePanelTellsOfTheNearestOasis) {
  for (const ecs::GameEntity* home : {First, Second}) AddEnemy(*home);
  ReadBoth({.LocationName = "Oasis_second", .KillAllHostilesInLocationQb = true},
           {.LocationName = "Oasis_first", .KillAllHostilesInLocationQb = true});
  // The distance grows with each round. The second oasis goes to 200, which leaves the first one
  // nearest and shows quest 21; then the first goes to 300, and quest 11 is shown.
  float way = 100;
  for (const auto& [far, shown] : {std::pair(Second, 21), std::pair(First, 11)}) {
    Panel.Shown.clear();
    far->transform().Value->SetPosition({0, 0, way += 100});
    for (int frame = 0; frame < 2; ++frame) RunFrame();
    // Two frames may write one entry only, so the panel must not be filled anew while nothing
    // changes.
    EXPECT_EQ(Panel.Shown, "show" + std::to_string(shown) + " ");
  }
}

TEST_F(MissionCourseTest, ACrateForTwoMissionsKeepsItsMarkWhenOneIsDone) {
  // One crate holds what both missions want, so one mark has to serve two quests.
  Put(Near.uid().Value, 0, ObjectType::GoldBar, 1);
  Put(Near.uid().Value, 1, ObjectType::Rope, 1);
  ReadBoth({.ObtainItemFromDropContainerQb = ObjectType::GoldBar},
           {.ObtainItemFromDropContainerQb = ObjectType::Rope});
  ASSERT_TRUE(Near.hasMarked());
  FindGold();
  RunFrame();
  ASSERT_TRUE(Near.hasMarked());
  // When the gold quest is done, the mark passes to the rope quest instead of vanishing; it goes
  // when that one is done too.
  EXPECT_EQ(Near.marked().Info.QuestId, 21);
  Obtain(ObjectType::Rope, ecs::ItemToContainerSource::DropContainer);
  RunFrame();
  EXPECT_FALSE(Near.hasMarked());
}

TEST_F(MissionCourseTest, EndsAlsoWhenAnotherGoesOnInThatFrame) {
  Write({{.CollectLootQb = ecs::ItemVo{ObjectType::Flint, 1}}});
  // The braces around 2 and the quest make two copies of it, which then get numbers of their own.
  // All three quests thus wait for the same flint.
  core::settings::MissionVo longer{.Name = "Longer", .Id = 2, .Quests = {2, Missions.Data[0].Quests[0]}};
  longer.Quests[0].Id = 21;
  longer.Quests[1].Id = 22;
  Missions.Data.push_back(longer);
  for (const std::int64_t id : {1, 2}) Contexts.mission().CreateEntity().AddCreateMission(id);
  RunFrame();
  // One find completes 11 and 21 in the same frame. Mission 1 has nothing left and must end,
  // although mission 2 still has quest 22 before it.
  FindFlint();
  EXPECT_EQ(StatusOf(21), "Completed");
  EXPECT_EQ(StatusOf(22), "Created");
  EXPECT_EQ(MissionStatus(), "Completed");
}

TEST_F(MissionCourseTest, LeavesPanelAndMarksToAnotherMissionThatStillRuns) {
  // The gold lies in the crate beforehand, so the second mission has something to mark from the
  // start.
  Put(Near.uid().Value, 0, ObjectType::GoldBar, 1);
  ReadBoth({.CollectLootQb = ecs::ItemVo{ObjectType::Flint, 1}},
           {.ObtainItemFromDropContainerQb = ObjectType::GoldBar});
  Panel.Shown.clear();
  FindFlint();
  EXPECT_EQ(StatusOf(11), "Completed");
  RunFrame();
  EXPECT_TRUE(Near.hasMarked()) << "the other one's gold is still there";
  EXPECT_EQ(MissionStatus(), "Completed");
  // The panel ticks off the finished quest and then turns to the one that still runs, without
  // becoming empty in between.
  EXPECT_EQ(Panel.Shown, "tick11 show21 ");
}

TEST_F(MissionCourseTest, ShowsWhatCanBeDoneHereWhenAnotherStartsFarAway) {
  // No oasis has the second name here. That quest runs all the same, but the panel keeps to the
  // one that can be done.
  ReadBoth({.LocationName = "Oasis_first", .EnterLocationQb = true},
           {.LocationName = "Oasis_away", .EnterLocationQb = true});
  EXPECT_EQ(StatusOf(21), "Running");
  EXPECT_EQ(Panel.Shown, "show11 ");
}

// Stored holds the statuses of the quests from 11 on before the start, and may be empty when no
// quest was recorded yet. Then holds those of all three quests after it.
struct Restart {
  const char* Name;
  std::vector<EQuestStatus> Stored;
  std::vector<EQuestStatus> Then;
  EMissionStatus Mission = EMissionStatus::Running;
  bool IsOasisThere = false;  // after a crash
};

struct EachRestart : MissionsTest, testing::WithParamInterface<Restart> {};

// The records are all that is left, in a new game as well.
TEST_P(EachRestart, GoesOnWhereThePlayerWas) {
  // Three equal quests get the numbers 11 to 13, so that the cases differ in their records alone.
  Write(std::vector<MissionQuestVo>(3, {.EnterLocationQb = true}));
  Scene.Get<IMissionPersistenceService>().SaveMission(
      {.Id = 1, .RecordIndexes = {2}, .Status = EMissionStatus::Running});
  // A record for a mission that the settings lack must cost one logged error and leave mission 1
  // untouched.
  Scene.Get<IMissionPersistenceService>().SaveMission({.Id = 99, .Status = EMissionStatus::Running});
  for (std::int64_t id = 11; const EQuestStatus status : GetParam().Stored)
    Quests().SaveQuest({.Id = id++, .MissionId = 1, .Status = status});
  const int errors = engine::LoggedErrorCount();
  Scene.Get<ecs::IBootstrap>().Reset();
  EXPECT_EQ(engine::LoggedErrorCount(), errors + 1) << "the settings have no mission 99";
  // The oasis is added after the Reset and before the first frame, as part of the world that was
  // saved.
  if (GetParam().IsOasisThere) AddOasis("Oasis_first", {10, 0, 0});

  // Three frames leave time for what a start sets off, and would also show a quest that wrongly
  // goes further.
  for (int i = 0; i < 3; ++i) RunFrame();
  std::vector<EQuestStatus> then;
  for (std::int64_t id = 11; id < 14; ++id) then.push_back(*Quests().GetQuestStatus(id));
  EXPECT_EQ(then, GetParam().Then);
  EXPECT_EQ(Scene.Get<IMissionPersistenceService>().GetPersistenceMission(1)->Status, GetParam().Mission);
}

using enum EQuestStatus;
// A first quest that was stopped begins again at once, while a later one waits for its oasis.
// BetweenTwo is an end of the game after quest 11 was completed and before 12 began, so 12 has to
// start. AfterTheLast has no quest left, and what remains is to complete the mission itself.
INSTANTIATE_TEST_SUITE_P(
    Missions, EachRestart,
    testing::Values(Restart{"Running", {Completed, Running, Created}, {Completed, Running, Created}},
                    Restart{"JustBegun", {}, {Running, Created, Created}},
                    Restart{"FirstStopped", {Stopped, Created, Created}, {Running, Created, Created}},
                    Restart{"LaterStopped", {Completed, Stopped, Created}, {Completed, Stopped, Created}},
                    Restart{"LaterStoppedBesideItsOasis",
                            {Completed, Stopped, Created},
                            {Completed, Running, Created},
                            EMissionStatus::Running,
                            true},
                    Restart{"BetweenTwo", {Completed, Created, Created}, {Completed, Running, Created}},
                    Restart{"AfterTheLast",
                            {Completed, Completed, Completed},
                            {Completed, Completed, Completed},
                            EMissionStatus::Completed}),
    [](const auto& info) { return std::string(info.param.Name); });

// After a power cut the saved world may still have the oasis that had left when the record was written.
TEST_F(MissionCourseTest, AStoppedQuestGoesOnAtOnceWhereItsOasisIsThere) {
  Write(std::vector<MissionQuestVo>(2, {.EnterLocationQb = true}));
  Scene.Get<IMissionPersistenceService>().SaveMission({.Id = 1, .Status = EMissionStatus::Running});
  Quests().SaveQuest({.Id = 11, .MissionId = 1, .Status = Completed});
  Quests().SaveQuest({.Id = 12, .MissionId = 1, .Status = Stopped});
  Scene.Get<ecs::IBootstrap>().Reset();
  // Both oases are there before the first frame, and that one frame has to be enough, without a
  // request to start the quests.
  AddOases();
  RunFrame();
  EXPECT_EQ(StatusOf(12), "Running");
}

TEST_F(MissionCourseTest, CanBeStopped) {
  Read(FlintThenGold());
  // The request names the mission, and its running quest has to go with it, so that no quest
  // entity is left behind.
  Contexts.mission().CreateEntity().AddStopMission(1);
  RunFrame();
  EXPECT_EQ(MissionStatus(), "Stopped");
  EXPECT_EQ(CountQuests(), 0);
  EXPECT_EQ(Told.back(), "mission stopped");
}

}  // namespace
}  // namespace quests
