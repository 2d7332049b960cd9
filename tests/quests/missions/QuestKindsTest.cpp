/*
 * Checks for each kind of quest which deeds complete it, which things it points the player to, and
 * when it is complete from the start. A table pairs each kind with deeds that must leave it
 * running and the one that ends it, and a single parameterised test plays them through. Further
 * tests cover marks, the choice among several crates or pieces of loot, and quests that lead to
 * the letter of another mission. Quests are mostly started through Read or a CreateMission entity,
 * and a StartQuest entity makes a quest be judged again.
 */
#include "core/settings/MapVo.h"
#include "core/settings/MatchSettings.h"
#include "ecs/model/action/SpawnEnemy.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/Location.h"
#include "ecs/model/game/Note.h"
#include "ecs/model/game/NoteModel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/match/Settings.h"
#include "ecs/model/quest/StartQuest.h"
#include "game/INoteModel.h"
#include "game/items/CraftSignals.h"
#include "quests/IQuestBuilder.h"
#include "quests/missions/MissionsTest.h"

namespace quests {
namespace {

using core::settings::MissionQuestVo;
using ecs::GameEntity;
using ecs::ItemToContainerSource;
using ecs::ObjectType;

// Two crates and two enemies in the first oasis, and one of each in the second.
struct QuestKindsTest : MissionsTest {
  // With the player at the origin, Trunk is 11 away, Crate 15 and Elsewhere 10. The crate nearest
  // to him is thus in the other oasis, which lets tests tell a preference for the quest's oasis
  // from one for short ways.
  GameEntity& Trunk = AddCrate(*First, {1, 0, 0});
  GameEntity& Crate = AddCrate(*First, {5, 0, 0});
  GameEntity& Elsewhere = AddCrate(*Second, {0, 0, 0});
  GameEntity& Beetle = AddEnemy(*First);
  GameEntity& Other = AddEnemy(*First);
  GameEntity& Foreigner = AddEnemy(*Second);

