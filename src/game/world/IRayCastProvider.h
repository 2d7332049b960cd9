#pragma once

#include "ecs/model/InteractedInfo.h"
#include "engine/physics/IPhysics.h"

namespace game::world {

struct MapPlace {
  engine::Vector3 Position;
  bool IsGroundLayer = false;  // open sand, with nothing on it
};

// What the game asks of the colliders around.
class IRayCastProvider {
 public:
  using Mask = engine::scene::Layers::Mask;

  virtual ~IRayCastProvider() = default;

  // The ground at a place; at height 0 where there is none.
  virtual engine::Vector3 GetMapPositionByRayCast(float x, float z) = 0;
  // The same for something a metre wide, which also says whether it would lie on open sand.
  virtual MapPlace GetMapPositionByLayerAndTag(float x, float z) = 0;
  virtual bool IsPlayerStayOnFloorLayer() = 0;

  // What the player's eyes rest on, at most 50 m away, with the root of the struck object; all zeros when
  // that is nothing.
  virtual ecs::InteractedInfo GetHitPoint(Mask layers) = 0;
  // What a shot strikes, with the struck object itself. Its direction is as the player's camera sees it.
  virtual std::optional<ecs::InteractedInfo> GetHitObject(engine::Vector3 shotDirection, Mask layers,
                                                          float distance) = 0;

  virtual std::optional<engine::physics::Hit> Raycast(const engine::physics::Ray& ray,
                                                      const engine::physics::Filter& filter) = 0;
  virtual std::optional<engine::physics::Hit> SphereCast(float radius, const engine::physics::Ray& way,
                                                         const engine::physics::Filter& filter) = 0;
  // What a ball overlaps without moving.
  virtual std::vector<engine::physics::Collider*> FindOverlaps(float radius, engine::Vector3 middle,
                                                               const engine::physics::Filter& filter) = 0;
};

}  // namespace game::world
