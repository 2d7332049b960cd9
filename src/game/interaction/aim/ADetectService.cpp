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

}  // namespace

ADetectService::ADetectService(ecs::GameContext& game, ILinkedEntityRepository& entityRepository,
                               world::IRayCastProvider& rayCastProvider, const engine::scene::World& world)
    : _game(game),
      _masks(world.Layers()),
      _entityRepository(entityRepository),
      _rayCastProvider(rayCastProvider),
      _playerLayer(world.Layers().Find(core::layers::Player)) {}

std::optional<int> ADetectService::FindLookedAt(Vector3 position, Vector3 lookDirection, float distance,
                                                Mask layers) const {
  const ecs::GameMode mode = _game.hasGameMode() ? _game.gameMode().Value : ecs::GameMode::Placement;
  if (mode != ecs::GameMode::Game && mode != ecs::GameMode::PreEditPlacement) return {};
  const auto seen = _rayCastProvider.SphereCast(LookRadius, {position, lookDirection, distance},
                                                {.Layers = layers, .Triggers = Triggers::Ignore});
  if (!seen || HasObstacles(position, *seen)) return {};
  return seen->Struck->Owner().Id();
}

// A thick look may touch an edge that a thin one misses: what lies behind the place is in nobody's way.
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
