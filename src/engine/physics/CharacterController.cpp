#include "engine/physics/CharacterController.h"

#include <algorithm>
#include <cmath>

#include "engine/base/Maths.h"
#include "engine/scene/World.h"

namespace engine::physics {
namespace {

constexpr int MostTurns = 4;      // in one move, along walls and into corners
constexpr float Brushing = 0.1f;  // the body slides down along ground that supports it less than this
constexpr float MostRise = 0.2f;  // of level ground between two moves

// What is left of a way along a face that stopped it.
Vector3 Along(Vector3 normal, Vector3 way) {
  return way - normal * Dot(way, normal);
}

}  // namespace

CharacterController::CharacterController(IPhysics& physics, const CharacterControllerSettings& settings)
    : Collider(physics, Capsule{settings.Radius, settings.Height}, {0, settings.Height / 2, 0}, false),
      _settings(settings),
      _body{settings.Radius, settings.Height},
      _leastUp(std::cos(settings.SlopeLimit / DegreesInRadian)) {}

void CharacterController::OnCreated() {
  scene::Layers::Mask layers = ~scene::Layers::Mask{0};
  for (const std::string& name : _settings.PassesThrough) layers &= ~Owner().Home().Layers().MaskOf({name});
  _solid = {layers, Triggers::Ignore, &Owner()};
}

CollisionFlags CharacterController::Move(Vector3 by) {
  const bool stood = IsGrounded();
  _touched = CollisionFlags::None;
  _at = Owner().Position();
  LeaveOverlaps();
  if (by.Length() >= _settings.MinMoveDistance) {
    const float down = std::max(-by.Y, 0.0f);
    Vector3 up = {0, std::max(by.Y, 0.0f), 0};
    if (Go(up)) Touch(CollisionFlags::Above);
    const Vector3 from = _at;
    const Vector3 way = stood && by.Y <= 0 ? OnSlope(by.Flat()) : by.Flat();
    const bool free = Slide(way);
    if (free || !stood || by.Y > 0 || !StepUp(from, way, down)) Drop(down);
  }
  if (_at != Owner().Position()) Owner().SetPosition(_at);
  return _touched;
}

// Other things may have moved into the body. A floor that has risen lifts it, a wall pushes it aside. What
// comes down on it from above is ignored.
void CharacterController::LeaveOverlaps() {
  for (int i = 0; i < MostTurns; ++i) {
    const auto overlap = _physics.DeepestOverlap(_body, Middle(), _solid);
    if (!overlap) return;
    const float depth = overlap->Depth + _settings.SkinWidth;
    const Vector3 aside = overlap->Out.Flat();
    if (IsWalkable(overlap->Out)) {
      _at.Y += depth / overlap->Out.Y;
    } else if (aside.Length() > 0.5f) {
      Vector3 way = aside * (depth / aside.LengthSquared());
      Go(way);  // not through the next wall
    } else {
      break;
    }
  }
  RiseWithTheGround();
}

// Squeezed between two things, the body has sunk deeper into them than into the ground that has risen.
void CharacterController::RiseWithTheGround() {
  const Ray feet = {_at + Vector3{0, MostRise, 0}, {0, -1, 0}, MostRise};
  const auto ground = _physics.RayCast(feet, _solid);
  if (ground && ground->Normal.Y > 0.99f) _at.Y = ground->Point.Y + _settings.SkinWidth;
}

// Up and down a slope the body goes as far as on the level, and so less far ahead.
Vector3 CharacterController::OnSlope(Vector3 way) const {
  const Ray feet = {_at + Vector3{0, 0.05f, 0}, {0, -1, 0}, _settings.StepHeight + 0.05f};
  const auto ground = _physics.RayCast(feet, _solid);
  if (!ground || !IsWalkable(ground->Normal) || way == Vector3{}) return way;
  const float rise = Dot(ground->Normal, way) / ground->Normal.Y;
  return way * (way.Length() / std::hypot(way.Length(), rise));
}

// Moves until something is in the way and returns that. `way` is then what is left of it.
std::optional<Hit> CharacterController::Go(Vector3& way) {
  const float length = way.Length();
  if (length < 0.00001f) return {};
  const Vector3 direction = way / length;
  const auto hit = _physics.Cast(_body, {Middle(), direction, length + _settings.SkinWidth}, _solid);
  const float gone = hit ? Clamp(hit->Distance - _settings.SkinWidth, 0.0f, length) : length;
  _at += direction * gone;
  way = direction * (length - gone);
  return hit;
}

// True when nothing was in the way.
bool CharacterController::Slide(Vector3 way) {
  const Vector3 wish = way;
  for (int i = 0; i < MostTurns && Dot(way, wish) > 0; ++i) {
    const auto hit = Go(way);
    if (!hit) return i == 0;
    Vector3 normal = hit->Normal;
    if (!IsWalkable(normal) || IsEdge(*hit)) {  // a wall: even a leaning one neither lifts nor presses him
      normal = normal.Flat().Normalized();
      Touch(CollisionFlags::Sides);
    }
    way = Along(normal, way);
  }
  return false;
}

// Lifts the body, moves it and puts it down again. False, with nothing changed, when that leads no farther or
// ends where it can't stand.
bool CharacterController::StepUp(Vector3 from, Vector3 way, float down) {
  const Vector3 level = std::exchange(_at, from);
  const CollisionFlags touched = std::exchange(_touched, CollisionFlags::None);
  Vector3 lift = {0, _settings.StepHeight, 0};
  Go(lift);
  Vector3 drop = {0, from.Y - _at.Y - down, 0};
  Slide(way);
  if (Dot(_at - level, way) > 0) {
    const auto ground = Go(drop);
    if (ground && down > 0) Touch(CollisionFlags::Below);
    if (!ground) return true;
    const bool tooHigh = IsEdge(*ground) && ground->Point.Y > from.Y + _settings.StepHeight;
    if (IsWalkable(FaceAt(*ground)) && !tooHigh) return true;
  }
  _at = level;
  _touched = touched;
  return false;
}

void CharacterController::Drop(float distance) {
  Vector3 way = {0, -distance, 0};
  for (int i = 0; i < MostTurns; ++i) {
    const auto ground = Go(way);
    if (!ground) return;
    if (ground->Normal.Y < Brushing) {  // the body stood close to a wall, and jumped
      Vector3 aside = ground->Normal.Flat() * _settings.SkinWidth;
      Go(aside);
      continue;
    }
    Touch(CollisionFlags::Below);
    if (IsWalkable(ground->Normal) || IsWalkable(FaceAt(*ground))) return;
    way = Along(ground->Normal, way);
  }
}

// The round end touches an edge aslant, as if it were a slope. What counts is the face just behind it.
Vector3 CharacterController::FaceAt(const Hit& hit) const {
  const Vector3 behind = (hit.Point - _at).Flat().Normalized() * 0.01f;
  const auto face = _physics.RayCast({hit.Point + behind + Vector3{0, 0.05f, 0}, {0, -1, 0}, 0.1f}, _solid);
  return face ? face->Normal : hit.Normal;
}

bool CharacterController::IsEdge(const Hit& hit) const {
  return Dot(FaceAt(hit), hit.Normal) < 0.98f;
}

}  // namespace engine::physics
