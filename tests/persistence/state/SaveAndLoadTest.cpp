/*
 * Follows a save through its files: how a start finds one that can be played, and when a running
 * game writes one. Load does what a start does, first refusing a newer save, then running the
 * loading system, then applying the patches. If gameState is no good, the older copies beside it
 * and the settings are tried, and the world stays empty when none will do. For saving, a timer
 * puts requests into the action context, SaveGameSystem answers them through GameSaver, and
 * GameSaver decides whether the world is fit to be saved.
 */
#include "core/settings/MatchSettings.h"
#include "core/storage/DaoEmpty.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/match/CurrentTime.h"
#include "ecs/model/match/PersistenceTimer.h"
#include "ecs/model/match/Settings.h"
#include "game/world/GameSignals.h"
#include "persistence/state/GameEntitiesLoadingSystem.h"
#include "persistence/state/MatchPersistenceSystem.h"
#include "persistence/state/SaveGameSystem.h"
#include "persistence/state/StateFixture.h"
#include "persistence/state/ThreadedLocalStorageDao.h"
#include "persistence/state/patches/Patches.h"

namespace persistence {
namespace {

using testing::HasSubstr;

// Drops the work and calls neither of the callbacks. Whatever a test finds loaded was therefore
// loaded without this thread.
struct Never : core::ISeparateThreadExecutor<std::string> {
  void Execute(Work, Then, Failed) override {}
};

// Besides those that Playable has.
constexpr std::string_view ListsWithoutItems =
    R"(,"Containers":[],"Resources":[],"Tools":[],"Consumables":[],"Structures":[],"CraftSlots":[],)"
    R"("Environments":[],"DropContainers":[],"Match":[],"Enemies":[])";

struct LoadingTest : StateFixture {
  Never Texts;
  // The key in the settings begins with a capital letter, the name of the files does not.
  PersistenceService<GameState> InSettings{Texts, Prefs, "GameState"};

