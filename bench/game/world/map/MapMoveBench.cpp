/*
 * Times one frame of a moving map with 2000 things, of which 0, 200 or 2000 carry a box collider.
 * The setup pairs a scene object with an entity for each thing and links them through an
 * ObjectView. A timed pass moves the map, then runs the despawn system, the event systems and the
 * physics step in that order, and ends with a ray cast.
 */
#include <benchmark/benchmark.h>

#include "core/settings/ObjectSpawnSettingsBase.h"
#include "ecs/model/GameEventSystems.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/match/GroundSpeed.h"
#include "engine/physics/Collider.h"
#include "engine/physics/Physics.h"
#include "engine/scene/World.h"
#include "game/interaction/ObjectView.h"
#include "game/world/map/DespawnOnGroundSystem.h"
#include "game/world/map/TransformsMapMoveHandler.h"

namespace game::world {
namespace {

constexpr int Things = 2000;

// What one frame of a flight costs with so many things on the sand: the move itself, the listeners of
// changes, and the colliders, which follow in the physics step.
void MoveThings(benchmark::State& state) {
  const int withColliders = static_cast<int>(state.range(0));
  ecs::GameContext game;
  ecs::UidGenerator uids;
  ecs::GameEventSystems events(game);
  engine::scene::World world;
  engine::physics::Physics physics(world);
  for (int i = 0; i < Things; ++i) {
    engine::scene::Object& object = world.Create("Thing");
    world.Create("Shape", &object);
    // The first things get the colliders: with 200 these are the first five rows of 40.
    if (i < withColliders)
      object.Add<engine::physics::BoxCollider>(physics, engine::physics::BoxColliderSettings{});
    ecs::GameEntity& entity = game.CreateEntity();
    entity.AddUid(uids.Next());
    // A grid of 40 to a row, 4 apart: i = 41 stands at X -76, Z 4, and the last, i = 1999, at X
    // 76, Z 196.
    entity.AddPosition(
        engine::Vector3{static_cast<float>(i % 40) * 4 - 80, 0, static_cast<float>(i / 40) * 4});
    entity.isOnGround(true);
    static_cast<interaction::ILinkable&>(object.Add<interaction::ObjectView>()).Link(entity, game);
  }
  TransformsMapMoveHandler handler(game);
  core::settings::ObjectSpawnSettingsBase settings;
  settings.Data.SpawnSettings.SpawnZone = {-1000, -1000, 2000, 1e6f};
  ecs::MatchContext match;
  match.SetGroundSpeed(5.0f);
  DespawnOnGroundSystem despawn(game, match, settings);
  // Run once outside the timed loop, so that work left by the setup does not burden the first
  // pass.
  events.Execute();
  physics.Step();
  for (auto _ : state) {
    handler.Move({0, 0, 0.001f});
    despawn.Execute();
    events.Execute();
    physics.Step();
    // The result must count as used, or the compiler could drop the ray cast.
    benchmark::DoNotOptimize(physics.RayCast({{0, 10, 0}, -engine::Vector3::Up(), 50}));
  }
  // The first row starts at exactly Z 0, so a Z not above 0 means that the move had no effect.
  if (game.GetEntities().First()->position().Value.Z <= 0) state.SkipWithError("nothing has moved");
}
BENCHMARK(MoveThings)->ArgName("colliders")->Arg(0)->Arg(200)->Arg(Things)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace game::world
