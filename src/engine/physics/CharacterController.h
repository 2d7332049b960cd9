#pragma once

#include <string>
#include <vector>

#include "engine/physics/Collider.h"
#include "engine/physics/CollisionFlags.h"

namespace engine::physics {

struct CharacterControllerSettings {
  float Height = 1.8f;
  float Radius = 0.3f;
  float StepHeight = 0.5f;                 // climbs this without a jump
  float SlopeLimit = 45;                   // degrees; the body slides down steeper ground
  float SkinWidth = 0.01f;                 // stays so far away from everything
  float MinMoveDistance = 0.001f;          // shorter moves are not made
  std::vector<std::string> PassesThrough;  // layers that don't stop the body
};
MARKS(CharacterControllerSettings, {.MayMiss = true})
DESCRIBE(CharacterControllerSettings, Height, Radius, StepHeight, SlopeLimit, SkinWidth, MinMoveDistance,
         PassesThrough)

// A body that walks: an upright capsule standing on its object's origin. It goes where it is told and no
// farther than the world allows, up steps and slopes and along walls. It has no gravity: the
// caller of Move adds the way down.
//
// Ground that rises lifts it. Ground that moves away sideways leaves it behind.
class CharacterController : public Collider {
 public:
  CharacterController(IPhysics& physics, const CharacterControllerSettings& settings);

  // At once. Tells what this very move ran into: "below" only when it led down and ended on something.
  CollisionFlags Move(Vector3 by);
  bool IsGrounded() const { return Has(_touched, CollisionFlags::Below); }  // after the last move

  float SkinWidth() const { return _settings.SkinWidth; }
  void SetSkinWidth(float width) { _settings.SkinWidth = width; }
  float MinMoveDistance() const { return _settings.MinMoveDistance; }
  void SetMinMoveDistance(float distance) { _settings.MinMoveDistance = distance; }

  void OnCreated() override;

 private:
  void LeaveOverlaps();
  void RiseWithTheGround();
  Vector3 OnSlope(Vector3 way) const;
  std::optional<Hit> Go(Vector3& way);
  bool Slide(Vector3 way);
  bool StepUp(Vector3 from, Vector3 way, float down);
  void Drop(float distance);

  void Touch(CollisionFlags one) { _touched = _touched | one; }
  Vector3 Middle() const { return _at + Vector3{0, _settings.Height / 2, 0}; }
  bool IsWalkable(Vector3 normal) const { return normal.Y >= _leastUp; }
  Vector3 FaceAt(const Hit& hit) const;
  bool IsEdge(const Hit& hit) const;

  CharacterControllerSettings _settings;
  Capsule _body;
  float _leastUp;  // of the normal of ground that the body can stand on
  Filter _solid;
  Vector3 _at;  // during a move
  CollisionFlags _touched = CollisionFlags::None;
};

}  // namespace engine::physics