  // As at the start of the program.
  void Load(std::vector<IPersistencePatch*> patches = {}) {
    PersistencePatcher patcher(Prefs, std::move(patches));
    // Comes before anything that may rename or copy files. It throws for a newer save, which then
    // lies there untouched.
    RefuseNewerSave(Folder, "gameState", Program.GetVersion());
    ThreadedLocalStorageDao<GameState> files(Folder, "gameState");
    GameEntitiesLoadingSystem(Game, Match, Uids, files, InSettings, Access(), patcher, Program).Initialize();
    // A patch works on the entities, so they have to be loaded by then.
    patcher.ApplyAllPatches();
  }
  void BeginAnew() {
    for (const auto& file : std::filesystem::directory_iterator(Place)) std::filesystem::remove(file);
    Prefs.DeleteAll();
    Contexts.Reset();
    Logged.clear();
  }
  static std::string WorldWith(std::string_view more) {
    return "{" + std::string(Playable) + std::string(more) + "}";
  }
  static std::string WorldWithout(std::string_view part) {
    // The flying player marks this text. If it is refused and another save is loaded, the mark
    // must not be found in the match.
    std::string world = WorldWith(R"(,"Match":[{"PlayerFly":true}])");
    // Removes the first place where the part occurs. A part that is not in the text makes replace
    // throw, so a change to Playable cannot turn a case into a harmless one unnoticed.
    return world.replace(world.find(part), part.size(), "");
  }
};

TEST_F(LoadingTest, WithoutASaveTheWorldIsNew) {
  Load();
  EXPECT_EQ(Game.Count(), 0);
  EXPECT_FALSE(Game.isLoaded());
  EXPECT_THAT(Logged, testing::IsEmpty());
}

TEST_F(LoadingTest, TheNewestSaveThatCanBePlayedCounts) {
  const std::string good = WorldWith("");
  // The texts go from no JSON at all to worlds that lack a single member. With a version in it a
  // save has to have its lists, so a misspelled Itens is enough to refuse it, while the good world
  // above has no version and may lack them.
  const std::string useless[] = {
      "",
      "no JSON",
      R"({"Items":[]})",
      WorldWith(R"(,"Camera":{"Uid":{"_value":1}})"),  // the camera is the player
      WorldWith(R"(,"Version":"first")"),
      WorldWith(R"(,"Version":"1.2.0","Itens":[])" + std::string(ListsWithoutItems)),
      WorldWithout(R"(:[{"Uid":{"_value":7},"ObjectType":14,"Instantiate":true,"Station":9}])"),
      WorldWithout(R"("Instantiate":true,)"),
      WorldWithout(R"(,"Station":9)"),
      WorldWithout(R"(,"InContainer":{"_value":7})"),
      WorldWithout(R"("Position":"0|0|1",)"),
      WorldWithout(R"("Health":50,)"),
      WorldWithout(R"("Hunger":60,)"),
      WorldWithout(R"("Thirst":70,)"),
      WorldWithout(R"("Coins":5,)"),
      WorldWithout(R"(,"Experience":0)"),
      WorldWithout(R"("Rotation":"0|0|0|1",)"),
      WorldWithout(R"("Camera":{"Uid":{"_value":2},"Position":"0|0|2","Rotation":"0|1|0|0"},)"),
      WorldWithout(R"(,"Position":"0|0|2")"),
      WorldWithout(R"(,"Rotation":"0|1|0|0")"),
      WorldWithout(R"(,"Position":"0|0|3")"),
      WorldWithout(R"(,"Capacity":10)"),
      WorldWithout(R"(,"Position":"0|0|5")"),
      WorldWithout(R"(,"Equipment":{"Uid":{"_value":6},"Capacity":4})"),
  };
  // Every useless text is tried with a good save in each place and with none, so the result
  // depends on the place alone.
  for (const std::string& newest : useless)
    for (const std::string place : {"gameState.old", "gameState.start", "settings", "nowhere"}) {
      SCOPED_TRACE(newest + " and a good one in " + place);
      BeginAnew();
      Put("gameState", newest);
      if (place == "settings")
        Prefs.SetValue("GameState", good);
      else if (place != "nowhere")
        Put(place, good);
      Load();
      EXPECT_EQ(Game.isLoaded(), place != "nowhere");
      EXPECT_EQ(Game.Count(), place != "nowhere" ? 9 : 0) << "eight things and the flag, or nothing";
      EXPECT_FALSE(Match.isPlayerFly()) << "only the newest says so";
      // The refused text is kept letter for letter, also when there is nothing to take its place.
      EXPECT_EQ(Content("gameState.damaged"), newest);
      EXPECT_THAT(Logged, testing::ElementsAre(HasSubstr("It is kept as gameState.damaged")));
    }
}

TEST_F(LoadingTest, TheSaveOfAGoodStartIsKept) {
  const std::string first = WorldWith("");
  Put("gameState", first);
  Load();
  EXPECT_EQ(Content("gameState.start"), first);

  // The unknown item is left out and the world is still played. Such a start does not count as a
  // good one, so the copy in gameState.start stays the first save.
  const std::string withUnknown = WorldWith(R"(,"Items":[{"Uid":{"_value":9},"ObjectType":9999}])");
  Contexts.Reset();
  Put("gameState", withUnknown);
  Load();
  EXPECT_TRUE(Game.isLoaded());
  EXPECT_EQ(Content("gameState"), withUnknown);
  EXPECT_EQ(Content("gameState.damaged"), withUnknown) << "the next save will lack the item";
  EXPECT_EQ(Content("gameState.start"), first);
}

TEST_F(LoadingTest, TheSaveOfANewerProgramEndsTheStartAndStays) {
  // The second member could not be read as a list. The version has to be looked at before the rest
  // is parsed, or this save would be taken for a damaged one.
  for (const char* newMember : {"", R"(,"Items":"in a form of its own")"}) {
    const std::string newer = WorldWith(R"(,"Version":"1.3.0")" + std::string(newMember));
    Put("gameState", newer);
    EXPECT_THROW(Load(), engine::Error);
    EXPECT_EQ(Content("gameState"), newer);
    // Neither a damaged nor a start copy has been made.
    EXPECT_EQ(CountFiles(), 1);
  }
  for (const char* known : {"1.2.0", "1.1.9"}) {
    BeginAnew();
    Put("gameState", WorldWith(R"(,"Version":")" + std::string(known) + R"(","Items":[])" +
                               std::string(ListsWithoutItems)));
    Load();
    EXPECT_TRUE(Game.isLoaded()) << known;
  }
}

TEST_F(LoadingTest, ASaveWithoutAVersionIsPatchedUntilThePatchedWorldIsSaved) {
  Put("gameState", WorldWithout(R"(,"Experience":0)"));
  // Without this patch the same text is refused, as the list of useless saves shows. A value that
  // a patch will add must not be demanded from the save.
  AddPlayerExperience patch(Game, "1.20.0");
  // Nothing is saved between the starts, so the file still lacks the experience. A patch noted as
  // done after the first start would be skipped in the second.
  for (int start = 0; start < 2; ++start) {  // the first game was killed at once
    Contexts.Reset();
    Load({&patch});
    ASSERT_TRUE(Game.isLoaded());
    EXPECT_TRUE(Game.playerEntity()->hasExperience());
  }
}

// Identifiers begin at 1000 here. Those of the save would be the next ones, and mean things that are gone.
TEST_F(LoadingTest, NoNewThingGetsAnIdentifierThatTheSaveNames) {
  Put("gameState", WorldWith(R"(,"Enemies":[{"Uid":{"_value":1000},"EnemyType":2,"Owner":{"_value":1001},
                                             "Target":{"_value":1002}}],
                                 "Items":[{"Uid":{"_value":9},"ObjectType":9999,"InContainer":{"_value":1003}},
                                          {"Uid":{"_value":10},"ObjectType":1,"Parent":{"_value":1004}}])"));
  Load();
  ASSERT_TRUE(Game.isLoaded());
  // The highest number named is 1004, a parent that does not exist. Owner, target and container
  // count like a Uid of their own, and the next identifier lies past them all.
  EXPECT_EQ(Uids.Next(), ecs::Uid(1005));
}

struct SavingTest : StateFixture {
  engine::compose::SignalBus Signals;
  core::DaoEmpty<GameState> Store;
  int Told = 0;
  engine::Subscription Listening;
  GameSaver Saver{Game, Match, Access(), Store};
  SaveGameSystem System{Contexts.action(), Saver, Signals};