  void Enter(const std::string& name) { Signals.Fire(signals::SignalEnterLocation{.LocationName = name}); }
  void Open(const GameEntity& crate) { Signals.Fire(signals::SignalOpenDropContainer{crate.uid().Value}); }
  // The flag is set before the signal, so that whoever hears of the kill already finds the enemy
  // dead.
  void Kill(GameEntity& enemy) {
    enemy.isDead(true);
    Signals.Fire(signals::SignalDealDamageEnemy{.EnemyUid = enemy.uid().Value, .EnemyKilled = true});
  }
  // The enemy stays alive: no dead flag is set and EnemyKilled keeps its default.
  void Hurt(GameEntity& enemy) {
    Signals.Fire(signals::SignalDealDamageEnemy{.EnemyUid = enemy.uid().Value});
  }
  // Returns the things that the quest marks for the player.
  std::vector<const GameEntity*> Marked() {
    std::vector<const GameEntity*> marked;
    // Takes marks of any quest, so an empty result means that nothing at all is marked.
    for (const GameEntity& entity : Game.GetGroup(ecs::GameMatcher::Marked())) marked.push_back(&entity);
    return marked;
  }
};

// The deeds take the fixture as an argument because the table is built before any test's fixture
// exists.
struct Kind {
  const char* Name;
  MissionQuestVo Quest;
  // Played in order on the same world, so their effects add up. The quest must still be running
  // after each.
  std::vector<std::function<void(QuestKindsTest&)>> NotYet;
  // Supplies what is still missing after all of NotYet, and must complete the quest by itself.
  std::function<void(QuestKindsTest&)> Done;
};

const auto FromCrate = ItemToContainerSource::DropContainer;
const auto FromSand = ItemToContainerSource::Loot;
using T = QuestKindsTest;

// Loot ends with one signal of AddedCount 1, though its ItemVo holds 3; type, source and inventory
// must all fit. In Enemies, Other is dead and Beetle merely hurt before the last deed, so Beetle's
// death is what counts. ThingsInCrates gets Cloth twice, which does not make up for Gear, and Gear
// from the sand does not count either. Crate looks for the crate closest to a place within the
// oasis: from {2, 0, 0}, Trunk at {1, 0, 0} is 1 away and Crate at {5, 0, 0} is 3 away.
const Kind Kinds[] = {
    {"Loot",
     {.CollectLootQb = ecs::ItemVo{ObjectType::Flint, 3}},
     {[](T& t) { t.Obtain(ObjectType::Wood, FromSand); },
      [](T& t) { t.Obtain(ObjectType::Flint, FromCrate); }, [](T& t) { t.Obtain(ObjectType::Flint, {}); },
      [](T& t) { t.Obtain(ObjectType::Flint, FromSand, false); }},
     [](T& t) { t.Obtain(ObjectType::Flint, FromSand); }},
    {"Place",
     {.EnterLocationQb = true},
     {[](T& t) { t.Enter("Oasis_second"); }},
     [](T& t) { t.Enter("Oasis_first"); }},
    {"Enemies",
     {.KillAllHostilesInLocationQb = true},
     {[](T& t) { t.Kill(t.Foreigner); }, [](T& t) { t.Kill(t.Other); }, [](T& t) { t.Hurt(t.Beetle); }},
     [](T& t) { t.Kill(t.Beetle); }},
    {"ThingInACrate",
     {.ObtainItemFromDropContainerQb = ObjectType::GoldBar},
     {[](T& t) { t.Obtain(ObjectType::GoldBar, FromSand); }},
     [](T& t) { t.Obtain(ObjectType::GoldBar, FromCrate); }},
    {"ThingsInCrates",
     {.ObtainMultipleItemsFromDropContainerQb = {ObjectType::Cloth, ObjectType::Gear}},
     {[](T& t) { t.Obtain(ObjectType::Cloth, FromCrate); },
      [](T& t) { t.Obtain(ObjectType::Cloth, FromCrate); },
      [](T& t) { t.Obtain(ObjectType::Gear, FromSand); }},
     [](T& t) { t.Obtain(ObjectType::Gear, FromCrate); }},
    {"Crate",
     {.OpenDropContainerQb = engine::Vector3{2, 0, 0}},
     {[](T& t) { t.Open(t.Crate); }, [](T& t) { t.Open(t.Elsewhere); }},
     [](T& t) { t.Open(t.Trunk); }},
};

struct EachKind : QuestKindsTest, testing::WithParamInterface<Kind> {};

TEST_P(EachKind, IsCompletedOnlyByWhatItAsksFor) {
  // The second quest has the same goal as the kind "Place". Entering the first oasis there must
  // complete 11 and leave 12 alone, since 12 was not running when the signal came.
  Read({GetParam().Quest, {.EnterLocationQb = true}});
  ASSERT_EQ(StatusOf(11), "Running");
  for (std::size_t i = 0; i < GetParam().NotYet.size(); ++i) {
    GetParam().NotYet[i](*this);
    EXPECT_EQ(StatusOf(11), "Running") << "after deed " << i;
  }
  GetParam().Done(*this);
  EXPECT_EQ(StatusOf(11), "Completed");
  EXPECT_EQ(StatusOf(12), "Created") << "it has not been started";
  // Completing a quest must also take its marks off the things it pointed to.
  EXPECT_TRUE(Marked().empty());
}

// GoogleTest builds test names from these, so each Name in the table must be unique and free of
// spaces and punctuation.
INSTANTIATE_TEST_SUITE_P(Quests, EachKind, testing::ValuesIn(Kinds),
                         [](const auto& info) { return std::string(info.param.Name); });

TEST_F(QuestKindsTest, AThingKeepsTheMarkOfAnotherQuest) {
  Read({{.CollectLootQb = ecs::ItemVo{ObjectType::Flint, 3}}});
  ASSERT_EQ(StatusOf(11), "Running");
  // Both pieces appear while the quest is already running, so marking cannot be limited to what
  // lay there at its start.
  GameEntity& plain = Make();
  GameEntity& marked = Make();
  // No quest here has the number 77, so a mark that still shows it was left untouched.
  marked.AddMarked(ecs::MarkerInfo{.QuestId = 77});
  for (GameEntity* flint : {&plain, &marked}) {
    flint->AddObjectType(ObjectType::Flint);
    flint->AddPosition(Vector3());
    flint->AddParent(First->uid().Value);
    flint->AddLink(nullptr);
  }
  RunFrame();
  EXPECT_EQ(plain.marked().Info.QuestId, 11);
  EXPECT_EQ(marked.marked().Info.QuestId, 77);
}

TEST_F(QuestKindsTest, ThePlayerIsShownWhereItIs) {
  // Builds a model for a mission with just this quest and asks its builder directly. The quest is
  // not started, so no marks or statuses play a part, and one test can try many quests on the same
  // world.
  const auto shows = [this](MissionQuestVo quest) {
    quest.LocationName = "Oasis_first";
    const core::settings::MissionVo mission{.Quests = {quest}};
    const MissionModel model(mission, {Game, Contexts.match(), Contexts.quest(), Contexts.mission(), Action,
                                       Signal, Signals, Quests()});
    return model.QuestBuilders()[0]->GetAllQuestItems();
  };
  using testing::ElementsAre;
  using testing::IsEmpty;
  GameEntity& farOut = Make();
  GameEntity& farther = Make();
  GameEntity& flint = Make();
  for (GameEntity* thing : {&farther, &flint}) thing->AddParent(First->uid().Value);
  for (GameEntity* thing : {&farOut, &farther, &flint}) {
    thing->AddObjectType(ObjectType::Flint);
    // Seen from the origin, flint and farOut are 1 away and farther about 3.16. farOut has no
    // parent, so it must be left out although it is as near as flint.
    thing->AddPosition(Vector3{thing == &farther ? 3.0f : 0, 0, 1});
    thing->isInstantiate(true);
  }
  RunFrame();
  // Belongs to the first oasis like Beetle and Other, yet must be missing from the enemies shown
  // below.
  GameEntity& seeker = AddEnemy(*First);
  seeker.AddEnemyType(ecs::EEnemyType::Seeker);

  EXPECT_THAT(shows({.CollectLootQb = ecs::ItemVo{ObjectType::Flint, 1}}), ElementsAre(&flint));
  EXPECT_THAT(shows({.CollectLootQb = ecs::ItemVo{ObjectType::Wood, 1}}), IsEmpty());
  const core::settings::MapVo map{.SafeAreaRadius = 2};
  core::settings::MatchSettings settings{.MapSettings = &map};
  Contexts.match().ReplaceSettings(&settings);
  // The player now stands on farther, so distance alone would choose it. With a safe radius of 2
  // it lies outside at about 3.16 from the origin, while flint at 1 lies inside.
  Player->ReplacePosition(farther.position().Value);
  EXPECT_THAT(shows({.CollectLootQb = ecs::ItemVo{ObjectType::Flint, 1}}), ElementsAre(&flint))
      << "the way to the other one kills";
  Player->ReplacePosition(Vector3());
  // The context was given a pointer to a local variable, so the settings are taken out before the
  // test ends. The checks below also run without a safe area.
  Contexts.match().RemoveSettings();
  EXPECT_THAT(shows({.KillAllHostilesInLocationQb = true}), ElementsAre(&Beetle, &Other));
  // The place is relative to the oasis: Crate at {5, 0, 0} is 1 away from it and Trunk at {1, 0,
  // 0} is 3 away. Measured in world positions, Trunk would win.
  EXPECT_THAT(shows({.OpenDropContainerQb = Vector3{4, 0, 0}}), ElementsAre(&Crate));

  const MissionQuestVo gold{.ObtainItemFromDropContainerQb = ObjectType::GoldBar};
  EXPECT_THAT(shows(gold), IsEmpty());
  Put(Elsewhere.uid().Value, 0, ObjectType::GoldBar, 1);
  EXPECT_THAT(shows(gold), ElementsAre(&Elsewhere)) << "it will do, where the oasis has none";
  Put(Crate.uid().Value, 0, ObjectType::GoldBar, 1);  // farther from the player
  // Elsewhere is nearer, 10 against 15, but a crate in the quest's own oasis comes first.
  EXPECT_THAT(shows(gold), ElementsAre(&Crate));
  Put(Trunk.uid().Value, 0, ObjectType::GoldBar, 1);  // nearer to the player
  EXPECT_THAT(shows(gold), ElementsAre(&Trunk));
  Trunk.isLocked(true);  // it has some by chance, and costs coins
  EXPECT_THAT(shows(gold), ElementsAre(&Crate));

  const MissionQuestVo both{.ObtainMultipleItemsFromDropContainerQb = {ObjectType::Cloth, ObjectType::Gear}};
  Put(Trunk.uid().Value, 1, ObjectType::Cloth, 1);
  Put(Crate.uid().Value, 1, ObjectType::Gear, 1);
  // Each crate holds one of the two things, and a single crate must have both to be shown.
  EXPECT_THAT(shows(both), IsEmpty());
  Put(Crate.uid().Value, 2, ObjectType::Cloth, 2);
  Put(Trunk.uid().Value, 2, ObjectType::Gear, 1);
  // Both crates now hold both things. Trunk is nearer but still locked from above, so Crate is
  // chosen.
  EXPECT_THAT(shows(both), ElementsAre(&Crate));
}

// After a restart he may do the step before it in any oasis.
TEST_F(QuestKindsTest, IsCompletedAtOnceWhereThePlayerIs) {
  Player->AddLocation(Second->uid().Value);
  Read({{.LocationName = "Oasis_first", .EnterLocationQb = true}});
  EXPECT_EQ(StatusOf(11), "Running");
  // The location changes without a SignalEnterLocation, so it is the new start of the quest that
  // has to notice where the player is.
  Player->ReplaceLocation(First->uid().Value);
  Contexts.quest().CreateEntity().AddStartQuest(11);
  EXPECT_EQ(StatusOf(11), "Completed");
}

struct LetterTest : QuestKindsTest {
  // The first mission leads to the letter of the second.
  LetterTest() {
    // Write numbers the quests first, and the second mission then copies them. Its quest therefore
    // needs another number, 21, and loses the letter so that it does not lead on to a further
    // mission.
    Write({{.EnterLocationQb = true, .LetterOfMission = 2}});
    Missions.Data.push_back({.Name = "Other", .Id = 2, .Quests = {Missions.Data[0].Quests}});
    Missions.Data[1].Quests[0].Id = 21;
    Missions.Data[1].Quests[0].LetterOfMission = 0;
    // No frame is run here, so a test can still change the world before the mission is created.
    Contexts.mission().CreateEntity().AddCreateMission(1);
  }
};

// A note that belongs to mission 2, the one that quest 11 leads to. Transform throws, so a test
// fails if the code under test asks for the letter's place in the scene. The triggers are returned
// by reference and so need a member to live in.
struct Letter : game::INoteModel {
  std::int64_t MissionId() const override { return 2; }
  engine::scene::Object& Transform() const override { throw engine::Error("lies nowhere"); }
  const std::vector<INoteCreationTrigger*>& CreationTriggers() const override { return None; }
  std::vector<INoteCreationTrigger*> None;
};

TEST_F(LetterTest, IsWhatEndsTheQuestWhereItAwaitsThePlayer) {
  Letter model;
  GameEntity& letter = Make();
  letter.AddNote("Oasis_first");
  letter.AddNoteModel(&model);
  letter.AddMarked(ecs::MarkerInfo{});  // as each new letter is
  Enter("Oasis_first");
  EXPECT_EQ(StatusOf(11), "Running");
  // The first entry came before the quest had been created, this one comes while it runs. Neither
  // may end it, because the letter is still lying there.
  Enter("Oasis_first");
  EXPECT_EQ(StatusOf(11), "Running");
  ASSERT_THAT(Marked(), testing::ElementsAre(&letter));
  // The letter's mark had default contents, and the quest puts its own number there, unlike a mark
  // that carries 77.
  EXPECT_EQ(letter.marked().Info.QuestId, 11);
  // Taking the letter is played as two things in one frame: the note goes away and its mission is
  // asked for.
  letter.isDestroyed(true);
  Contexts.mission().CreateEntity().AddCreateMission(2);
  RunFrame();
  EXPECT_EQ(StatusOf(11), "Completed");
}

// Older games ended the mission when he came to the letter's oasis.
TEST_F(LetterTest, IsAGoalAgainForWhoLeftWithoutIt) {
  // Creates mission 1 and its quest, so that there are records whose status can be changed.
  RunFrame();
  auto& missions = Scene.Get<IMissionPersistenceService>();
  // Writes both as completed, as an old save would have them, then resets and runs a frame. The
  // result reads quest first, then mission. The service reference is used again after the reset.
  const auto startAgain = [&] {
    missions.SetMissionStatus(1, ecs::EMissionStatus::Completed);
    Quests().SetQuestStatus(11, ecs::EQuestStatus::Completed);
    Scene.Get<ecs::IBootstrap>().Reset();
    RunFrame();
    return StatusOf(11) + " " + MissionStatus();
  };
  // Mission 2 has no record, which means that the letter was not taken, so quest and mission are
  // both reopened.
  EXPECT_EQ(startAgain(), "Running Running");
  // A record of mission 2 is the proof that the player has the letter, and the old completion then
  // stands.
  missions.SaveMission({.Id = 2, .Status = ecs::EMissionStatus::Running});
  EXPECT_EQ(startAgain(), "Completed Completed");
}

TEST_F(LetterTest, IsNoGoalOnceThePlayerHasIt) {
  EXPECT_EQ(StatusOf(11), "Running");
  // There is no letter entity in this test. Mission 2 and the new start are asked for together,
  // and the quest must find the mission there when it is judged.
  Contexts.mission().CreateEntity().AddCreateMission(2);
  Contexts.quest().CreateEntity().AddStartQuest(11);
  EXPECT_EQ(StatusOf(11), "Completed");
}

TEST_F(QuestKindsTest, IsCompletedAtOnceWithoutLivingEnemiesOfTheOasis) {
  // They die without a signal, so the quest has to look for living enemies when it starts.
  for (GameEntity* enemy : {&Beetle, &Other}) enemy->isDead(true);
  AddEnemy(*First).ReplaceOwner(ecs::Uid(12345));  // it has outlived its oasis
  // An enemy still to come holds up the quest of its own oasis, and this one is bound for the
  // second.
  Action.CreateEntity().AddSpawnEnemy(Second->uid().Value);
  Read({{.KillAllHostilesInLocationQb = true}});
  EXPECT_EQ(StatusOf(11), "Completed");
}

TEST_F(QuestKindsTest, AnOasisIsNotQuietBeforeItsEnemiesHaveCome) {
  // Foreigner dies as well, so the spawn awaited in the first oasis is all that can keep the quest
  // running.
  for (GameEntity* enemy : {&Beetle, &Other, &Foreigner}) enemy->isDead(true);
  ecs::ActionEntity& toCome = Action.CreateEntity();
  toCome.AddSpawnEnemy(First->uid().Value);
  Read({{.KillAllHostilesInLocationQb = true}});
  EXPECT_EQ(StatusOf(11), "Running");
}

}  // namespace
}  // namespace quests
