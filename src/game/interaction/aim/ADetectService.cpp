#include "game/interaction/aim/ADetectService.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/GameMode.h"
#include "engine/physics/Collider.h"

namespace game::interaction {

using engine::Vector3;
using engine::physics::Triggers;

namespace {

constexpr float LookRadius = 0.3f;
constexpr float Touching = 0.01f;
constexpr float LeastAhead = 0.5f;  // cosine of the angle between the look and the way to a thing's middle

}  // namespace

ADetectService::ADetectService(ecs::GameContext& game, ILinkedEntityRepository& entityRepository,
                               world::IRayCastProvider& rayCastProvider, const engine::scene::World& world)
    : _game(game),
      _masks(world.Layers()),
      _rayCastProvider(rayCastProvider),
      _entityRepository(entityRepository),
      _playerLayer(world.Layers().Find(core::layers::Player)) {}

std::optional<int> ADetectService::FindLookedAt(Vector3 position, Vector3 lookDirection, float distance,
                                                Mask layers, Triggers triggers, bool alsoBeside) const {
  const ecs::GameMode mode = _game.hasGameMode() ? _game.gameMode().Value : ecs::GameMode::Placement;
  if (mode != ecs::GameMode::Game && mode != ecs::GameMode::PreEditPlacement) return {};
  const engine::physics::Ray look{position, lookDirection, distance};
  const engine::physics::Filter filter{.Layers = layers, .Triggers = triggers};
  auto seen = _rayCastProvider.Raycast(look, filter);
  if (!seen || HasObstacles(position, *seen)) {
    if (!alsoBeside) return {};
    seen = _rayCastProvider.SphereCast(LookRadius, look, filter);
  }
  if (seen && !HasObstacles(position, *seen)) return seen->Struck->Owner().Id();
  return FindInFrontOfEyes(position, lookDirection, filter);
}

// Casts pass through what they begin in, so they miss a tree that the player leans on.
std::optional<int> ADetectService::FindInFrontOfEyes(Vector3 position, Vector3 lookDirection,
                                                     const engine::physics::Filter& filter) const {
  const engine::physics::Collider* found = nullptr;
  float most = LeastAhead;
  for (const engine::physics::Collider* touched :
       _rayCastProvider.FindOverlaps(LookRadius, position, filter)) {
    const float ahead =
        engine::Dot((touched->Place().Position - position).Normalized(), lookDirection.Normalized());
    if (ahead < most) continue;
    most = ahead;
    found = touched;
  }
  if (!found) return {};
  return found->Owner().Id();
}

// The ball may touch an edge that the ray to it just misses, so the ray ends at that point: what it would
// strike farther away is not in the way.
bool ADetectService::HasObstacles(Vector3 position, const engine::physics::Hit& seen) const {
  const float distance = engine::Distance(position, seen.Point) - Touching;
  if (distance <= 0) return false;
  const auto first = _rayCastProvider.Raycast({position, seen.Point - position, distance},
                                              {.Layers = _masks.All, .Triggers = Triggers::Ignore});
  if (!first) return false;
  const engine::scene::Object& struck = first->Struck->Owner();
  return &struck != &seen.Struck->Owner() && struck.Layer() != _playerLayer;
}

ecs::GameEntity* ADetectService::FindEntity(int objectId) const {
  return _entityRepository.HasItem(objectId) ? &_entityRepository.Get(objectId) : nullptr;
}

}  // namespace game::interaction
