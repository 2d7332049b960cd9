/*
 * Steers an object to its destination, one step in each update. The update asks Navigation for a
 * path, adds the pull towards the next corner to the push away from close neighbours, and lets the
 * velocity approach that wish no faster than the acceleration allows. Navigation then fits the
 * step to the surface. The velocity kept for the next update is that of the step really made,
 * without what an edge took away.
 */
#include "engine/navigation/NavigationAgent.h"

#include <algorithm>
#include <cmath>

#include "engine/base/Maths.h"

namespace engine::navigation {
namespace {

constexpr float Arrived = 0.05f;

float LengthOf(const Path& path) {
  float length = 0;
  for (std::size_t i = 1; i < path.size(); ++i) length += Distance(path[i - 1], path[i]);
  return length;
}

}  // namespace

NavigationAgent::NavigationAgent(const Clock& clock, Navigation& navigation,
                                 const NavigationAgentSettings& settings)
    : _clock(clock), _navigation(navigation), _settings(settings) {}

void NavigationAgent::OnDisabled() {
  _joined.End();
  _velocity = {};
}

bool NavigationAgent::IsOnSurface() const {
  return _navigation.IsOnSurface(Owner().Position(), _areas);
}

bool NavigationAgent::SetDestination(Vector3 point) {
  _destination = point;
  return IsOnSurface();
}

// Searches a path on each call. 0 can also mean that no path was found, as an empty one has no
// length.
float NavigationAgent::RemainingDistance() const {
  return _destination ? LengthOf(_navigation.FindPath(Owner().Position(), *_destination, _areas)) : 0;
}

void NavigationAgent::Move(Vector3 by) {
  Owner().SetPosition(Owner().Position() + by);
}

void NavigationAgent::Warp(Vector3 to) {
  _destination.reset();
  _velocity = {};
  Owner().SetPosition(to);
}

void NavigationAgent::OnUpdate() {
  const float seconds = _clock.WorldDeltaTime();
  if (seconds <= 0) return;
  const Vector3 at = Owner().Position();
  // Without a destination the path leads to where the agent is, which off the surfaces is the way
  // back to them. With speed 0 there is neither pull nor push, and it brakes.
  const Path path =
      _settings.Speed > 0 ? _navigation.FindPath(at, _destination.value_or(at), _areas) : Path();
  const float left = path.empty() ? 0 : (path.front() - at).Flat().Length() + LengthOf(path);
  const Vector3 wish = Ahead(path, left) + Aside(left);
  const Vector3 velocity = MoveTowards(_velocity, wish, _settings.Acceleration * seconds);
  _velocity = {};
  if (velocity == Vector3{}) return;
  const Vector3 goal = _navigation.Walk(at, at + velocity * seconds, _areas);
  const Vector3 next = MoveTowards(at, goal, velocity.Length() * seconds);  // also back onto the surface
  _velocity = (next - at).Flat() / seconds;
  Owner().SetPosition(next);
}

// Turns to the next corner and tells how fast to go there.
Vector3 NavigationAgent::Ahead(const Path& path, float left) {
  const Vector3 at = Owner().Position();
  const auto corner = std::find_if(path.begin(), path.end(),
                                   [&](Vector3 one) { return (one - at).Flat().Length() > Arrived; });
  if (corner == path.end()) return {};
  const Vector3 direction = (*corner - at).Flat().Normalized();
  const Quaternion facing = Quaternion::LookRotation(direction);
  Owner().SetRotation(
      RotateTowards(Owner().Rotation(), facing, _settings.TurnSpeed * _clock.WorldDeltaTime()));
  // The speed from which it can still brake within the way left. With the default settings braking
  // starts 0.375 m before the end, as sqrt(2 * 12 * 0.375) is 3.
  const float inTimeToStop = std::sqrt(2 * _settings.Acceleration * left);
  // Full speed up to 45 degrees off, half at 90, none from 135 on.
  const float turned = Clamp01(1.5f - Angle(Owner().Rotation(), facing) / 90);
  return direction * (std::min(_settings.Speed, inTimeToStop) * turned);
}

// Away from agents that are too close. On the way also a little sideways, so that two that meet get past each
// other; two that have arrived at the same place would circle it for ever.
Vector3 NavigationAgent::Aside(float left) const {
  Vector3 push;
  for (const NavigationAgent* other : _navigation.Agents) {
    const Vector3 apart = (Owner().Position() - other->Owner().Position()).Flat();
    const float room = _settings.Radius + other->_settings.Radius, distance = apart.Length();
    if (other == this || distance >= room) continue;
    // Opposite signs part two agents that stand in exactly the same place.
    const float side = Owner().Id() < other->Owner().Id() ? 1.0f : -1.0f;
    const Vector3 away = distance > 0 ? apart / distance : Vector3::Right() * side;
    const Vector3 past = left > room ? Cross(Vector3::Up(), away) * 0.5f : Vector3{};
    // Grows as they get closer: at 3/4 of the room the part straight away equals Speed, at half of
    // it twice that.
    push += (away + past) * (4 * _settings.Speed * (1 - distance / room));
  }
  return push;
}

}  // namespace engine::navigation
