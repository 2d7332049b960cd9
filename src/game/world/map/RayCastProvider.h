/*
 * Gives game code one place to ask what lies under, before or around something in the scene. Some
 * methods build their own ray from a map position, the player or his camera, and others pass the
 * caller's shape and filter to the physics unchanged. It owns neither the physics nor the camera
 * holder, so both must outlive it.
 */
#pragma once

#include "core/services/LayerMasks.h"
#include "engine/scene/World.h"
#include "game/world/IPlayerCameraHolder.h"
#include "game/world/IRayCastProvider.h"

namespace ecs {
class GameContext;
}

namespace game::world {

class RayCastProvider : public IRayCastProvider {
 public:
  RayCastProvider(ecs::GameContext& game, engine::physics::IPhysics& physics,
                  const engine::scene::World& world, IPlayerCameraHolder& playerCameraHolder);

  engine::Vector3 GetMapPositionByRayCast(float x, float z) override;
  MapPlace GetMapPositionByLayerAndTag(float x, float z) override;
  // False as well when there is no player entity.
  bool IsPlayerStayOnFloorLayer() override;
  // A miss, or a missing camera, gives a default InteractedInfo, so a caller who must tell a miss
  // apart should use GetHitObject.
  ecs::InteractedInfo GetHitPoint(Mask layers) override;
  std::optional<ecs::InteractedInfo> GetHitObject(engine::Vector3 shotDirection, Mask layers,
                                                  float distance) override;
  // The filter applies exactly as given: triggers are not left out here unless the caller asks for
  // it.
  std::optional<engine::physics::Hit> Raycast(const engine::physics::Ray& ray,
                                              const engine::physics::Filter& filter) override {
    return _physics.RayCast(ray, filter);
  }
  std::optional<engine::physics::Hit> SphereCast(float radius, const engine::physics::Ray& way,
                                                 const engine::physics::Filter& filter) override {
    return _physics.Cast(engine::physics::Sphere{radius}, way, filter);
  }
  std::vector<engine::physics::Collider*> FindOverlaps(float radius, engine::Vector3 middle,
                                                       const engine::physics::Filter& filter) override {
    return _physics.AllOverlaps(engine::physics::Sphere{radius}, middle, filter);
  }

 private:
  std::optional<engine::physics::Hit> CastFromCamera(engine::Vector3 direction, Mask layers, float distance);

  ecs::GameContext& _game;
  engine::physics::IPhysics& _physics;
  IPlayerCameraHolder& _playerCameraHolder;
  const core::LayerMasks _masks;
  // Looked up once in the constructor, to compare with the layer of a struck object.
  const int _groundLayer;
};

}  // namespace game::world
