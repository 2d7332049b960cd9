/*
 * Casts a sphere down from the player in each fixed step and marks him as on the ground if it
 * strikes the ground layer but nothing on the floor layer. A floor within reach below him
 * therefore outweighs the ground beneath it.
 */
#include "game/world/player/PlayerStayOnGroundFixedSystem.h"

#include <algorithm>

#include "core/services/LayerMasks.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Position.h"
#include "engine/physics/Collider.h"

namespace game::world {

using namespace engine::physics;

namespace {

constexpr float SphereRadius = 0.4f;
constexpr float CastDistance = 10;

}  // namespace

PlayerStayOnGroundFixedSystem::PlayerStayOnGroundFixedSystem(ecs::GameContext& game, IPhysics& physics,
                                                             const engine::scene::World& world)
    : _game(game),
      _physics(physics),
      _groundLayer(world.Layers().Find(core::layers::Ground)),
      _floorLayer(world.Layers().Find(core::layers::Floor)),
      _groundAndFloor{.Layers = core::LayerMasks(world.Layers()).GroundAndFloor} {}

void PlayerStayOnGroundFixedSystem::Fixed() {
  ecs::GameEntity* player = _game.playerEntity();
  if (!player || !player->hasLink()) return;

  // The sphere starts 0.5 above the position, so with its radius of 0.4 its lower edge begins 0.1
  // above it.
  const Ray down{.From = player->position().Value + engine::Vector3{0, 0.5f, 0},
                 .Direction = -engine::Vector3::Up(),
                 .Length = CastDistance};
  // The filter leaves the five places in _hits to these two layers.
  const std::span<Hit> hits = _physics.CastAll(Sphere{SphereRadius}, down, _groundAndFloor, _hits);
  const auto isHit = [hits](int layer) {
    return std::ranges::any_of(hits,
                               [layer](const Hit& hit) { return hit.Struck->Owner().Layer() == layer; });
  };
  player->isOnGround(isHit(_groundLayer) && !isHit(_floorLayer));
}

}  // namespace game::world
