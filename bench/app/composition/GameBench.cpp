#include <benchmark/benchmark.h>

#include <algorithm>
#include <chrono>
#include <filesystem>

#include "app/composition/Application.h"

// From nothing to the first frame of the game scene, without a window. The limit is a second.
static void StartTheGame(benchmark::State& state) {
  const app::Options options{.IsHeadless = true,
                             .DataDir = std::filesystem::temp_directory_path() / "wickerwind-start-bench"};
  for (auto _ : state) {
    app::Application game(options);
    while (game.World().FindScene("Splash")) game.RunFrame();
  }
}
BENCHMARK(StartTheGame)->Unit(benchmark::kMillisecond);

// One frame of all systems as the player stands on the deck.
static void RunAFrame(benchmark::State& state) {
  const app::Options options{.IsHeadless = true,
                             .DataDir = std::filesystem::temp_directory_path() / "wickerwind-start-bench"};
  app::Application game(options);
  for (int i = 0; i < 60; ++i) game.RunFrame();
  for (auto _ : state) game.RunFrame();
}
BENCHMARK(RunAFrame)->Unit(benchmark::kMicrosecond);

// Five minutes in the air, past the first oases with all that lives there. A frame has 33 ms, drawing
// included, so the longest one matters as well.
static void FlyPastOases(benchmark::State& state) {
  const app::Options options{.IsHeadless = true,
                             .DataDir = std::filesystem::temp_directory_path() / "wickerwind-flight-bench",
                             .IsDebug = true,
                             .StartsFlight = true};
  std::filesystem::remove_all(options.DataDir);
  app::Application game(options);
  while (game.World().FindScene("Splash")) game.RunFrame();
  double longest = 0;
  for (auto _ : state) {
    const auto before = std::chrono::steady_clock::now();
    game.RunFrame();
    longest =
        std::max(longest, std::chrono::duration<double>(std::chrono::steady_clock::now() - before).count());
  }
  state.counters["longest_ms"] = longest * 1000;
}
BENCHMARK(FlyPastOases)->Unit(benchmark::kMicrosecond)->Iterations(5 * 60 * 30);
