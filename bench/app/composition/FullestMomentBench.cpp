// The fullest moment that a flight can have. On a machine of 30 frames a second, the systems may take 2 ms of
// each, the picture the rest, and no navigation mesh may hold a frame longer than 10 ms. The machine may be
// busy: the best of several runs counts.
#include <benchmark/benchmark.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <iterator>

#include "DrawFrames.h"
#include "LeaveSplash.h"
#include "LongestCall.h"
#include "analytics/adapters/AppMetricaInitializer.h"
#include "analytics/adapters/EngineAnalyticsInitializer.h"
#include "analytics/adapters/ZxAnalyticsInitializer.h"
#include "app/composition/Application.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/action/PlayerLook.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/MaxHealth.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Prefab.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "engine/canvas/DebugGui.h"
#include "engine/navigation/Navigation.h"
#include "engine/navigation/NavigationSurface.h"
#include "game/GameExtensions.h"
#include "game/world/GameSignals.h"
#include "game/world/IOasisSpawnService.h"

namespace app {
namespace {

using engine::Vector3;

// In flight over the warren with its module. The Seeker is awake, and there are so many beetles that each of
// the 25 navigation meshes has its own to carry.
class FullestMoment {
 public:
  explicit FullestMoment(bool isDrawn, const std::string& services = "{}")
      : _game({.IsHeadless = true,
               .Frames = 18 * 30,  // from then on each one is drawn
               .Screenshot = isDrawn ? "none" : "",
               .DataDir = FolderWith(services),
               .IsDebug = true,
               .StartsFlight = true}) {
    LeaveSplash(_game);
    _game.Project().Get<engine::canvas::DebugGui>().IsShown = false;
    Run(15);
    CallOasis({5, 0, 25});
    Run(3);
  }

  Application& Game() { return _game; }
  void RunFrame() { _game.RunFrame(); }
  void EndReports() {
    using namespace analytics::adapters;
    Get<ZxAnalyticsDispatcher>().Dispose();
    Get<AppMetricaAnalytics>().Dispose();
    Get<EngineAnalytics>().Dispose();
  }
  void LoseOasis(int counter) {
    Get<engine::compose::SignalBus>().Fire(signals::SignalLocationDespawned{"Oasis", counter});
  }

  // The player leaves the deck for the middle of them all, and lives long enough to be hunted.
  void JumpDown() {
    ecs::GameEntity& player = *Get<ecs::GameContext>().playerEntity();
    player.ReplaceMaxHealth(1e6f);
    player.ReplaceHealth(1e6f);
    Put({5, 0.1f, 30});
    Run(1);
  }

  std::vector<engine::navigation::NavigationSurface*> Surfaces() {
    const auto& all = Get<engine::navigation::Navigation>().Surfaces;
    std::vector<engine::navigation::NavigationSurface*> baked;
    std::copy_if(all.begin(), all.end(), std::back_inserter(baked), [](auto* one) { return one->Mesh(); });
    return baked;
  }

 private:
  static std::string FolderWith(const std::string& services) {
    const auto folder = std::filesystem::temp_directory_path() / "wickerwind-moment-bench";
    std::filesystem::remove_all(folder);
    std::filesystem::create_directories(folder);
    std::ofstream(folder / "services.json") << services;
    return folder;
  }
  template <class Service>
  Service& Get() {
    return _game.World().FindFirst<SceneContext>()->Services().Get<Service>();
  }
  void Run(float seconds) {
    for (float t = 0; t < seconds; t += engine::Clock::FixedStep) _game.RunFrame();
  }

  void Put(Vector3 at) {
    ecs::GameEntity& player = *Get<ecs::GameContext>().playerEntity();
    player.ReplacePosition(at);
    ecs::TellGamePosition(player, at);  // or his body would take him back
  }

  void CallOasis(Vector3 middle) {
    auto& game = Get<ecs::GameContext>();
    auto& oases = Get<game::world::IOasisSpawnService>();
    Get<ecs::MatchContext>().ReplaceOasisSpawnIndex(3);
    oases.SpawnOasisByQueue(middle);
    Run(0.1f);
    for (const ecs::GameEntity* oasis : game.GetGroup(ecs::GameMatcher::ModulePoints()).ToVector())
      if (oasis->prefab().Value == "Oasis_fourth")
        oases.TryAddOasisModuleToPlayerClosestPoint(oasis->uid().Value, "Oasis_module_1");

    // Some will meet and share a mesh.
    constexpr int More = 22, Row = 5;
    constexpr float Apart = 10;
    for (int i = 0; i < More; ++i)
      game::CreateAi(game, Get<ecs::UidGenerator>(), ecs::EEnemyType::Beetle,
                     middle + Vector3{(i % Row - Row / 2) * Apart, 0, (i / Row - Row / 2) * Apart});
    game::CreateTempNoise(game, middle, 500);

    // The player leans on the railing and looks down.
    Put({1.6f, 14.2f, 2.2f});
    Get<ecs::ActionContext>().CreateEntity().AddPlayerLook(engine::Quaternion::Euler(25, 0, 0));
    game.isPlayerStartMove(true);  // or all enemies would wait for him to act
  }

  Application _game;
};

void RunAllSystems(benchmark::State& state) {
  FullestMoment moment(false);
  if (state.range(0)) moment.JumpDown();
  LongestCall longest;
  for (auto _ : state) longest.Time([&] { moment.RunFrame(); });
  state.counters["longest_ms"] = longest.Milliseconds();
  state.counters["meshes"] = static_cast<double>(moment.Surfaces().size());
}
BENCHMARK(RunAllSystems)->ArgName("hunted")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond)->Iterations(300);

// Reports of the game. 0: there are none; 1: as the game comes, without a server; 2: with one that does not
// answer, the worst for the store; 3: the same with an event in each frame, many times what a game tells.
void Report(benchmark::State& state) {
  const auto reports = state.range(0);
  FullestMoment moment(false, reports > 1 ? R"({"Analytics": {"ServerUrl": "http://127.0.0.1:1"}})" : "{}");
  if (reports == 0) moment.EndReports();
  LongestCall longest;
  for (int frame = 0; auto _ : state)
    longest.Time([&] {
      if (reports == 3) moment.LoseOasis(++frame);
      moment.RunFrame();
    });
  state.counters["longest_ms"] = longest.Milliseconds();
}
BENCHMARK(Report)->ArgName("reports")->DenseRange(0, 3)->Unit(benchmark::kMillisecond)->Iterations(300);

void BakeTheGround(benchmark::State& state) {
  FullestMoment moment(false);
  const auto surfaces = moment.Surfaces();
  LongestCall longest;
  for (int i = 0; auto _ : state) {
    state.PauseTiming();
    for (int frame = 0; frame < 2; ++frame) moment.RunFrame();  // until no other surface waits to be baked
    state.ResumeTiming();
    longest.Time([&] { surfaces[i++ % surfaces.size()]->Build(); });
  }
  state.counters["longest_ms"] = longest.Milliseconds();
}
BENCHMARK(BakeTheGround)->Unit(benchmark::kMillisecond)->Iterations(100);

// With all systems. The CPU's time is what one processor alone would need.
void DrawTheFrame(benchmark::State& state) {
  FullestMoment moment(true);
  DrawFrames(state, moment.Game());
}
BENCHMARK(DrawTheFrame)
    ->Unit(benchmark::kMillisecond)
    ->Iterations(100)
    ->MeasureProcessCPUTime()
    ->UseRealTime();

}  // namespace
}  // namespace app
