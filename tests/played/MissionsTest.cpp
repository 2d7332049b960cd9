/*
 * Plays the missions that are started by letters lying at the oases, and checks the quest panel,
 * the diary, the marks on things and the stored states. The fixture shortens the long way there:
 * it brings a chosen oasis to the player, sets his level, weakens beetles and empties crates. A
 * typical path is to bring an oasis, take its letter, close the diary that opens and then read
 * which quest runs. Many tests restart in between, and entity pointers taken before a restart
 * belong to the old game, so things are looked up afresh. Waits of six seconds before a restart
 * let the game save itself first.
 */
#include <filesystem>

#include "core/settings/IMissionBase.h"
#include "core/settings/IPlayerBase.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/QuestContext.h"
#include "ecs/model/QuestMatcher.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/action/PlayerLook.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Experience.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/Marked.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "ecs/model/quest/CompleteQuest.h"
#include "ecs/model/quest/QuestBuilder.h"
#include "ecs/model/signal/SignalOpenDropContainer.h"
#include "game/GameExtensions.h"
#include "game/items/IContainerService.h"
#include "game/items/IObjectFactory.h"
#include "game/world/IOasisSpawnService.h"
#include "played/PlayedWindows.h"
#include "quests/IMissionPersistenceService.h"
#include "quests/IQuestBuilder.h"
#include "quests/IQuestPersistenceService.h"
#include "quests/QuestExtensions.h"
#include "ui/diary/DiaryMissionsView.h"
#include "ui/framework/IWindowsController.h"
#include "ui/quests/QuestView.h"

namespace app {
namespace {

using ecs::EQuestStatus;
using ecs::GameEntity;
using ecs::GameMatcher;
using engine::Vector3;

// A player on the sand, to whom the oases come as they are.
struct MissionsTest : PlayedWindows {
  // Places in the spawn queue, counted from 0, so the fifth oasis has index 4.
  static constexpr int FirstOasis = 0, SecondOasis = 1, ThirdOasis = 2, FifthOasis = 4, SixthOasis = 5;

  // The base class is told not to start a game, so this constructor does it and then walks him
  // from the balloon to the sand.
  MissionsTest() : PlayedWindows(Starts::Later) {  // by the game's own numbers
    Start(false);
    Hold(Key::S, 2);
  }
  ecs::GameContext& Entities() { return Get<ecs::GameContext>(); }

