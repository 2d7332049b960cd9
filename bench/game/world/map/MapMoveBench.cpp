#include <benchmark/benchmark.h>

#include "ecs/model/GameEventSystems.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Uid.h"
#include "engine/physics/Collider.h"
#include "engine/physics/Physics.h"
#include "engine/scene/World.h"
#include "game/interaction/ObjectView.h"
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
    if (i < withColliders)
      object.Add<engine::physics::BoxCollider>(physics, engine::physics::BoxColliderSettings{});
    ecs::GameEntity& entity = game.CreateEntity();
    entity.AddUid(uids.Next());
    entity.AddPosition(
        engine::Vector3{static_cast<float>(i % 40) * 4 - 80, 0, static_cast<float>(i / 40) * 4});
    entity.isOnGround(true);
    static_cast<interaction::ILinkable&>(object.Add<interaction::ObjectView>()).Link(entity, game);
  }
  TransformsMapMoveHandler handler(game);
  events.Execute();
  physics.Step();
  for (auto _ : state) {
    handler.Move({0, 0, 0.01f});
    events.Execute();
    physics.Step();
  }
}
BENCHMARK(MoveThings)->ArgName("colliders")->Arg(0)->Arg(200)->Arg(Things)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace game::world
