#pragma once

#include <optional>

#include "engine/base/Clock.h"
#include "engine/describe/Describe.h"
#include "engine/navigation/Navigation.h"
#include "engine/scene/Object.h"

namespace engine::navigation {

struct NavigationAgentSettings {
  float Speed = 3;          // metres a second
  float Acceleration = 12;  // the same each second
  float TurnSpeed = 300;    // degrees a second
  float Radius = 0.5f;      // keeps others at a distance
};
MARKS(NavigationAgentSettings, {.MayMiss = true})
DESCRIBE(NavigationAgentSettings, Speed, Acceleration, TurnSpeed, Radius)

// Walks its object over the surfaces of its areas, around obstacles and past other agents. It turns before it
// runs, and looks where it goes. Off the surfaces, as when an obstacle has come down on it, it first runs
// back to them, also without a destination.
class NavigationAgent : public scene::Script {
 public:
  NavigationAgent(const Clock& clock, Navigation& navigation, const NavigationAgentSettings& settings);

  void SetSpeed(float speed) { _settings.Speed = speed; }  // with 0 it stands still and is not pushed
  void SetAreas(AreaMask areas) { _areas = areas; }
  bool IsOnSurface() const;

  // False off the surfaces. The agent then first runs back to them.
  bool SetDestination(Vector3 point);
  void Stop() { _destination.reset(); }  // as soon as it can
  float RemainingDistance() const;       // along the way; 0 without a destination
  Vector3 Velocity() const { return _velocity; }

  // Carries it along, as moving ground does, without changing where it wants to go.
  void Move(Vector3 by);
  // Puts it there and drops its destination.
  void Warp(Vector3 to);

  void OnEnabled() override { _joined = _navigation.Agents.Join(*this); }
  void OnDisabled() override;
  void OnUpdate() override;

 private:
  Vector3 Ahead(const Path& path, float left);
  Vector3 Aside(float left) const;

  const Clock& _clock;
  Navigation& _navigation;
  NavigationAgentSettings _settings;
  AreaMask _areas = Navigation::Everywhere;
  std::optional<Vector3> _destination;
  Vector3 _velocity;
  Subscription _joined;
};

}  // namespace engine::navigation
