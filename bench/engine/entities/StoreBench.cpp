/*
 * Times the basic operations of the entity store on one small context: creating, replacing,
 * walking, finding and destroying. World fills itself with things that have a uid, a position and
 * health, and keeps an index by uid. Most benchmarks visit the things in shuffled order, so that
 * they don't profit from the order of creation. Groups and collectors are set up before the work
 * they must follow, and preparation between passes is kept out of the time.
 */
#include <benchmark/benchmark.h>

#include <algorithm>
#include <array>
#include <random>

#include "engine/entities/ContextOf.h"
#include "engine/entities/KeyIndex.h"
#include "engine/entities/ReactiveSystem.h"

// The store with as many entities as the game has on a busy day.
namespace {

using namespace engine::entities;

constexpr int EntityCount = 4000;
// These numbers are the places of the components in the list of kinds below, so both must keep the
// same order. KindCount stays last, as it gives the length of that list.
enum : int { Dead, Health, Position, Uid, KindCount };

struct HealthComponent {
  float Value;
  static HealthComponent Of(float newValue) { return {newValue}; }
};
struct PositionComponent {
  engine::Vector3 Value;
  static PositionComponent Of(engine::Vector3 newValue) { return {newValue}; }
};
struct UidComponent {
  int Value;
  static UidComponent Of(int newValue) { return {newValue}; }
};

class Thing : public Entity {
 public:
  const HealthComponent& health() const { return Read<HealthComponent>(Health); }
  const PositionComponent& position() const { return Read<PositionComponent>(Position); }
  void AddHealth(float value) { Add<HealthComponent>(Health, value); }
  void ReplaceHealth(float value) { Replace<HealthComponent>(Health, value); }
  void RemoveHealth() { Remove(Health); }
  void AddPosition(engine::Vector3 value) { Add<PositionComponent>(Position, value); }
  void AddUid(int value) { Add<UidComponent>(Uid, value); }
};

constexpr std::array<std::string_view, KindCount> kinds{"Dead", "Health", "Position", "Uid"};
const ContextInfo world{"World", kinds, kinds};

class World : public ContextOf<Thing> {
  using ByUid = PrimaryIndex<&UidComponent::Value>;

 public:
  // The index is added before there are any entities, so each uid added later can be found by
  // Find.
  World() : ContextOf(world) { AddIndex<ByUid>(Uid); }
  Thing* Find(int uid) const { return static_cast<Thing*>(GetIndex<ByUid>(Uid).Find(uid)); }
  // Gives the uids 0 to 3999 each time. Destroy the old things before calling it again, or two
  // would share a uid.
  void Fill() {
    for (int i = 0; i < EntityCount; ++i) Make(i);
  }
  Thing& Make(int uid) {
    Thing& thing = CreateEntity();
    thing.AddUid(uid);
    thing.AddPosition({1, 2, 3});
    thing.AddHealth(100);
    return thing;
  }
  // The fixed seed gives the same order on each run with the same library, which keeps results
  // comparable.
  std::vector<Thing*> Shuffled() {
    std::vector<Thing*> things = GetEntities().ToVector();
    std::ranges::shuffle(things, std::mt19937(7));
    return things;
  }
  Matcher Living = Matcher::AllOf(world, {Health, Position});
};

// Turns the total into time per entity. If 10 passes take 20 ms, that is 20 ms / (10 * 4000) = 500
// ns.
void PerEntity(benchmark::State& state) {
  state.counters["each"] = benchmark::Counter(
      EntityCount, benchmark::Counter::kIsIterationInvariantRate | benchmark::Counter::kInvert);
}

void CreateWithThree(benchmark::State& state) {
  World context;
  // Asked for before filling, so that the cost of keeping a group up to date is part of the
  // result.
  context.GetGroup(context.Living);
  context.Fill();
  for (auto _ : state) {
    state.PauseTiming();
    // Empties what the last pass made, or in the first pass the filling above. Only creation is
    // timed.
    context.DestroyAllEntities();
    state.ResumeTiming();
    context.Fill();
  }
  PerEntity(state);
}
BENCHMARK(CreateWithThree);

void Replace(benchmark::State& state) {
  World context;
  context.GetGroup(context.Living);
  context.Fill();
  const std::vector<Thing*> things = context.Shuffled();
  float value = 0;
  for (auto _ : state)
    for (Thing* thing : things) thing->ReplaceHealth(++value);
  PerEntity(state);
}
BENCHMARK(Replace);

void ReplaceCollected(benchmark::State& state) {
  World context;
  // Watches health from before the filling, so each replacement below also passes through the
  // collector.
  Collector collector(context, {Matcher::AllOf(world, {Health}).Added()});
  context.Fill();
  const std::vector<Thing*> things = context.Shuffled();
  float value = 0;
  for (auto _ : state) {
    state.PauseTiming();
    // Otherwise the things collected in the last pass would still be there, and collecting them
    // again could be cheaper.
    collector.Clear();
    state.ResumeTiming();
    for (Thing* thing : things) thing->ReplaceHealth(++value);
  }
  PerEntity(state);
}
BENCHMARK(ReplaceCollected);

void WalkGroupOfTwo(benchmark::State& state) {
  World context;
  // Taken while the context is still empty: the set follows the group and holds the things by the
  // time it is walked.
  const EntitySet<Thing> living = context.GetGroup(context.Living);
  context.Fill();
  for (auto _ : state) {
    float sum = 0;
    for (const Thing& thing : living) sum += thing.health().Value + thing.position().Value.X;
    benchmark::DoNotOptimize(sum);
  }
  PerEntity(state);
}
BENCHMARK(WalkGroupOfTwo);

void FindByUid(benchmark::State& state) {
  World context;
  context.Fill();
  std::vector<int> uids(EntityCount);
  for (int i = 0; i < EntityCount; ++i) uids[i] = i;
  // The uids are looked up out of order, so neighbouring lookups seldom concern neighbouring
  // things.
  std::ranges::shuffle(uids, std::mt19937(7));
  for (auto _ : state)
    for (int uid : uids) benchmark::DoNotOptimize(context.Find(uid));
  PerEntity(state);
}
BENCHMARK(FindByUid);

void Destroy(benchmark::State& state) {
  World context;
  context.GetGroup(context.Living);
  for (auto _ : state) {
    state.PauseTiming();
    // Each pass destroys everything, so the context is empty here and the uids can be used again.
    context.Fill();
    const std::vector<Thing*> things = context.Shuffled();
    state.ResumeTiming();
    for (Thing* thing : things) thing->Destroy();
  }
  PerEntity(state);
}
BENCHMARK(Destroy);

}  // namespace
