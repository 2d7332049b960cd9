/*
 * Times navigation on a random field of rocks: baking a surface, finding a path and moving many
 * agents. Oasis holds a whole small engine, with clock, world, physics and navigation, and drives
 * it by hand. A surface must be baked before paths or agents can use it, which AddSurface does
 * before it returns.
 */
#include <benchmark/benchmark.h>

#include "engine/base/Random.h"
#include "engine/navigation/NavigationAgent.h"
#include "engine/navigation/NavigationSurface.h"
#include "engine/physics/Collider.h"
#include "engine/physics/Physics.h"
#include "engine/scene/World.h"

namespace engine::navigation {
namespace {

// Sand with 50 boxes on 30 x 30 m.
struct Oasis {
  Oasis() {
    scene::Object& sand = World.Create("sand");
    // Layer 1 is "Ground". Surfaces are blocked by "Default" only, so the sand carries agents and
    // the rocks stand in their way.
    sand.SetLayer(1);
    sand.Add<physics::PlaneCollider>(Physics);
    for (int i = 0; i < 50; ++i) {
      scene::Object& rock = World.Create("rock");
      rock.SetPose(Somewhere(), Quaternion::Euler(0, Chance.Range(0.0f, 360.0f), 0));
      const Vector3 size = {Chance.Range(0.5f, 1.5f), 2, Chance.Range(0.5f, 1.5f)};
      rock.Add<physics::BoxCollider>(Physics, physics::BoxColliderSettings{.Size = size});
    }
  }
  // Points stay within 14 m of the middle, inside a surface of 30 m, which reaches 15 m. One of 24
  // m reaches only 12 m, so some points lie beyond its edge.
  Vector3 Somewhere() { return {Chance.Range(-14.0f, 14.0f), 0, Chance.Range(-14.0f, 14.0f)}; }
  NavigationSurface& AddSurface(float size, int area = 0) {
    NavigationSurfaceSettings settings;
    settings.Size = {size, 8, size};
    settings.BlockedBy = {"Default"};
    auto& surface = World.Create("surface").Add<NavigationSurface>(Physics, Navigation, settings);
    surface.SetArea(area);
    Build(surface);
    return surface;
  }
  // Does in one call what the game spreads over frames: Build starts the work and the updates
  // carry it to its end.
  void Build(NavigationSurface& surface) {
    Clock.Advance(1 / 30.0);
    surface.Build();
    for (int i = 0; i < NavigationSurface::FramesToBake; ++i) surface.OnUpdate();
  }

  // The order matters: Physics is constructed from World and Navigation from Clock, so those two
  // come first.
  Random Chance;
  engine::Clock Clock;
  scene::World World{scene::Layers({"Default", "Ground"})};
  physics::Physics Physics{World};
  navigation::Navigation Navigation{Clock};
};

void BuildSurface(benchmark::State& state) {
  Oasis oasis;
  NavigationSurface& surface = oasis.AddSurface(static_cast<float>(state.range(0)));
  for (auto _ : state) oasis.Build(surface);
}
BENCHMARK(BuildSurface)->Arg(24)->Arg(30)->Unit(benchmark::kMillisecond);

void FindPath(benchmark::State& state) {
  Oasis oasis;
  oasis.AddSurface(30);
  for (auto _ : state)
    benchmark::DoNotOptimize(oasis.Navigation.FindPath(oasis.Somewhere(), oasis.Somewhere()));
}
BENCHMARK(FindPath);

// A frame of 50 agents in 25 areas, which is all that can ever be.
void UpdateAgents(benchmark::State& state) {
  Oasis oasis;
  std::vector<NavigationAgent*> agents;
  // All 25 surfaces lie over the same ground and differ only in their area.
  for (int area = 0; area < 25; ++area) oasis.AddSurface(24, area);
  for (int i = 0; i < 50; ++i) {
    scene::Object& beetle = oasis.World.Create("beetle");
    beetle.SetPosition(oasis.Somewhere());
    agents.push_back(&beetle.Add<NavigationAgent>(oasis.Clock, oasis.Navigation, NavigationAgentSettings{}));
    // Two agents share each area: 0 and 25 have area 0, 24 and 49 have area 24.
    agents.back()->SetAreas(MaskOf(i % 25));
  }
  for (int frame = 0; auto _ : state) {
    // New goals come in frames 0, 60, 120 and so on, every two seconds of game time. The frames
    // between show the cost of walking alone.
    if (frame++ % 60 == 0)
      for (NavigationAgent* agent : agents) agent->SetDestination(oasis.Somewhere());
    oasis.Clock.Advance(1 / 30.0);
    oasis.World.Update();
  }
}
BENCHMARK(UpdateAgents)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace engine::navigation
