#include <benchmark/benchmark.h>

#include "content/Check.h"
#include "core/settings/Databases.h"

// What the start of the game waits for.
static void ReadAndCheckAllSettings(benchmark::State& state) {
  for (auto _ : state) {
    core::settings::Databases settings;
    content::ReadSettings(settings);
  }
}
BENCHMARK(ReadAndCheckAllSettings)->Unit(benchmark::kMillisecond);
