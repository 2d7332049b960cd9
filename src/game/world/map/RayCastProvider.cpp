/*
 * Answers questions about the scene by casting rays and shapes through the physics. Two methods
 * look straight down at a map position, one looks down from the player, and two look out from the
 * player's camera through CastFromCamera. Each has its own answer for a miss: height 0, false, a
 * default InteractedInfo or nullopt.
 */
#include "game/world/map/RayCastProvider.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/Position.h"
#include "engine/physics/Collider.h"
#include "engine/render/CameraView.h"

namespace game::world {

using namespace engine::physics;
using engine::Vector3;

namespace {

constexpr float StartRayCastY = 10;
// From a start at height 10 a ray of 50 reaches down to -40. GetHitPoint uses the same number as
// its reach from the camera.
constexpr float RayCastDistance = 50;
constexpr float PlayerUpOffset = 0.5f;
constexpr float PlayerRadius = 0.3f;  // as his body: who leans on the railing from the sand is not on deck
constexpr char SandTag[] = "Sand";

Ray DownTo(float x, float z) {
  return {.From = {x, StartRayCastY, z}, .Direction = -Vector3::Up(), .Length = RayCastDistance};
}

ecs::InteractedInfo Describe(const Hit& hit, const engine::scene::Object& struck) {
  return {hit.Point, hit.Normal, hit.Distance, struck.Id()};
}

}  // namespace

RayCastProvider::RayCastProvider(ecs::GameContext& game, IPhysics& physics, const engine::scene::World& world,
                                 IPlayerCameraHolder& playerCameraHolder)
    : _game(game),
      _physics(physics),
      _playerCameraHolder(playerCameraHolder),
      _masks(world.Layers()),
      _groundLayer(world.Layers().Find(core::layers::Ground)) {}

// Keeps x and z as given and takes just the height from the hit. Triggers are ignored, as they
// would otherwise stop the ray above the ground.
Vector3 RayCastProvider::GetMapPositionByRayCast(float x, float z) {
  const auto hit = _physics.RayCast(DownTo(x, z), {.Layers = _masks.Ground, .Triggers = Triggers::Ignore});
  return {x, hit ? hit->Point.Y : 0, z};
}

MapPlace RayCastProvider::GetMapPositionByLayerAndTag(float x, float z) {
  // A box without a layer filter, unlike the thin ray above: a thing that stands on the sand is
  // struck first, and the place then doesn't count as ground.
  const auto hit = _physics.Cast(Box{Vector3::One()}, DownTo(x, z));
  if (!hit) return {{x, 0, z}};
  const engine::scene::Object& struck = hit->Struck->Owner();
  if (struck.Layer() != _groundLayer || struck.Tag() != SandTag) return {{x, 0, z}};
  return {.Position = {x, hit->Point.Y, z}, .IsGroundLayer = true};
}

bool RayCastProvider::IsPlayerStayOnFloorLayer() {
  const ecs::GameEntity* player = _game.playerEntity();
  if (!player) return false;
  // The sphere starts 0.5 above the player's position, so with its radius of 0.3 its lowest point
  // is 0.2 above it and doesn't begin inside the surface he stands on.
  const Ray down{.From = player->position().Value + Vector3{0, PlayerUpOffset, 0},
                 .Direction = -Vector3::Up(),
                 .Length = 20};
  const auto hit = _physics.Cast(Sphere{PlayerRadius}, down, {.Layers = _masks.GroundAndFloor});
  // The nearest hit decides. Over bare ground, or with nothing within 20 below, the player is not
  // on a floor.
  return hit && hit->Struck->Owner().Layer() != _groundLayer;
}

ecs::InteractedInfo RayCastProvider::GetHitPoint(Mask layers) {
  const auto hit = CastFromCamera(Vector3::Forward(), layers, RayCastDistance);
  // Reports the root of the struck object, while GetHitObject reports the very object that was
  // struck.
  return hit ? Describe(*hit, hit->Struck->Owner().Root()) : ecs::InteractedInfo{};
}

std::optional<ecs::InteractedInfo> RayCastProvider::GetHitObject(Vector3 shotDirection, Mask layers,
                                                                 float distance) {
  const auto hit = CastFromCamera(shotDirection, layers, distance);
  return hit ? std::optional(Describe(*hit, hit->Struck->Owner())) : std::nullopt;
}

std::optional<Hit> RayCastProvider::CastFromCamera(Vector3 direction, Mask layers, float distance) {
  const engine::render::CameraView* camera = _playerCameraHolder.GetCamera();
  if (!camera) return {};
  const engine::scene::Object& eyes = camera->Owner();
  // The direction is relative to the camera, so Forward means wherever it looks; its rotation
  // turns it into a world direction.
  return _physics.RayCast({eyes.Position(), eyes.Rotation() * direction, distance},
                          {.Layers = layers, .Triggers = Triggers::Ignore});
}

}  // namespace game::world
