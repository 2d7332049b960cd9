#include <benchmark/benchmark.h>
#include <malloc.h>

#include <chrono>
#include <filesystem>

#include "LeaveSplash.h"
#include "LongestCall.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/MaxHealth.h"
#include "quests/IDiaryService.h"

static double HeapInKiB() {
  return static_cast<double>(mallinfo2().uordblks) / 1024;
}

// From nothing to the first frame of the game scene, without a window. The limit is a second.
static void StartTheGame(benchmark::State& state) {
  const app::Options options{.IsHeadless = true,
                             .DataDir = std::filesystem::temp_directory_path() / "wickerwind-start-bench"};
  std::filesystem::remove_all(options.DataDir);  // or a saved game would be measured
  for (auto _ : state) {
    app::Application game(options);
    app::LeaveSplash(game);
  }
}
BENCHMARK(StartTheGame)->Unit(benchmark::kMillisecond);

// One frame of all systems as the player stands on the deck.
static void RunAFrame(benchmark::State& state) {
  const app::Options options{.IsHeadless = true,
                             .DataDir = std::filesystem::temp_directory_path() / "wickerwind-start-bench"};
  std::filesystem::remove_all(options.DataDir);
  app::Application game(options);
  for (int i = 0; i < 60; ++i) game.RunFrame();
  for (auto _ : state) game.RunFrame();
}
BENCHMARK(RunAFrame)->Unit(benchmark::kMicrosecond);

// Half an hour in the air, past the oases with all that lives there. A frame has 33 ms, drawing included, so
// the longest one matters as well. What the game holds may not grow with its length.
static void FlyPastOases(benchmark::State& state) {
  constexpr int Minute = 60 * 30;
  const app::Options options{.IsHeadless = true,
                             .DataDir = std::filesystem::temp_directory_path() / "wickerwind-flight-bench",
                             .IsDebug = true,
                             .StartsFlight = true};
  std::filesystem::remove_all(options.DataDir);
  app::Application game(options);
  app::LeaveSplash(game);
  auto& entities = game.World().FindFirst<app::SceneContext>()->Services().Get<ecs::GameContext>();

  app::LongestCall longest;
  double early = 0;
  for (int frame = 1; auto _ : state) {
    longest.Time([&] { game.RunFrame(); });
    if (ecs::GameEntity* player = entities.playerEntity()) player->ReplaceHealth(player->maxHealth().Value);
    if (frame == 5 * Minute) early = HeapInKiB();
    if (frame == 30 * Minute) state.counters["grown_KiB"] = HeapInKiB() - early;
    ++frame;
  }
  state.counters["longest_ms"] = longest.Milliseconds();
}
BENCHMARK(FlyPastOases)->Unit(benchmark::kMicrosecond)->Iterations(30 * 60 * 30);

// The longest frame when the player takes a letter, which starts a mission and saves many records. No frame
// may wait for the disk, so this is the time that passes, and not only the work.
static void TakeALetter(benchmark::State& state) {
  const app::Options options{.IsHeadless = true,
                             .DataDir = std::filesystem::temp_directory_path() / "wickerwind-letter-bench",
                             .IsDebug = true,
                             .StartsFlight = true};
  for (auto _ : state) {
    std::filesystem::remove_all(options.DataDir);
    app::Application game(options);
    app::LeaveSplash(game);
    for (int i = 0; i < 30; ++i) game.RunFrame();
    auto& entities = game.World().FindFirst<app::SceneContext>()->Services().Get<ecs::GameContext>();
    entities.GetGroup(ecs::GameMatcher::Note()).First()->isInteracted(true);

    std::chrono::duration<double> longest{};
    for (int i = 0; i < 10; ++i) {
      const auto start = std::chrono::steady_clock::now();
      game.RunFrame();
      longest = std::max<std::chrono::duration<double>>(longest, std::chrono::steady_clock::now() - start);
    }
    state.SetIterationTime(longest.count());
  }
}
BENCHMARK(TakeALetter)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(20);

// The longest frame when the player takes a reward of the diary, which saves the world and all records,
// beside the longest frame before it. The limit for the difference is 5 ms.
static void TakeAReward(benchmark::State& state) {
  const app::Options options{.IsHeadless = true,
                             .DataDir = std::filesystem::temp_directory_path() / "wickerwind-reward-bench",
                             .IsDebug = true,
                             .StartsFlight = true};
  double before = 0;
  for (auto _ : state) {
    std::filesystem::remove_all(options.DataDir);
    app::Application game(options);
    app::LeaveSplash(game);
    for (int i = 0; i < 60; ++i) game.RunFrame();
    const auto runFrames = [&] {
      std::chrono::duration<double> longest{};
      for (int i = 0; i < 10; ++i) {
        const auto start = std::chrono::steady_clock::now();
        game.RunFrame();
        longest = std::max<std::chrono::duration<double>>(longest, std::chrono::steady_clock::now() - start);
      }
      return longest.count();
    };
    before += runFrames();
    auto& diary = game.World().FindFirst<app::SceneContext>()->Services().Get<quests::IDiaryService>();
    diary.CollectReward(diary.GetFirstReadyToCollectLevelRewardModel().value(), {});
    state.SetIterationTime(runFrames());
  }
  state.counters["before_ms"] = benchmark::Counter(before * 1000, benchmark::Counter::kAvgIterations);
}
BENCHMARK(TakeAReward)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(20);
