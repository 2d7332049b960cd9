#pragma once

#include <optional>
#include <vector>

#include "engine/base/Clock.h"
#include "engine/base/Vector.h"
#include "engine/navigation/AreaNames.h"
#include "engine/navigation/Roll.h"

namespace engine::navigation {

class NavigationAgent;
class NavigationObstacle;
class NavigationSurface;

// Corners, both ends included.
using Path = std::vector<Vector3>;

// Answers where one can walk, on all surfaces of the areas that are asked for.
class Navigation {
 public:
  static constexpr AreaMask Everywhere = ~AreaMask{0};

  explicit Navigation(const Clock& clock, AreaNames areas = AreaNames())
      : _clock(clock), _areas(std::move(areas)) {}

  const AreaNames& Areas() const { return _areas; }

  // The nearest place to walk on, at most so far away.
  std::optional<Vector3> Nearest(Vector3 point, float within, AreaMask areas = Everywhere) const;
  // How far the edge of the nearest surface is, from either side of it.
  std::optional<float> DistanceToEdge(Vector3 point, AreaMask areas = Everywhere) const;
  // Also true up to a metre beside the edge, from where an agent can walk back.
  bool IsOnSurface(Vector3 point, AreaMask areas = Everywhere) const;
  // Ends as near as one can get when no way leads there. No way leads from one surface to another. From off
  // the surfaces it only leads back to them, and is empty where none is near.
  Path FindPath(Vector3 from, Vector3 to, AreaMask areas = Everywhere) const;
  // A short step, which ends at the edge or goes on along it. Off the surfaces nothing stops it.
  Vector3 Walk(Vector3 from, Vector3 to, AreaMask areas = Everywhere) const;

  // Scripts join while they are switched on.
  Roll<NavigationSurface> Surfaces;
  Roll<NavigationObstacle> Obstacles;
  Roll<NavigationAgent> Agents;

  // True for one surface in each frame, which may then build: gathering takes a while.
  bool TakeTurnToBuild();

 private:
  struct Spot;

  Path WayBack(Vector3 from, AreaMask areas) const;
  std::optional<Spot> Find(Vector3 point, float within, AreaMask areas) const;

  const Clock& _clock;
  AreaNames _areas;
  double _lastTurn = -1;
};

}  // namespace engine::navigation
