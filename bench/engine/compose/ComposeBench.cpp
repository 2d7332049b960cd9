/*
 * Measures the two ways in which parts of the game meet: the container that builds services and
 * the bus that passes signals. The container benchmark registers a long chain of dependent
 * services and makes them all anew in each pass. The bus benchmarks declare their signal types
 * first, then time either firing to a set of listeners or making and dropping one subscription.
 */
#include <benchmark/benchmark.h>

#include <string>
#include <vector>

#include "engine/compose/Container.h"
#include "engine/compose/SignalBus.h"

namespace engine::compose {
namespace {

constexpr int Classes = 60;
constexpr int ObjectsOfEach = 10;

template <int N>
struct IService {
  virtual ~IService() = default;
};
struct Settings {
  int Value = 1;
};
// Each service needs the one before it, down to Service<0>, which needs nothing. The last one is
// asked for lazily, as a direct reference would close a circle: 59 needs 58, and 58 would need 59.
template <int N>
struct Service : IService<N> {
  Service(IService<N - 1>& previous, const Settings& settings, Lazy<IService<Classes - 1>> last)
      : Previous(previous), Config(settings), Last(last) {}
  IService<N - 1>& Previous;
  const Settings& Config;
  Lazy<IService<Classes - 1>> Last;
};
template <>
struct Service<0> : IService<0> {};

// One round registers all 60 classes; ten rounds make 600. Later rounds use the ids "1" to "9" to
// tell objects of one class apart.
template <int... N>
void Install(Container& game, std::integer_sequence<int, N...>) {
  game.Single<Settings>();
  for (int i = 0; i < ObjectsOfEach; ++i)
    (game.Cached<Service<N>>().template As<IService<N>>().Id(i ? std::to_string(i) : ""), ...);
}

void StartOf600Services(benchmark::State& state) {
  for (auto _ : state) {
    Container game("the game");
    Install(game, std::make_integer_sequence<int, Classes>());
    game.MakeAll();
  }
}
BENCHMARK(StartOf600Services)->Unit(benchmark::kMillisecond);

struct Signal {
  int Value = 0;
};
template <int N>
struct OtherSignal {};
template <int... N>
void DeclareOthers(SignalBus& bus, std::integer_sequence<int, N...>) {
  (bus.Declare<OtherSignal<N>>(), ...);
}

// The game has about as many types of records.
struct Bus : SignalBus {
  Bus() {
    DeclareOthers(*this, std::make_integer_sequence<int, 82>());
    // Optional, because the run with 0 listeners fires it to nobody.
    Declare<Signal>(Listeners::Optional);
  }
};

void Fire(benchmark::State& state) {
  Bus bus;
  long sum = 0;
  // The subscriptions are kept here through the whole loop. The vector is declared after sum,
  // which its listeners refer to, and so is destroyed before it.
  std::vector<Subscription> listeners;
  for (int i = 0; i < state.range(0); ++i)
    listeners.push_back(bus.On<Signal>([&sum](const Signal& signal) { sum += signal.Value; }));
  for (auto _ : state) bus.Fire(Signal{1});
  benchmark::DoNotOptimize(sum);
}
BENCHMARK(Fire)->ArgName("listeners")->Arg(0)->Arg(1)->Arg(5);

void SubscribeAndEnd(benchmark::State& state) {
  Bus bus;
  for (auto _ : state) benchmark::DoNotOptimize(bus.On<Signal>([](const Signal&) {}));
}
BENCHMARK(SubscribeAndEnd);

}  // namespace
}  // namespace engine::compose