  // The one at this place of the queue, instead of those that are there and their beetles. The player stands
  // at this point of it.
  GameEntity& Bring(int index, Vector3 standing) {
    for (const auto& kind : {GameMatcher::Oasis(), GameMatcher::Ai()})
      for (GameEntity& old : Entities().GetGroup(kind)) old.isDestroyed(true);
    // The destroyed ones need some frames to disappear. Without this wait First() below could
    // still return the old oasis.
    Wait(0.2f);
    Get<ecs::MatchContext>().ReplaceOasisSpawnIndex(index);
    const Vector3 feet = At("Player");
    // Subtracting the standing point puts him there. With the player at Z -8 and a standing point
    // of {0, 0, 6}, the oasis is made at Z -14, so he is 6 units from its origin. Its height is 0
    // whatever his own is.
    Get<game::world::IOasisSpawnService>().SpawnOasisByQueue(Vector3{feet.X, 0, feet.Z} - standing);
    Wait(0.5f);
    return *Entities().GetGroup(GameMatcher::Oasis()).First();
  }
  void ReachLevel(int level) {
    // Sets exactly the experience at which the level begins, then lets the game react to it.
    Player().ReplaceExperience(Get<core::settings::IPlayerBase>().GetExperienceByLevel(level));
    Wait(0.2f);
  }
  // Gives the nearest thing of this type, or null if there is none. Only entities that also have a
  // link are searched, as their transform is read for the distance.
  GameEntity* Find(ObjectType type) {
    GameEntity* nearest = nullptr;
    const auto distance = [this](const GameEntity& thing) {
      return Distance(thing.transform().Value->Position(), At("Player"));
    };
    for (GameEntity& thing :
         Entities().GetGroup(GameMatcher::AllOf(GameMatcher::ObjectType(), GameMatcher::Link())))
      if (thing.objectType().Value == type && (!nearest || distance(thing) < distance(*nearest)))
        nearest = &thing;
    return nearest;
  }
  // He looks at it and presses the key.
  void Take(const GameEntity* thing) {
    // Callers pass the result of Find() unchecked, so a missing thing ends the test with a message
    // instead of a null access.
    if (!thing) throw engine::Error("it does not lie here");
    LookAt(thing->transform().Value->Position() + Vector3{0, 0.1f, 0});
    Tap(Key::E);
    Wait(0.2f);
  }
  void Lay(ObjectType type, Vector3 from) {
    GameEntity& thing = Get<game::items::IObjectFactory>().Create(type);
    thing.AddPosition(At("Player") + from);
    thing.AddRotation(engine::Quaternion());
    // Set after position and rotation, so the thing has its place before it is asked to appear.
    thing.isInstantiate(true);
    Wait(0.2f);
  }
  // What the first letter asks for. The diary opens at what lay under it.
  void FindFlint() {
    Lay(ObjectType::Flint, {0, 0, -1.5f});
    Take(Find(ObjectType::Flint));
    EXPECT_EQ(Page(), "Mission_Letter 1");
    Tap(Key::Escape);
    // The finished quest needs a few seconds to give way to the next, and callers read Quest()
    // right afterwards.
    Wait(3);
  }
  void LookAt(Vector3 place) {
    // The direction runs from the camera and not from his feet, so nearby things on the ground are
    // hit too.
    Get<ecs::ActionContext>().CreateEntity().AddPlayerLook(
        engine::Quaternion::LookRotation(place - At("Camera")));
    Wait(0.2f);
  }
  ecs::EntitySet<GameEntity> Beetles() {
    return Entities().GetGroup(GameMatcher::AllOf(GameMatcher::Ai()).NoneOf(GameMatcher::Dead()));
  }
  // One after the other, each within his reach.
  void StrikeAllDown() {
    Get<game::items::IContainerService>().AddItem(ObjectType::StoneSpear, 1, 1,
                                                  Entities().equipmentEntity()->uid().Value);
    // The loop relies on this set following the world: a beetle that dies drops out, and First()
    // gives the next one.
    const auto beetles = Beetles();
    // At most a hundred blows, so a beetle that cannot be hit does not keep the test running for
    // ever.
    for (int blows = 0; blows < 100 && !beetles.IsEmpty(); ++blows) {
      // His health is refilled before every blow and the beetle keeps a single point, so he
      // survives and one hit is enough.
      Player().ReplaceHealth(100);
      beetles.First()->ReplaceHealth(1);
      const Vector3 near = At("Player") + Vector3{0, 0, 1.5f};
      game::MoveAtOnce(*beetles.First(), near);
      LookAt(near + Vector3{0, 0.5f, 0});
      Press(Key::MouseLeft);
      Wait(0.3f);
    }
  }
  // The marked one, if it has some: others may hold some by chance.
  GameEntity* FindCrateWith(ObjectType type, int atLeast = 1) {
    GameEntity* found = nullptr;
    for (GameEntity& crate : Entities().GetGroup(GameMatcher::DropContainer()))
      for (const GameEntity& stack : Entities().GetEntitiesWithInContainer(crate.uid().Value))
        if (stack.objectType().Value == type && stack.count().Value >= atLeast &&
            (!found || crate.hasMarked()))
          found = &crate;
    return found;
  }
  void LockAllCrates() {
    for (GameEntity& crate : Entities().GetGroup(GameMatcher::DropContainer())) {
      // Gives every crate a lock and a price, so one found open later must have been opened by the
      // mission.
      crate.isLocked(true);
      crate.ReplaceCoins(25);
    }
  }
  std::vector<GameEntity*> Marked() { return Entities().GetGroup(GameMatcher::Marked()).ToVector(); }
  // He goes there first.
  void Empty(GameEntity* crate) {
    if (!crate) throw engine::Error("no crate has it");
    game::MoveAtOnce(Player(), crate->transform().Value->Position() + Vector3{0, 0.3f, 1.2f});
    // Unlocked here and opened by a signal, so neither the lock nor his aim matters. A test that
    // cares about the lock has to check it before calling this.
    crate->isLocked(false);
    Get<ecs::SignalContext>().CreateEntity().AddSignalOpenDropContainer(crate->uid().Value);
    Wait(0.2f);
    Click("[DropContainer] Button - TakeAll");
    Wait(0.2f);
    while (Get<ui::IWindowsController>().Windows().front()->Name() != "Gameplay") Tap(Key::Escape);
  }
  // The newest page that the diary shows of his mission: "Mission_Kiln", then "Mission_Kiln 1".
  std::string Page() {
    // The diary shows only text, so the page is found by comparing it with the descriptions of
    // missions 1 to 4 and their additional records. A closed diary gives "", and an unknown text
    // is returned as it is, so that a failed check prints it.
    const auto& view = Get<ui::diary::DiaryMissionsView>();
    if (!view.Root->IsActive()) return "";
    const std::string text = view.MissionRecords.GetItems().front()->Description->Text();
    for (const std::int64_t id : {1, 2, 3, 4}) {
      const core::settings::MissionVo& mission = Get<core::settings::IMissionBase>().GetMissionModelById(id);
      if (mission.Texts.Description == text) return mission.Name;
      for (const auto& record : mission.Texts.AdditionalRecords)
        if (record.Description == text) return mission.Name + " " + std::to_string(record.Index);
    }
    return text;
  }
  // The name of the quest whose text the panel shows.
  std::string Quest() {
    const auto& view = Get<ui::quests::QuestView>();
    if (!view.Root->IsActive()) return "";
    // Works back from the text in the panel to the quest's name. Without a match the text itself
    // is returned, which makes a failure readable.
    for (const ecs::QuestEntity& quest : Get<ecs::QuestContext>().GetGroup(ecs::QuestMatcher::QuestBuilder()))
      if (quest.questBuilder().Value->Description() == view.DescriptionText->Text())
        return quest.questBuilder().Value->Name();
    return view.DescriptionText->Text();
  }
  EQuestStatus StatusOf(std::int64_t quest) {
    // A quest with no stored status counts as Created.
    return Get<quests::IQuestPersistenceService>().GetQuestStatus(quest).value_or(EQuestStatus::Created);
  }
  ecs::EMissionStatus MissionStatus(std::int64_t mission) {
    // Needs a stored record for the mission, since the result is used without a check.
    return Get<quests::IMissionPersistenceService>().GetPersistenceMission(mission)->Status;
  }
};

TEST_F(MissionsTest, TheFirstLetterLeadsFromOasisToOasis) {
  Bring(FirstOasis, {});
  EXPECT_EQ(Find(ObjectType::Note), nullptr) << "it waits for the second level";
  ReachLevel(2);
  Take(Find(ObjectType::Note));
  EXPECT_EQ(Find(ObjectType::Note), nullptr);
  EXPECT_EQ(Page(), "Mission_Letter");
  Tap(Key::Escape);
  Wait(0.5f);
  EXPECT_EQ(Quest(), "FirstFlint");
  EXPECT_EQ(Entities().GetGroup(GameMatcher::Marked()).Count(), 1);

  FindFlint();
  EXPECT_EQ(Quest(), "ToTheKiln");

  Start(false);
  EXPECT_EQ(Quest(), "ToTheKiln");
  // Puts him at the oasis but some way from its letter, so arriving and taking the letter can be
  // told apart.
  Bring(SecondOasis, {0, 0, 6});
  Wait(3);
  EXPECT_EQ(Quest(), "ToTheKiln") << "its letter is still there";
  ASSERT_EQ(Marked().size(), 1u);
  EXPECT_EQ(Marked()[0], Find(ObjectType::Note));
  Wait(6);  // the game has been saved since
  Start(false);
  Wait(3);
  // 102 is the quest ToTheKiln. The restart falls between his arrival and the letter, and must not
  // count the quest as done.
  EXPECT_EQ(StatusOf(102), EQuestStatus::Running) << "he is there, but has not taken the letter";
  EXPECT_TRUE(Find(ObjectType::Note)->hasMarked());
  Take(Find(ObjectType::Note));
  EXPECT_EQ(Page(), "Mission_Kiln");
  Tap(Key::Escape);
  Wait(3);
  EXPECT_EQ(Quest(), "KilnBeetles");
  EXPECT_EQ(MissionStatus(1), ecs::EMissionStatus::Completed);
  // The first oasis comes a second time, and its letter must not lie there again.
  Bring(FirstOasis, {});
  EXPECT_EQ(Find(ObjectType::Note), nullptr) << "he has read that one";
}

TEST_F(MissionsTest, WhatTheKeeperHidIsThereWheneverTheOasisComes) {
  Bring(SecondOasis, {0, 0, 6});
  ASSERT_TRUE(Find(ObjectType::Note)) << "the first letter leads here, also at the first level";
  Take(Find(ObjectType::Note));
  Tap(Key::Escape);
  // The letter of the second oasis starts its mission although he has never seen the first one.
  EXPECT_EQ(Quest(), "KilnBeetles");
  StrikeAllDown();
  Wait(0.2f);
  EXPECT_EQ(StatusOf(201), EQuestStatus::Completed);
  EXPECT_TRUE(FindCrateWith(ObjectType::IronBar));
  Start(false);
  EXPECT_TRUE(FindCrateWith(ObjectType::IronBar)) << "the quest has given it, and gives it only once";

  Bring(FirstOasis, {});
  // 202 is KeepersIron. Its crate went away with the oasis, so the quest is stopped, and the panel
  // still names it after the restart.
  EXPECT_EQ(StatusOf(202), EQuestStatus::Stopped);
  Wait(6);  // the game has been saved since
  Start(false);
  EXPECT_EQ(StatusOf(202), EQuestStatus::Stopped);
  EXPECT_EQ(Quest(), "KeepersIron") << "the kiln comes round again";
  Bring(SecondOasis, {0, 0, 6});
  // The bars must be there again when the oasis returns, though the quest that gave them was
  // completed long before.
  GameEntity* const crate = FindCrateWith(ObjectType::IronBar);
  Empty(crate);
  EXPECT_EQ(StatusOf(202), EQuestStatus::Completed);
  const GameEntity* const fuel = FindCrateWith(ObjectType::Gasoline, 2);
  ASSERT_TRUE(fuel);
  EXPECT_NE(fuel, crate) << "he has just emptied that";

  Wait(6);  // the game has been saved since
  Start(false);
  EXPECT_EQ(Quest(), "PageUnderTheIron");
  Empty(FindCrateWith(ObjectType::Note));
  Wait(3);
  EXPECT_EQ(Quest(), "ToTheFallenBalloon");
  Bring(FifthOasis, {2, 0, 4});  // what the beetles have left lies on his other side
  Take(Find(ObjectType::Note));
  EXPECT_EQ(MissionStatus(2), ecs::EMissionStatus::Completed);
}

TEST_F(MissionsTest, APowerCutTakesNothingThatAMissionGives) {
  ReachLevel(2);
  Bring(SecondOasis, {0, 0, 6});
  ASSERT_TRUE(Find(ObjectType::Note));
  LookAt(Find(ObjectType::Note)->transform().Value->Position());
  Press(Key::E);
  // Whichever frame the power fails in, the letter must be gone exactly when mission 2 runs.
  // Otherwise he could lose the mission or read its letter twice.
  CutPowerInEachFrame([this] {
    const bool isRunning = MissionStatus(2) == ecs::EMissionStatus::Running;
    EXPECT_EQ(Find(ObjectType::Note) == nullptr, isRunning);
  });
  ASSERT_EQ(StatusOf(201), EQuestStatus::Running);
  auto& quests = Get<ecs::QuestContext>();
  // Completes the beetle quest by an action instead of a fight, so the cuts below fall around the
  // moment of completion.
  quests.CreateEntity().AddCompleteQuest(quests::GetQuestById(quests, 201)->uid().Value);
  CutPowerInEachFrame([this] {
    // The same rule for the reward: the bars exist if and only if the quest is stored as
    // completed.
    EXPECT_EQ(FindCrateWith(ObjectType::IronBar) != nullptr, StatusOf(201) == EQuestStatus::Completed);
  });
  EXPECT_EQ(StatusOf(201), EQuestStatus::Completed);
}

TEST_F(MissionsTest, WithRoomForOneThingHeTakesWhatTheQuestAsksFor) {
  Bring(SecondOasis, {0, 0, 6});
  Take(Find(ObjectType::Note));
  Tap(Key::Escape);
  StrikeAllDown();
  Wait(0.2f);
  GameEntity* const crate = FindCrateWith(ObjectType::IronBar);
  ASSERT_TRUE(crate);
  // With a single stack in the crate there would be nothing to choose from.
  ASSERT_GT(Entities().GetEntitiesWithInContainer(crate->uid().Value).Count(), 1);
  auto& containers = Get<game::items::IContainerService>();
  // The bag is filled with pickaxes until it takes no more, then one is removed, which leaves room
  // for exactly one thing.
  const ecs::Uid bag = Entities().inventoryEntity()->uid().Value;
  while (containers.CanAddItem(ObjectType::Pickaxe, 1, bag)) Give(ObjectType::Pickaxe, 1);
  containers.GetFirstItemByTypeFromContainer(ObjectType::Pickaxe, bag)->isDestroyed(true);
  Empty(crate);
  EXPECT_EQ(StatusOf(202), EQuestStatus::Completed);
}

TEST_F(MissionsTest, ThePilotsTrunkIsTheCrateBesideTheBasket) {
  Bring(FifthOasis, {0, 0, 2});
  // Every crate is locked before the letter is taken, so the later checks show what the mission
  // itself unlocks.
  LockAllCrates();
  ASSERT_TRUE(Find(ObjectType::Note));
  EXPECT_TRUE(Find(ObjectType::Note)->hasMarked()) << "he sees where to go";
  Take(Find(ObjectType::Note));
  Tap(Key::Escape);
  EXPECT_EQ(Quest(), "PilotsTrunk");
  const auto marked = Entities().GetGroup(GameMatcher::Marked());
  ASSERT_EQ(marked.Count(), 1);
  // Kept only to compare it with crates found later.
  const GameEntity* const trunk = marked.First();
  Empty(marked.First());
  Wait(0.2f);
  EXPECT_EQ(StatusOf(301), EQuestStatus::Completed);

  // The crate with cloth may also hold the gear. If emptying it completes the quest, a search for
  // the second type could find nothing and throw, so it is skipped.
  for (const ObjectType type : {ObjectType::Cloth, ObjectType::Gear})
    if (StatusOf(302) != EQuestStatus::Completed) Empty(FindCrateWith(type));
  EXPECT_EQ(StatusOf(302), EQuestStatus::Completed);
  GameEntity* const crate = FindCrateWith(ObjectType::Rope);
  ASSERT_TRUE(crate);
  EXPECT_NE(crate, trunk) << "he has just emptied that";
  // Has to be read before Empty(), which unlocks the crate itself.
  EXPECT_FALSE(crate->isLocked());
  Empty(crate);
  Wait(3);
  EXPECT_EQ(Quest(), "ToTheWhisperingStones");
  // Asks for a stack of three, so a crate with a smaller amount by chance is not taken for the
  // present.
  const GameEntity* const present = FindCrateWith(ObjectType::Gasoline, 3);
  ASSERT_TRUE(present);
  EXPECT_NE(present, crate) << "that is empty, as he knows";
  EXPECT_FALSE(present->isLocked());
}

TEST_F(MissionsTest, ThePilotsTrunkCostsNothingHoweverOftenItComes) {
  Bring(FifthOasis, {0, 0, 2});
  LockAllCrates();
  Take(Find(ObjectType::Note));
  Tap(Key::Escape);
  // The size is tested first, so the first element is read only when there is exactly one.
  const auto isFree = [this] { return Marked().size() == 1 && !Marked()[0]->isLocked(); };
  EXPECT_TRUE(isFree());
  LockAllCrates();  // as it stands in an older save
  Wait(6);          // the game has been saved since
  Start(false);
  EXPECT_TRUE(isFree());
  // If the trunk's lock were left to chance, all six rounds would pass only once in 64 times.
  // Rounds 1, 3 and 5 also restart while the trunk is away.
  for (int round = 0; round < 6; ++round) {  // half of all crates are locked
    Bring(FirstOasis, {});
    if (round % 2) Start(false);
    Bring(FifthOasis, {0, 0, 2});
    EXPECT_TRUE(isFree()) << round;
  }
}

// After a restart the first quest of the pilot's letter runs, though its oasis is far away.
TEST_F(MissionsTest, TwoMissionsAtOnceLeaveEachOtherAlone) {
  ReachLevel(2);
  Bring(FifthOasis, {0, 0, 2});
  Take(Find(ObjectType::Note));
  Tap(Key::Escape);
  // Sends the pilot's oasis away before the restart, so his quest has to be shown without any of
  // its things around.
  Bring(FirstOasis, {});
  Start(false);
  EXPECT_EQ(Quest(), "PilotsTrunk");

  Bring(SecondOasis, {0, 0, 6});
  Take(Find(ObjectType::Note));
  Tap(Key::Escape);
  EXPECT_EQ(Quest(), "KilnBeetles");
  // The beetles are the goal of the quest in the panel, so each of them carries a mark.
  for (const GameEntity& beetle : Beetles()) EXPECT_TRUE(beetle.hasMarked());
  StrikeAllDown();
  Wait(3);
  EXPECT_EQ(Quest(), "KeepersIron");
  // Only the crate of the kiln's quest may be marked here, although the pilot's quest is open as
  // well.
  ASSERT_EQ(Marked().size(), 1u);
  EXPECT_EQ(Marked()[0], FindCrateWith(ObjectType::IronBar));

  Bring(FifthOasis, {0, 0, 2});
  // The panel follows the oasis: when the pilot's comes back, his quest replaces KeepersIron,
  // which is not finished.
  EXPECT_EQ(Quest(), "PilotsTrunk");
  ASSERT_EQ(Marked().size(), 1u) << "the trunk, and no other crate";
  Empty(Marked()[0]);
  EXPECT_EQ(StatusOf(301), EQuestStatus::Completed);
}

TEST_F(MissionsTest, TheDiaryOpensAtThePageThatIsNew) {
  ReachLevel(2);
  // Collects both letters first, so two missions are under way when the flint is found.
  for (const auto& [oasis, beforeTheLetter] : {std::pair(FirstOasis, Vector3{}), {FifthOasis, {0, 0, 2}}}) {
    Bring(oasis, beforeTheLetter);
    Take(Find(ObjectType::Note));
    Tap(Key::Escape);
  }
  // An oasis that belongs to neither of the two quests, so the flint is found away from both.
  Bring(ThirdOasis, {});
  Wait(6);  // the game has been saved since
  Start(false);
  EXPECT_EQ(Quest(), "PilotsTrunk");
  FindFlint();
  EXPECT_EQ(Quest(), "PilotsTrunk") << "the Kiln comes later";
  Bring(FifthOasis, {0, 0, 2});
  // This time the diary is opened by key and not by a find. It shows Mission_Wings, no longer the
  // flint's page, Mission_Letter 1.
  Tap(Key::J);
  Click("Notes");
  EXPECT_EQ(Page(), "Mission_Wings");
  Tap(Key::Escape);
  Bring(SecondOasis, {0, 0, 6});
  EXPECT_EQ(Quest(), "ToTheKiln") << "here it is";
}

TEST_F(MissionsTest, WhoHasTheKilnsLetterNeedNotFlyThere) {
  ReachLevel(2);
  Bring(FirstOasis, {});
  Take(Find(ObjectType::Note));
  Tap(Key::Escape);
  // He goes on to the kiln without having found the flint, so the first mission is still at its
  // first quest when he takes the second letter.
  Bring(SecondOasis, {0, 0, 6});
  Take(Find(ObjectType::Note));
  Tap(Key::Escape);
  Wait(6);  // the game has been saved since
  Start(false);
  EXPECT_EQ(Quest(), "KilnBeetles");
  for (GameEntity& beetle : Beetles()) beetle.isDestroyed(true);  // one may stand before it
  Wait(1);
  Lay(ObjectType::Flint, {0, 0, -1.5f});
  Take(Find(ObjectType::Flint));
  Tap(Key::Escape);
  Wait(0.2f);
  // The flint would normally lead to the quest ToTheKiln. As he already has that letter, the whole
  // mission ends here.
  EXPECT_EQ(MissionStatus(1), ecs::EMissionStatus::Completed);
}

TEST_F(MissionsTest, TheFirstLetterStaysAtItsCampAfterARestart) {
  // He stands 12 units from the oasis origin, far enough not to meet the letter by accident.
  Bring(FirstOasis, {0, 0, 12});
  Get<ecs::ActionContext>().CreateEntity().isSpawnFirstOasisModuleWithNote(true);
  ReachLevel(2);
  Wait(6);  // the game has been saved since
  // Returns copies of the positions, so the list taken before the restart stays valid after the
  // old entities are gone.
  const auto letters = [this] {
    std::vector<Vector3> places;
    for (const GameEntity& letter : Entities().GetGroup(GameMatcher::Note()))
      places.push_back(letter.transform().Value->Position());
    return places;
  };
  const std::vector<Vector3> before = letters();
  ASSERT_EQ(before.size(), 1u);
  Start(false);
  // Exactly one letter again: the restart may neither lose it nor lay a second one.
  ASSERT_EQ(letters().size(), 1u);
  EXPECT_LT(Distance(letters()[0], before[0]), 0.1f);
}

TEST_F(MissionsTest, TheGoldLeadsToTheLastPage) {
  Bring(SixthOasis, {0, 0, 6});
  Take(Find(ObjectType::Note));
  Tap(Key::Escape);
  StrikeAllDown();
  Wait(0.2f);
  // Restarts after the guards have fallen and before the gold is taken, so the reward has to come
  // out of the save.
  Start(false);
  EXPECT_EQ(Quest(), "GuardedGold");
  Empty(FindCrateWith(ObjectType::GoldBar));
  Wait(3);
  EXPECT_EQ(Quest(), "ToTheReedPools");
  // No letter is taken here. Arriving is enough to complete mission 4, and the diary opens at its
  // last page by itself.
  Bring(ThirdOasis, {0, 0, 6});
  Wait(3);
  EXPECT_EQ(MissionStatus(4), ecs::EMissionStatus::Completed);
  EXPECT_EQ(Page(), "Mission_Stones 2");
}

}  // namespace
}  // namespace app