  SavingTest() {
    Signals.Declare<signals::SignalGameStored>();
    Listening = Signals.On<signals::SignalGameStored>([this](const signals::SignalGameStored&) { ++Told; });
    // Late enough for a world that was not loaded to be saved, which is refused at 0.1 below.
    Match.SetCurrentTime(5.0f);
  }
};

TEST_F(SavingTest, EachRequestIsASave) {
  Read("{" + std::string(Playable) + "}");
  ecs::ActionEntity& request = Contexts.action().CreateEntity();
  request.isSaveGame(true);
  Contexts.action().CreateEntity().isSaveGame(true);
  System.Execute();
  // The two requests are not merged into one save: the signal is sent for each.
  EXPECT_EQ(Told, 2);
  EXPECT_TRUE(request.isDestroyed());
  ASSERT_TRUE(Store.Load());
  EXPECT_EQ(Store.Load()->Player->Health, 50);
}

TEST_F(SavingTest, AWorldWithoutAPlayerIsNotSaved) {
  Contexts.action().CreateEntity().isSaveGame(true);
  // The error leaves the system before the signal, so nobody is told of a save that was not made.
  EXPECT_THROW(System.Execute(), engine::Error);
  EXPECT_EQ(Told, 0);
  EXPECT_FALSE(Store.Load());
}

// A new world needs some time to get its things, a loaded one has them at once. So 5 s will do
// without the flag, 0.1 s will not, and 0.1 s with the flag will. Without a current time nothing
// is saved, even with the flag.
TEST_F(SavingTest, ANewWorldIsSavedOnceItHasItsThings) {
  Read("{" + std::string(Playable) + "}");
  EXPECT_TRUE(Saver.Save());
  Match.ReplaceCurrentTime(0.1f);
  EXPECT_FALSE(Saver.Save());
  Game.isLoaded(true);
  EXPECT_TRUE(Saver.Save());
  Match.RemoveCurrentTime();
  EXPECT_FALSE(Saver.Save()) << "its start has failed";
}

// The world rests, yet the timer goes on. Frames of 0.25 s reach 5 s in frame 20 and again in
// frame 40, and the 45 frames end before a third time. No system removes the requests here, so a
// higher count means a new one.
TEST_F(StateFixture, TheGameSavesItselfEveryFewSeconds) {
  engine::Clock clock;
  clock.LetWorldRest(true);  // under a window
  core::settings::MatchSettings settings{.StoreEntitiesFrequencySec = 5};
  Match.SetSettings(&settings);
  Match.SetPersistenceTimer(0.0f);
  MatchPersistenceSystem system(Match, clock, Contexts.action());
  const auto requests = Contexts.action().GetGroup(ecs::ActionMatcher::SaveGame());
  std::vector<int> frames;  // in which it asks
  for (int frame = 1, known = 0; frame <= 45; ++frame) {
    clock.Advance(0.25);
    system.Execute();
    if (requests.Count() > known) frames.push_back(frame);
    known = requests.Count();
  }
  EXPECT_THAT(frames, testing::ElementsAre(20, 40));
}

}  // namespace
}  // namespace persistence
