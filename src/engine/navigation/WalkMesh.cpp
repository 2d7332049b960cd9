/*
 * Answers questions about a baked mesh through Detour's query object. Each question first turns
 * its starting point into a Spot, the nearest polygon with the point on it, and has a plain answer
 * ready when none is near enough. Detour writes its results into arrays of fixed size, which
 * limits how long a path can get.
 */
#include "engine/navigation/WalkMesh.h"

#include <DetourNavMesh.h>
#include <DetourNavMeshQuery.h>

#include <algorithm>
#include <array>

namespace engine::navigation {
namespace {

constexpr float OnIt = 0.5f;  // how far a place "on it" may be off
constexpr float Anywhere = 1000;

const dtQueryFilter All;

Vector3 PointOf(const float* at) {
  return {at[0], at[1], at[2]};
}

}  // namespace

// A place as Detour wants it: a polygon and a point in or near it.
struct WalkMesh::Spot {
  // 0 is Detour's null reference and means that no place was found.
  dtPolyRef Polygon = 0;
  std::array<float, 3> At{};
};

WalkMesh::~WalkMesh() = default;

// Detour allocates these with its own functions, so delete must not be used on them.
void WalkMesh::Free::operator()(dtNavMesh* mesh) const {
  dtFreeNavMesh(mesh);
}

void WalkMesh::Free::operator()(dtNavMeshQuery* query) const {
  dtFreeNavMeshQuery(query);
}

WalkMesh::Spot WalkMesh::Find(Vector3 point, float within) const {
  const float center[] = {point.X, point.Y, point.Z};
  const float reach[] = {within, within, within};
  Spot spot;
  _query->findNearestPoly(center, reach, &All, &spot.Polygon, spot.At.data());
  // Detour also offers polygons that only have a corner of their bounds within reach.
  if (Distance(point, PointOf(spot.At.data())) > within) spot.Polygon = 0;
  return spot;
}

std::optional<Vector3> WalkMesh::Nearest(Vector3 point, float within) const {
  const Spot spot = Find(point, within);
  return spot.Polygon ? std::optional(PointOf(spot.At.data())) : std::nullopt;
}

// 0 for a place on the edge, but also for one that is more than OnIt off the mesh.
float WalkMesh::DistanceToEdge(Vector3 place) const {
  const Spot spot = Find(place, OnIt);
  float distance = 0, edge[3], normal[3];
  if (spot.Polygon)
    _query->findDistanceToWall(spot.Polygon, spot.At.data(), Anywhere, &All, &distance, edge, normal);
  return distance;
}

std::vector<Vector3> WalkMesh::FindPath(Vector3 from, Vector3 to) const {
  const Spot start = Find(from, OnIt);
  Spot end = Find(to, OnIt);
  if (!end.Polygon) end = Find(to, Anywhere);
  if (!start.Polygon || !end.Polygon) return {};
  // A way over more than 256 polygons is cut there. Its last polygon is then not the end's, so the
  // path stops at the point of it that is nearest to the target.
  std::array<dtPolyRef, 256> polygons;
  int count = 0;
  _query->findPath(start.Polygon, end.Polygon, start.At.data(), end.At.data(), &All, polygons.data(), &count,
                   polygons.size());
  if (count == 0) return {};
  if (polygons[count - 1] != end.Polygon)  // no way leads there: as near as one gets
    _query->closestPointOnPoly(polygons[count - 1], end.At.data(), end.At.data(), nullptr);
  std::array<float, 64 * 3> corners;
  int turns = 0;
  _query->findStraightPath(start.At.data(), end.At.data(), polygons.data(), count, corners.data(), nullptr,
                           nullptr, &turns, corners.size() / 3);
  std::vector<Vector3> path;
  for (int i = 0; i < turns; ++i) path.push_back(PointOf(&corners[i * 3]));
  return path;
}

Vector3 WalkMesh::Walk(Vector3 from, Vector3 to) const {
  const Spot start = Find(from, OnIt);
  if (!start.Polygon) return from;
  const float end[] = {to.X, to.Y, to.Z};
  std::array<dtPolyRef, 16> crossed;
  std::array<float, 3> at;
  int count = 0;
  _query->moveAlongSurface(start.Polygon, start.At.data(), end, &All, at.data(), crossed.data(), &count,
                           crossed.size());
  // moveAlongSurface doesn't fit the height to the ground, so it is taken from the last polygon
  // entered.
  if (count > 0) _query->getPolyHeight(crossed[count - 1], at.data(), &at[1]);
  return PointOf(at.data());
}

}  // namespace engine::navigation
