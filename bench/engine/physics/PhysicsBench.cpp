/*
 * Times the questions and moves that the game asks of physics: rays, swept spheres, overlaps, a
 * walking character and objects that have just moved. Town scatters boxes over a plane and
 * supplies random places and rays for the benchmarks. Those random choices are made inside the
 * timed loops, so their small cost is part of each result.
 */
#include <benchmark/benchmark.h>

#include <array>

#include "engine/base/Random.h"
#include "engine/physics/CharacterController.h"
#include "engine/physics/Physics.h"
#include "engine/scene/World.h"

namespace engine::physics {
namespace {

// 2,000 boxes on 120 x 120 m of sand, far more than the game ever shows.
struct Town {
  Town() {
    World.Create("sand").Add<PlaneCollider>(Physics);
    for (int i = 0; i < 2000; ++i) {
      // The pointers are kept so that FollowMovedObjects can move the boxes later.
      scene::Object& box = *Boxes.emplace_back(&World.Create("box"));
      box.SetPose(Somewhere(0, 3), Quaternion::Euler(0, Chance.Range(0.0f, 360.0f), 0));
      const Vector3 size = {Chance.Range(0.6f, 3.0f), Chance.Range(0.6f, 4.0f), Chance.Range(0.6f, 3.0f)};
      box.Add<BoxCollider>(Physics, BoxColliderSettings{.Size = size});
    }
  }
  Vector3 Somewhere(float low, float high) {
    return {Chance.Range(-60.0f, 60.0f), Chance.Range(low, high), Chance.Range(-60.0f, 60.0f)};
  }
  // From the height of a player's eyes, outside the boxes.
  Ray SomeRay(float length) {
    // The first call gathers 1,000 places at a height of 1.6 m where a sphere of 0.5 m touches
    // nothing; later calls only pick from them. A ray that began inside a box would not measure
    // the usual case.
    if (Eyes.empty())
      while (Eyes.size() < 1000)
        if (const Vector3 place = Somewhere(1.6f, 1.6f); Physics.AllOverlaps(Sphere{0.5f}, place, {}).empty())
          Eyes.push_back(place);
    // Mostly level, as a player looks: the vertical part is at most 0.2, the others up to 1.
    const Vector3 direction = {Chance.Range(-1.0f, 1.0f), Chance.Range(-0.2f, 0.2f),
                               Chance.Range(-1.0f, 1.0f)};
    return {Eyes[Chance.Range(0, 1000)], direction, length};
  }

  Random Chance;
  // Physics is constructed from World, so World must stand before it.
  scene::World World;
  physics::Physics Physics{World};
  std::vector<scene::Object*> Boxes;
  std::vector<Vector3> Eyes;
};

void CastRay(benchmark::State& state) {
  Town town;
  const float length = static_cast<float>(state.range(0));
  for (auto _ : state) benchmark::DoNotOptimize(town.Physics.RayCast(town.SomeRay(length)));
}
BENCHMARK(CastRay)->Arg(2)->Arg(50);

void CastSphere(benchmark::State& state) {
  Town town;
  const float length = static_cast<float>(state.range(0));
  for (auto _ : state) benchmark::DoNotOptimize(town.Physics.Cast(Sphere{0.4f}, town.SomeRay(length)));
}
BENCHMARK(CastSphere)->Arg(2)->Arg(50);

void FindOverlaps(benchmark::State& state) {
  Town town;
  // Room for a single collider: the question is whether anything is there, not how much.
  std::array<Collider*, 1> found;
  for (auto _ : state)
    benchmark::DoNotOptimize(town.Physics.FindOverlaps(Sphere{0.4f}, town.Somewhere(0.4f, 2), {}, found));
}
BENCHMARK(FindOverlaps);

// The player turns away from walls, or leans on them, which takes longer.
void MoveCharacter(benchmark::State& state) {
  Town town;
  const bool turnsAway = state.range(0);
  scene::Object& player = town.World.Create("player");
  // Starts in the air: a box centred on its object reaches no higher than 3 + 4 / 2 = 5 m.
  player.SetPosition({0, 8, 0});
  auto& body = player.Add<CharacterController>(town.Physics, CharacterControllerSettings{.SlopeLimit = 65});
  Vector3 way;
  CollisionFlags touched{};
  for (int i = 0; auto _ : state) {
    // A new way is chosen every 100 moves, and also after touching a side if the player turns
    // away. It goes 4 / 30 m sideways, which is 4 m/s at 30 frames a second, and 1 m down to keep
    // him on the ground. Without turning, he pushes against the same wall until the next hundred.
    if (i++ % 100 == 0 || (turnsAway && Has(touched, CollisionFlags::Sides)))
      way = town.Somewhere(0, 0).Normalized() * (4 / 30.0f) - Vector3{0, 1, 0};
    touched = body.Move(way);
  }
}
BENCHMARK(MoveCharacter)->Arg(true)->Arg(false);

// The map scrolls: everything has moved when the next question comes.
void FollowMovedObjects(benchmark::State& state) {
  Town town;
  for (auto _ : state) {
    // A quarter of the boxes move by 0.1 m before each ray, so the time includes whatever physics
    // does to catch up with them. They never move back: after 100 passes they are 10 m further on.
    for (int i = 0; i < 500; ++i) town.Boxes[i]->SetPosition(town.Boxes[i]->Position() + Vector3{0, 0, 0.1f});
    benchmark::DoNotOptimize(town.Physics.RayCast(town.SomeRay(2)));
  }
}
BENCHMARK(FollowMovedObjects)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace engine::physics
