#include <benchmark/benchmark.h>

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
