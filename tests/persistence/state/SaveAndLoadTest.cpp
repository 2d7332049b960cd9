#include "core/settings/MatchSettings.h"
#include "core/storage/DaoEmpty.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/match/PersistenceTimer.h"
#include "ecs/model/match/Settings.h"
#include "game/world/GameSignals.h"
#include "persistence/state/GameEntitiesLoadingSystem.h"
#include "persistence/state/MatchPersistenceSystem.h"
#include "persistence/state/SaveGameSystem.h"
#include "persistence/state/StateTest.h"
#include "persistence/state/ThreadedLocalStorageDao.h"

namespace persistence {
namespace {

using testing::HasSubstr;

struct AtOnce : core::ISeparateThreadExecutor<> {
  void Execute(Work work, Then then, Failed) override { work(), then(); }
};
struct Never : core::ISeparateThreadExecutor<std::string> {
  void Execute(Work, Then, Failed) override {}
};

struct LoadingTest : StateTest {
  AtOnce Files;
  Never Texts;
  ThreadedLocalStorageDao<GameState> Store{Files, Folder, "gameState"};
  PersistenceService<GameState> InSettings{Texts, Prefs, "GameState"};

  void Load() { GameEntitiesLoadingSystem(Game, Match, Store, InSettings, Access()).Initialize(); }
  static std::string WorldWith(std::string_view more) {
    return "{" + std::string(Playable) + std::string(more) + "}";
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
  const std::string useless[] = {
      "",
      "no JSON",
      R"({"Items":[]})",                               // nobody to play
      WorldWith(R"(,"Ground":{"Uid":{"_value":1}})"),  // the ground is the player
      R"({"Player":{"Uid":{"_value":1},"Health":1E+20},"Camera":{},"FurnitureContainer":{},"Inventory":{}})",
  };
  for (const std::string& newest : useless)
    for (const char* place : {"gameState", "gameState.old", "settings", "nowhere"}) {
      SCOPED_TRACE(newest + " and a good one in " + place);
      for (const auto& file : std::filesystem::directory_iterator(Place)) std::filesystem::remove(file);
      Prefs.DeleteAll();
      Contexts.Reset();
      Logged.clear();
      if (place != std::string("gameState")) Put("gameState", newest);
      if (place == std::string("settings"))
        Prefs.SetValue("GameState", good);
      else if (place != std::string("nowhere"))
        Put(place, good);

      ThreadedLocalStorageDao<GameState> store(Files, Folder, "gameState");
      GameEntitiesLoadingSystem(Game, Match, store, InSettings, Access()).Initialize();
      const bool isFound = place != std::string("nowhere");
      EXPECT_EQ(Game.isLoaded(), isFound);
      EXPECT_EQ(Game.Count(), isFound ? 5 : 0) << "four things and the flag, or nothing";
      if (place == std::string("gameState")) continue;
      EXPECT_EQ(Content("gameState.damaged"), newest);
      EXPECT_THAT(Logged, testing::ElementsAre(HasSubstr("It is kept as gameState.damaged")));
    }
}

struct SavingTest : StateTest {
  engine::compose::SignalBus Signals;
  core::DaoEmpty<GameState> Store;
  int Told = 0;
  engine::Subscription Listening;
  SaveGameSystem System{Contexts.action(), Store, Access(), Signals};

  SavingTest() {
    Signals.Declare<signals::SignalGameStored>();
    Listening = Signals.On<signals::SignalGameStored>([this](const signals::SignalGameStored&) { ++Told; });
  }
};

TEST_F(SavingTest, EachRequestIsASave) {
  Read("{" + std::string(Playable) + "}");
  ecs::ActionEntity& request = Contexts.action().CreateEntity();
  request.isSaveGame(true);
  Contexts.action().CreateEntity().isSaveGame(true);
  System.Execute();
  EXPECT_EQ(Told, 2);
  EXPECT_TRUE(request.isDestroyed());
  ASSERT_TRUE(Store.Load());
  EXPECT_EQ(Store.Load()->Player->Health, 50);
}

TEST_F(SavingTest, AWorldWithoutAPlayerTakesNobodysPlace) {
  Contexts.action().CreateEntity().isSaveGame(true);
  EXPECT_THROW(System.Execute(), engine::Error);
  EXPECT_EQ(Told, 0);
  EXPECT_FALSE(Store.Load());
}

TEST_F(StateTest, TheGameSavesItselfEveryFewSeconds) {
  struct : core::ITimeProvider {
    float Time() const override { return 0; }
    float DeltaTime() const override { return 0.25f; }
    float FixedDeltaTime() const override { return 0; }
    float TimeScale() const override { return 1; }
  } time;
  core::settings::MatchSettings settings{.StoreEntitiesFrequencySec = 5};
  Match.SetSettings(&settings);
  Match.SetPersistenceTimer(0.0f);
  MatchPersistenceSystem system(Match, time, Contexts.action());
  const auto requests = Contexts.action().GetGroup(ecs::ActionMatcher::SaveGame());
  std::vector<int> frames;  // in which it asks
  for (int frame = 1, known = 0; frame <= 45; ++frame) {
    system.Execute();
    if (requests.Count() > known) frames.push_back(frame);
    known = requests.Count();
  }
  EXPECT_THAT(frames, testing::ElementsAre(20, 40));
}

}  // namespace
}  // namespace persistence
