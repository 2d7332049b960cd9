/*
 * Changes a running game, saves it, starts it again and checks that the world has come back. It
 * compares the kept state as a JSON tree, the places of things by their identifiers, and the names
 * of their components. The save comes from an action, from closing or pausing the window, or from
 * the game itself after some seconds. Start(false) then begins the next game, so the tests look up
 * entities anew after it and carry over only identifiers and plain values. Further tests cover a
 * start that fails, first games closed early, and a new game that replaces the old one.
 */
#include <gmock/gmock.h>

#include <filesystem>
#include <map>
#include <set>

#include "core/storage/IDao.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ItemInHands.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/match/GroundSpeed.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "engine/base/Text.h"
#include "engine/compose/SignalBus.h"
#include "engine/describe/Json.h"
#include "engine/render/ModelView.h"
#include "engine/scene/Object.h"
#include "game/GameExtensions.h"
#include "game/building/IFurnitureFactory.h"
#include "game/world/GameSignals.h"
#include "persistence/state/GameState.h"
#include "persistence/state/IAccess.h"
#include "played/PlayedGame.h"

namespace app {
namespace {

using ecs::GameMatcher;
using engine::describe::Value;
using persistence::GameState;

// The same but for what gets lost when numbers are written down.
bool IsClose(std::string_view a, std::string_view b) {
  // Numbers may differ by less than 0.01: "0.5" and "0.504" are the same, "0.5" and "0.52" are
  // not. Unless both parse as numbers, the texts must be equal to the letter.
  const auto one = engine::ParseNumber<double>(a), other = engine::ParseNumber<double>(b);
  return one && other ? std::abs(*one - *other) < 0.01 : a == b;
}
// Walks both trees side by side, and the older one decides which shape is expected. Equal sizes
// together with each name found mean that nothing was added either. An ASSERT leaves only the call
// it stands in, so the neighbours are still compared and one run can report several differences,
// each with a path such as .a[2].b.
void ExpectSame(const Value& now, const Value& before, const std::string& path) {
  if (const auto* members = before.As<Value::Map>()) {
    const auto* found = now.As<Value::Map>();
    ASSERT_TRUE(found && found->size() == members->size()) << path;
    for (const auto& [name, value] : *members) {
      const Value* same = found->Find(name);
      ASSERT_TRUE(same) << path << "." << name;
      ExpectSame(*same, value, path + "." + name);
    }
  } else if (const auto* items = before.As<Value::List>()) {
    const auto* found = now.As<Value::List>();
    ASSERT_TRUE(found && found->size() == items->size()) << path;
    for (std::size_t i = 0; i < items->size(); ++i)
      ExpectSame((*found)[i], (*items)[i], path + "[" + std::to_string(i) + "]");
  } else {
    const std::string textNow = now.ToText(), textBefore = before.ToText();
    // One text may hold several values, and each part is compared by itself: "1|2.001" matches
    // "1|2". A missing or an additional part counts as a difference.
    const auto parts = engine::Split(textNow, '|'), partsBefore = engine::Split(textBefore, '|');
    EXPECT_TRUE(std::ranges::equal(parts, partsBefore, IsClose))
        << path << " is " << textNow << ", was " << textBefore;
  }
}

struct SavedGameTest : PlayedGame {
  // All that is kept of the world, as it is right now.
  Value Now() {
    // The way through JSON text gives the live world the form that written numbers have, so states
    // from before and after a restart can be compared as trees.
    GameState state;
    Get<persistence::IAccess<GameState>>().WriteState(state);
    return engine::describe::ParseJson(engine::describe::ToJson(state, engine::describe::SavedGame));
  }
  // Where the player sees things. Flying boxes and notes are new each time.
  std::map<int, engine::Vector3> Places() {
    std::map<int, engine::Vector3> places;
    // Identifiers outlast a restart, so they pair a thing with itself in the next game. Whatever
    // is left out here is also missing from the count that the first test compares.
    for (const ecs::GameEntity& entity :
         World().GetGroup(GameMatcher::AllOf(GameMatcher::Uid(), GameMatcher::Transform())
                              .NoneOf(GameMatcher::TilePosition(), GameMatcher::Usable(),
                                      GameMatcher::FlyingBox(), GameMatcher::Note())))
      places[int(entity.uid().Value)] = entity.transform().Value->Position();
    return places;
  }
  // The components of everything that is saved. Some say only who listens, what a thing does at the moment,
  // or that it comes out of a save and needs no more loot.
  std::map<int, std::set<std::string>> Kinds() {
    // These are compared with the names in the model as text. A component that is renamed there
    // must be renamed here, or it is compared again.
    static const std::set<std::string_view> passing = {"CharacterGrounded", "InProcessing", "Initialized",
                                                       "SpawnPoints"};
    // The index of a name is the index that Has takes, so one loop can try each kind of component
    // on an entity.
    const auto& names = World().Info().Kinds;
    std::map<int, std::set<std::string>> kinds;
    for (const ecs::GameEntity& entity :
         World().GetGroup(GameMatcher::AllOf(GameMatcher::Uid())
                              .NoneOf(GameMatcher::Usable(), GameMatcher::FlyingBox(), GameMatcher::Note())))
      for (int kind = 0; kind < static_cast<int>(names.size()); ++kind)
        if (entity.Has(kind) && !names[kind].ends_with("Listener") && !passing.contains(names[kind]))
          kinds[int(entity.uid().Value)].insert(std::string(names[kind]));
    return kinds;
  }
  // This only asks for the item. The action is carried out when frames run, so a caller has to let
  // some pass before it looks into the container.
  void Put(ecs::ObjectType type, const ecs::GameEntity& container) {
    Get<ecs::ActionContext>().CreateEntity().AddAddItemToContainer(
        ecs::AddItemToContainerData{.ObjectType = type,
                                    .Count = 1,
                                    .ContainerUid = container.uid().Value,
                                    .Source = ecs::ItemToContainerSource::Default});
  }
  // The action needs a frame to be carried out. Without it, a test that starts the game again at
  // once would find the save before this one.
  void Save() {
    Get<ecs::ActionContext>().CreateEntity().isSaveGame(true);
    Game->RunFrame();
  }
  // Until the first frame in which the player is there.
  void BeginAnew() {
    // The old game ends before its folder is removed, so that it can't write into the folder
    // afterwards.
    Game.reset();
    std::filesystem::remove_all(Folder);
    Begin({.IsHeadless = true, .DataDir = Folder, .Scene = FirstScene});
    while (!Game->World().Find("Player")) Game->RunFrame();
  }
  void CloseWindow() {
    // As Quit comes first, Run finds the game already told to end and returns to the test instead
    // of playing on.
    Game->Project().Get<engine::frame::FrameDriver>().Quit();
    Game->Run();
  }
  ecs::GameContext& World() { return Get<ecs::GameContext>(); }
};

TEST_F(SavedGameTest, ThePlayerFindsEverythingAsHeLeftIt) {
  Wait(50);
  Press(Key::F);
  Wait(25);
  Hold(Key::W, 1);
  MoveMouse({120, 20});
  auto& action = Get<ecs::ActionContext>();
  // The wound, the walk, the turned view and the two items make the world differ from a fresh one,
  // so that a part missing from the save shows.
  action.CreateEntity().AddChangeHealth(World().playerEntity()->uid().Value, -40.0f);
  Put(ecs::ObjectType::Axe, *World().inventoryEntity());
  Put(ecs::ObjectType::Rifle, *World().equipmentEntity());
  Wait(1);
  ASSERT_TRUE(World().playerEntity()->hasItemInHands());
  Save();
  // No frame runs between the save and these records, so they show the world as it was at the
  // save.
  const Value left = Now();
  const auto places = Places();
  // The count is taken before the restart and compared after it, so an error logged while loading
  // fails the test even if the world looks right.
  const int errors = engine::LoggedErrorCount();
  Start(false);
  ExpectSame(Now(), left, "");
  ASSERT_TRUE(World().playerEntity()->hasItemInHands());
  EXPECT_EQ(World().playerEntity()->itemInHands().ObjectType, ecs::ObjectType::Rifle);
  const auto placesNow = Places();
  EXPECT_EQ(placesNow.size(), places.size());
  for (const auto& [uid, place] : places) {
    const auto now = placesNow.find(uid);
    // A missing thing is reported and passed over, as there is no place to read from it. The loop
    // goes on and names the others too.
    if (now == placesNow.end()) {
      ADD_FAILURE() << uid << " is gone";
      continue;
    }
    EXPECT_LT((now->second - place).Length(), 0.01f)
        << World().GetEntityWithUid(ecs::Uid(uid))->ToString() << now->second.Z << " was " << place.Z;
  }
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

TEST_F(SavedGameTest, ThePlayerStillHoldsTheToolThatHeHasUsed) {
  // Counts the models that hang below the camera, which is what the player sees in his hands. The
  // component alone could be right while nothing is shown.
  const auto seen = [this] {
    return Game->World().Find("Camera")->GetBelow<engine::render::ModelView>().size();
  };
  const std::size_t empty = seen();
  Put(ecs::ObjectType::Axe, *World().inventoryEntity());
  Wait(0.1f);
  // Only tools that lie in a container are equipped, which here is the axe just put into the bag.
  for (const ecs::GameEntity& tool : World().GetGroup(GameMatcher::Tool()))
    if (tool.hasInContainer()) Get<ecs::ActionContext>().CreateEntity().AddEquipItem(tool.uid().Value);
  Wait(0.5f);
  const std::size_t held = seen();
  EXPECT_GT(held, empty);
  Save();
  Start(false);
  EXPECT_EQ(seen(), held);
}

TEST_F(SavedGameTest, EverythingHasTheSameComponentsAfterARestart) {
  // Makes room for the seven items below, so that a full bag turns none of them away.
  World().inventoryEntity()->ReplaceCapacity(20);
  for (const ecs::ObjectType type :
       {ecs::ObjectType::Workbench, ecs::ObjectType::Chest, ecs::ObjectType::Bed, ecs::ObjectType::Pickaxe,
        ecs::ObjectType::Apple, ecs::ObjectType::Cloth, ecs::ObjectType::WoodenFloor})
    Put(type, *World().inventoryEntity());
  Put(ecs::ObjectType::Hat, *World().equipmentEntity());
  auto& furniture = Get<game::building::IFurnitureFactory>();
  furniture.Create(ecs::ObjectType::Workbench, {-2, 1, 2}, {});
  // Create returns the new chest, so the spear goes into a container that stands in the world, not
  // into the player's own.
  Put(ecs::ObjectType::StoneSpear, furniture.Create(ecs::ObjectType::Chest, {2, 1, 2}, {}));
  furniture.Create(ecs::ObjectType::WoodenWall, {0, 0, 5}, {});
  Wait(20);
  Save();
  const auto before = Kinds();
  Start(false);
  // Gives the loaded world time to add the components that things get only once frames run.
  Wait(1);
  std::set<std::string> differences;
  // Compares the things that both games know. One with a new identifier has no counterpart and is
  // skipped.
  for (const auto& [uid, kinds] : Kinds()) {
    const auto found = before.find(uid);
    if (found == before.end()) continue;
    std::vector<std::string> changed;
    // Needs sorted input, which the sets give. With A and B before, and B and C now, it yields A
    // and C, which are reported as "lost A" and "got C".
    std::ranges::set_symmetric_difference(kinds, found->second, std::back_inserter(changed));
    for (const std::string& kind : changed)
      differences.insert((kinds.contains(kind) ? "got " : "lost ") + kind + ": " +
                         World().GetEntityWithUid(ecs::Uid(uid))->ToString());
  }
  EXPECT_THAT(differences, testing::IsEmpty());
}

TEST_F(SavedGameTest, ClosingTheWindowSaves) {
  World().playerEntity()->ReplaceHealth(61.0f);
  // Far shorter than the six seconds in which other tests let the game save itself, so it is the
  // closing that has to keep the 61. A new game would show 100.
  Wait(0.1f);
  CloseWindow();
  Start(false);
  EXPECT_NEAR(World().playerEntity()->health().Value, 61, 0.1f);
}

TEST_F(SavedGameTest, MinimisingTheWindowSaves) {
  World().playerEntity()->ReplaceHealth(61.0f);
  Wait(0.1f);
  // No frame is run between the pause and the restart, so the save can't be put off to a later
  // frame.
  Game->Project().Get<engine::frame::FrameDriver>().IsPaused.Set(true);
  Start(false);
  EXPECT_NEAR(World().playerEntity()->health().Value, 61, 0.1f);
}

TEST_F(SavedGameTest, WhoClosesHisFirstGameAtOnceFindsItWhole) {
  // Entities with a parent stand for all that the world is furnished with. A save made before
  // everything was there would give a smaller count after the restart.
  const auto things = [this] { return World().GetGroup(GameMatcher::Parent()).Count(); };
  BeginAnew();
  Wait(1);
  const int all = things();
  // Seven first games, closed from 0 to 6 frames after the player appears. Each must come back as
  // whole as the one that ran for a second.
  for (int frames = 0; frames <= 6; ++frames) {
    BeginAnew();
    for (int i = 0; i < frames; ++i) Game->RunFrame();
    CloseWindow();
    Start(false);
    EXPECT_EQ(things(), all) << frames;
  }
}

TEST_F(SavedGameTest, WhatIsDoneInAWindowThatWasOpenedAtOnceIsSaved) {
  BeginAnew();
  while (Game->World().FindScene("Splash")) Game->RunFrame();
  // J opens the diary as soon as the splash scene is gone. The health changes while that window is
  // still open, and closing the game must save it nevertheless.
  Press(Key::J);
  Wait(2);
  World().playerEntity()->ReplaceHealth(61.0f);
  CloseWindow();
  Start(false);
  EXPECT_NEAR(World().playerEntity()->health().Value, 61, 0.1f);
}

// The world is there, and then something fails, as a patch for an old save may.
struct FailingStore : core::IDao<GameState> {
  // Only counts. The state it is given is dropped, so Saved stays as the test filled it.
  void Save(GameState&) override { ++Saves; }
  // Hands out a copy, so a game that changes what it has loaded leaves Saved alone.
  std::unique_ptr<GameState> Load() override { return std::make_unique<GameState>(Saved); }
  void Remove() override {}
  // Loading has succeeded by then, so the start breaks off late, with a state already in hand that
  // could be written back.
  void Approve(std::string_view) override { throw engine::Error("it fails"); }
  GameState Saved;
  int Saves = 0;
};

TEST_F(SavedGameTest, AStartThatFailsHalfWaySavesNothing) {
  FailingStore store;
  // Filled from the running game before the restart, so that the failing start has a real world to
  // load.
  Get<persistence::IAccess<GameState>>().WriteState(store.Saved);
  Substitutes.AddSubstitute<core::IDao<GameState>>(store);
  Start(false);
  EXPECT_THROW(Game->Run(), engine::Error);
  EXPECT_EQ(store.Saves, 0);
  // The store lives only in this test, while the fixture's game would outlast it. The game that
  // uses the store has to go first.
  Game.reset();
}

TEST_F(SavedGameTest, AFlightGoesOn) {
  ecs::GameEntity& slot = *World().GetGroup(GameMatcher::FuelSlot()).First();
  // Enough fuel for the forty seconds before the save and the five after the restart, so that the
  // balloon doesn't sink for want of it.
  slot.ReplaceObjectType(ecs::ObjectType::Gasoline);
  slot.ReplaceCount(10);
  slot.ReplaceFuel(100.0f);
  Wait(40);
  Save();
  const float height = At("FurnitureContainer").Y;
  const int next = Get<ecs::MatchContext>().oasisSpawnIndex().Value;

  Start(false);
  EXPECT_TRUE(Get<ecs::MatchContext>().isPlayerFly());
  EXPECT_GT(Get<ecs::MatchContext>().groundSpeed().Value, 1);
  EXPECT_EQ(Get<ecs::MatchContext>().oasisSpawnIndex().Value, next);
  Wait(5);
  EXPECT_NEAR(At("FurnitureContainer").Y, height, 1);
  // The flight can go on without him. His height must match the deck's, within one unit, for him
  // to have come along.
  EXPECT_NEAR(At("Player").Y, height, 1) << "he stands on deck";
}

TEST_F(SavedGameTest, WhatWasTakenFromAnOasisDoesNotComeBack) {
  const ecs::Uid oasis = World().GetGroup(GameMatcher::Oasis()).First()->uid().Value;
  // The oasis must own things to begin with, or the zero at the end would prove nothing.
  EXPECT_GT(World().GetEntitiesWithParent(oasis).Count(), 5);
  // Only marks them. The wait below gives the game time to remove them before it saves.
  for (ecs::GameEntity& thing : World().GetEntitiesWithParent(oasis)) thing.isDestroyed(true);
  Wait(1);
  Save();
  Start(false);
  Wait(1);
  // Without the oasis itself the count below would be zero as well, and for the wrong reason.
  ASSERT_TRUE(World().GetEntityWithUid(oasis));
  EXPECT_EQ(World().GetEntitiesWithParent(oasis).Count(), 0);
}

// As in saves of older games, whose planks could get the identifier of an oasis that had gone.
TEST_F(SavedGameTest, TheGameGoesOnThoughABeetleBelongsToAPlank) {
  Put(ecs::ObjectType::Plank, *World().inventoryEntity());
  Wait(0.1f);
  // Looks up the plank in the bag for its identifier, and the beetle gets that as its owner, where
  // the identifier of an oasis is expected.
  for (const ecs::GameEntity& item : World().GetGroup(GameMatcher::Item()))
    if (item.hasInContainer() && item.objectType().Value == ecs::ObjectType::Plank)
      game::CreateAi(World(), Get<ecs::UidGenerator>(), ecs::EEnemyType::Beetle, {0, 0, 15})
          .AddOwner(item.uid().Value);
  // If the plank hadn't arrived, the loop would have made no beetle and the test would pass
  // without trying anything.
  ASSERT_FALSE(World().GetGroup(GameMatcher::Ai()).IsEmpty());
  Save();
  const int errors = engine::LoggedErrorCount();
  Start(false);
  Hold(Key::W, 0.3f);  // enemies wait until the player has moved
  Wait(6);
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

TEST_F(SavedGameTest, ADeadPlayerWakesUpAfterARestart) {
  World().playerEntity()->ReplaceHealth(0.0f);
  Wait(0.2f);
  // He must be dead but not yet awake at the save, so that waking up is left to the game that
  // loads it.
  ASSERT_TRUE(World().isPlayerDead());
  Save();
  Start(false);
  EXPECT_TRUE(World().isPlayerDead());
  Wait(8);
  EXPECT_FALSE(World().isPlayerDead());
  EXPECT_GT(World().playerEntity()->health().Value, 50);
}

TEST_F(SavedGameTest, ANewGameLeavesNothingOfTheOldOne) {
  World().playerEntity()->ReplaceHealth(30.0f);
  Wait(6);  // it saves itself meanwhile
  Get<engine::compose::SignalBus>().Fire(signals::SignalNewGame{});
  Wait(1);
  EXPECT_FALSE(World().isLoaded());
  EXPECT_EQ(World().playerEntity()->health().Value, 100);
  // The second start reads what is on the disk. A health near 30 would mean that the old save had
  // outlived the new game.
  Start(false);
  EXPECT_GT(World().playerEntity()->health().Value, 90);
}

}  // namespace
}  // namespace app
