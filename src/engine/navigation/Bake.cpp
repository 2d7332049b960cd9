/*
 * Turns ground triangles into a surface that Detour can search. Fill makes a grid of open cells
 * from them, LeaveOut bars the cells under each block, and Bake shrinks the rest by the walker's
 * radius, groups it into regions and traces these into polygons. Each step works on the result of
 * the one before, so their order is fixed. Ground without triangles or without a walkable polygon
 * gives null, while a step that fails throws.
 */
#include <DetourNavMesh.h>
#include <DetourNavMeshBuilder.h>
#include <DetourNavMeshQuery.h>
#include <Recast.h>

#include <algorithm>
#include <cmath>

#include "engine/base/Errors.h"
#include "engine/navigation/WalkMesh.h"

namespace engine::navigation {
namespace {

constexpr float CellHeight = 0.05f;
constexpr float SmallestIsland = 4;  // square metres; leaves out the tops of stones

// Makes a library's release function part of the pointer's type, so that Recast's objects are also
// freed when Require throws.
template <class T, void (*Release)(T*)>
struct Releaser {
  void operator()(T* thing) const { Release(thing); }
};
template <class T, void (*Release)(T*)>
using Owned = std::unique_ptr<T, Releaser<T, Release>>;

void Require(bool done) {
  if (!done) throw Error("The ground is too much for a navigation surface");
}

// Rounds up, but forgives a thousandth of a cell, so that float error doesn't add one: a quotient
// of 36.0005 gives 36, and 36.01 gives 37.
int Cells(float length, float cell) {
  return static_cast<int>(std::ceil(length / cell - 0.001f));
}

// Recast wants plain rows of x, y, z, which works only while Vector3 has no padding. The list must
// not be empty.
const float* Floats(const std::vector<Vector3>& points) {
  static_assert(sizeof(Vector3) == 3 * sizeof(float));
  return &points.front().X;
}

// What points enclose when seen from above, counter-clockwise.
std::vector<Vector3> OutlineOf(std::vector<Vector3> points) {
  // Sorted by X, then Z, the points are walked once forwards and once backwards, and each pass
  // yields one side of the outline.
  std::sort(points.begin(), points.end(),
            [](Vector3 a, Vector3 b) { return a.X != b.X ? a.X < b.X : a.Z < b.Z; });
  std::vector<Vector3> outline;
  for (int side = 0; side < 2; ++side) {
    const std::size_t first = outline.size();
    for (const Vector3 point : points) {
      // Drops the last corner while it doesn't turn outwards. Zero counts too, so doubled points
      // and those in the middle of a straight edge go.
      while (outline.size() >= first + 2 &&
             Cross(outline.back() - outline[outline.size() - 2], point - outline.back()).Y >= 0)
        outline.pop_back();
      outline.push_back(point);
    }
    // The last point of a pass is the first of the next one, so it would stand there twice.
    outline.pop_back();
    std::reverse(points.begin(), points.end());
  }
  return outline;
}

// Heights are rounded up to whole cells. So flat ground in the middle just reaches the next one.
Vector3 LowestCorner(const Ground& ground) {
  return ground.Size / -2 + Vector3{0, CellHeight / 10, 0};
}

Owned<rcCompactHeightfield, rcFreeCompactHeightfield> Fill(rcContext& context, const Ground& ground,
                                                           const Walker& walker) {
  const Vector3 low = LowestCorner(ground), high = ground.Size / 2;
  const int height = Cells(walker.Height, CellHeight), step = Cells(walker.StepHeight, CellHeight);
  const int points = static_cast<int>(ground.Points.size());
  const int triangles = static_cast<int>(ground.Triangles.size() / 3);

  const Owned<rcHeightfield, rcFreeHeightField> solid(rcAllocHeightfield());
  Require(rcCreateHeightfield(&context, *solid, Cells(ground.Size.X, walker.CellSize),
                              Cells(ground.Size.Z, walker.CellSize), &low.X, &high.X, walker.CellSize,
                              CellHeight));
  // Only triangles within the slope limit get marked afterwards. Steeper ones keep this value:
  // they are solid, but not to be walked on.
  std::vector<unsigned char> kinds(triangles, RC_NULL_AREA);
  rcMarkWalkableTriangles(&context, walker.SlopeLimit, Floats(ground.Points), points, ground.Triangles.data(),
                          triangles, kinds.data());
  Require(rcRasterizeTriangles(&context, Floats(ground.Points), points, ground.Triangles.data(), kinds.data(),
                               triangles, *solid, step));
  // This filter can make spans walkable again, such as a kerb no higher than a step. The next two
  // only take away, so they must come later or it would undo part of their work.
  rcFilterLowHangingWalkableObstacles(&context, step, *solid);
  rcFilterLedgeSpans(&context, height, step, *solid);
  rcFilterWalkableLowHeightSpans(&context, height, *solid);

  Owned<rcCompactHeightfield, rcFreeCompactHeightfield> open(rcAllocCompactHeightfield());
  Require(rcBuildCompactHeightfield(&context, height, step, *solid, *open));
  return open;
}

// Cells count by their middle: without half a cell more, thin walls would slip through.
void LeaveOut(rcContext& context, const std::vector<Vector3>& block, const Walker& walker,
              rcCompactHeightfield& open) {
  const std::vector<Vector3> outline = OutlineOf(block);
  // Points in one line enclose nothing, and there is no polygon to mark.
  if (outline.size() < 3) return;
  // A sharp corner may be cut into two when the outline is widened, hence twice the room.
  std::vector<Vector3> wider(outline.size() * 2 + 2);
  const int corners = rcOffsetPoly(Floats(outline), static_cast<int>(outline.size()), walker.CellSize * 0.7f,
                                   &wider.front().X, static_cast<int>(wider.size()));
  const auto [lowest, highest] =
      std::minmax_element(block.begin(), block.end(), [](Vector3 a, Vector3 b) { return a.Y < b.Y; });
  // Reaches down by the walker's height, to bar ground on which he would hit his head. With a
  // height of 1.8, a beam whose underside is at 1.5 bars from -0.3 up, and so the floor at 0; one
  // at 2 leaves that floor open.
  rcMarkConvexPolyArea(&context, Floats(wider), corners, lowest->Y - walker.Height, highest->Y, RC_NULL_AREA,
                       open);
}

}  // namespace

std::unique_ptr<WalkMesh> WalkMesh::Bake(const Ground& ground, const Walker& walker) {
  if (ground.Triangles.empty()) return nullptr;
  rcContext context(false);
  const auto open = Fill(context, ground, walker);
  // Before the erosion, so that the walker's radius is kept from blocks as well as from the
  // ground's edge.
  for (const auto& block : ground.Blocks) LeaveOut(context, block, walker, *open);
  const float cell = walker.CellSize;
  // An area in cells: with cells of 0.2 metres, 4 square metres are 100 of them. Regions below 400
  // are merged into neighbours where possible.
  const int island = Cells(SmallestIsland, cell * cell);
  Require(rcErodeWalkableArea(&context, Cells(walker.Radius, cell), *open) &&
          rcBuildDistanceField(&context, *open) && rcBuildRegions(&context, *open, 0, island, island * 4));

  const Owned<rcContourSet, rcFreeContourSet> contours(rcAllocContourSet());
  const Owned<rcPolyMesh, rcFreePolyMesh> polygons(rcAllocPolyMesh());
  const Owned<rcPolyMeshDetail, rcFreePolyMeshDetail> heights(rcAllocPolyMeshDetail());
  // The longest border edge is given in cells, 60 for 12 metres at a cell size of 0.2.
  Require(rcBuildContours(&context, *open, 1.3f, Cells(12, cell), *contours) &&
          rcBuildPolyMesh(&context, *contours, DT_VERTS_PER_POLYGON, *polygons) &&
          rcBuildPolyMeshDetail(&context, *polygons, *open, cell * 6, CellHeight, *heights));
  if (polygons->npolys == 0) return nullptr;
  std::fill_n(polygons->flags, polygons->npolys, 1);  // without a flag no query finds them

  // Only points into polygons and heights, which must live until dtCreateNavMeshData has copied
  // them.
  dtNavMeshCreateParams parts{};
  parts.verts = polygons->verts;
  parts.vertCount = polygons->nverts;
  parts.polys = polygons->polys;
  parts.polyAreas = polygons->areas;
  parts.polyFlags = polygons->flags;
  parts.polyCount = polygons->npolys;
  parts.nvp = polygons->nvp;
  parts.detailMeshes = heights->meshes;
  parts.detailVerts = heights->verts;
  parts.detailVertsCount = heights->nverts;
  parts.detailTris = heights->tris;
  parts.detailTriCount = heights->ntris;
  parts.walkableHeight = walker.Height;
  parts.walkableRadius = walker.Radius;
  parts.walkableClimb = walker.StepHeight;
  // The polygons' corners are still counted in cells from bmin. Detour needs the same cell sizes
  // as Fill used to turn them back into metres.
  parts.cs = cell;
  parts.ch = CellHeight;
  parts.buildBvTree = true;
  rcVcopy(parts.bmin, polygons->bmin);
  rcVcopy(parts.bmax, polygons->bmax);
  unsigned char* data = nullptr;
  int size = 0;
  Require(dtCreateNavMeshData(&parts, &data, &size));

  std::unique_ptr<WalkMesh> made(new WalkMesh);
  made->_mesh.reset(dtAllocNavMesh());
  made->_query.reset(dtAllocNavMeshQuery());
  // With DT_TILE_FREE_DATA the mesh frees the data itself. The query keeps a pointer to the mesh,
  // so one WalkMesh holds both. A search has at most 2048 nodes.
  Require(dtStatusSucceed(made->_mesh->init(data, size, DT_TILE_FREE_DATA)) &&
          dtStatusSucceed(made->_query->init(made->_mesh.get(), 2048)));
  return made;
}

}  // namespace engine::navigation
