/*
 * Answers questions about places in the world by asking the walk meshes of separate surfaces. Find
 * picks the surface nearest to a point, and the others build on it: they convert into that
 * surface's own space, ask its mesh and convert the answer back. A path or a walk therefore stays
 * on the surface where it starts.
 */
#include "engine/navigation/Navigation.h"

#include <cmath>
#include <utility>

#include "engine/navigation/NavigationObstacle.h"
#include "engine/navigation/NavigationSurface.h"

namespace engine::navigation {
namespace {

constexpr float StepOff = 1;  // metres beside the edge that still count as on the surface
constexpr float FarOff = 20;  // metres from which an agent still finds back to a surface
constexpr float AnyDistance = 1000;

}  // namespace

// One place on a surface, both in the surface's own space and in the world.
struct Navigation::Spot {
  const NavigationSurface* Surface = nullptr;
  Vector3 Local;
  Vector3 Point;
};

std::optional<Navigation::Spot> Navigation::Find(Vector3 point, float within, AreaMask areas) const {
  std::optional<Spot> best;
  for (const NavigationSurface* surface : Surfaces) {
    // A surface may have no mesh, as when nothing on it can be walked on.
    if (!surface->Mesh() || !(areas & MaskOf(surface->Area()))) continue;
    const auto local = surface->Mesh()->Nearest(surface->ToLocal(point), within);
    if (!local) continue;
    const Spot spot = {surface, *local, surface->ToWorld(*local)};
    // Compared in the world, where distances from different surfaces have one scale. Of two
    // equally near, the first stays.
    if (!best || Distance(point, spot.Point) < Distance(point, best->Point)) best = spot;
  }
  return best;
}

std::optional<Vector3> Navigation::Nearest(Vector3 point, float within, AreaMask areas) const {
  const auto spot = Find(point, within, areas);
  if (!spot) return {};
  return spot->Point;
}

std::optional<float> Navigation::DistanceToEdge(Vector3 point, AreaMask areas) const {
  const auto spot = Find(point, AnyDistance, areas);
  if (!spot) return {};
  const float outside = (point - spot->Point).Flat().Length();
  // More than a millimetre beside the surface, seen from above, it is the way back to it;
  // otherwise the mesh measures from within. No sign tells the two apart: 2 metres outside gives
  // 2.
  return outside > 0.001f ? outside : spot->Surface->Mesh()->DistanceToEdge(spot->Local);
}

bool Navigation::IsOnSurface(Vector3 point, AreaMask areas) const {
  return Find(point, StepOff, areas).has_value();
}

Path Navigation::FindPath(Vector3 from, Vector3 to, AreaMask areas) const {
  const auto start = Find(from, StepOff, areas);
  if (!start) return WayBack(from, areas);
  Path path = start->Surface->Mesh()->FindPath(start->Local, start->Surface->ToLocal(to));
  for (Vector3& corner : path) corner = start->Surface->ToWorld(corner);
  return path;
}

// Straight to the nearest surface. In a wide obstacle none may be near: then out of it at one side.
Path Navigation::WayBack(Vector3 from, AreaMask areas) const {
  if (const auto surface = Nearest(from, FarOff, areas)) return {from, *surface};
  for (const NavigationObstacle* one : Obstacles)
    if (const Vector3 in = one->Owner().ToLocal(from); one->Box().Contains(in))
      return {from, from + Vector3::Right() * std::copysign(one->Box().Size.X, in.X)};
  return {};
}

Vector3 Navigation::Walk(Vector3 from, Vector3 to, AreaMask areas) const {
  const auto start = Find(from, StepOff, areas);
  // Away from permitted surfaces nothing holds the step back.
  if (!start) return to;
  return start->Surface->ToWorld(start->Surface->Mesh()->Walk(start->Local, start->Surface->ToLocal(to)));
}

bool Navigation::TakeTurnToBuild() {
  // True for the first to ask at a given clock reading. If three ask at 5.0, one gets its turn and
  // the others must ask again once the clock has moved on.
  return std::exchange(_lastTurn, _clock.RealTime()) != _clock.RealTime();
}

}  // namespace engine::navigation
