#include <benchmark/benchmark.h>

#include "core/settings/Databases.h"

namespace {

// The game reads them all each time it starts.
void ReadAllDatabases(benchmark::State& state) {
  for (auto _ : state) {
    core::settings::Databases databases;
    engine::describe::Faults faults;
    databases.Read(faults);
    benchmark::DoNotOptimize(databases);
  }
}
BENCHMARK(ReadAllDatabases)->Unit(benchmark::kMillisecond);

}  // namespace
