#pragma once

#include <memory>
#include <optional>
#include <vector>

#include "engine/base/Vector.h"
#include "engine/describe/Describe.h"

class dtNavMesh;
class dtNavMeshQuery;

namespace engine::navigation {

// The measures of those who walk on the ground, and how exactly it is baked.
struct Walker {
  float Radius = 0.6f;
  float Height = 1;
  float StepHeight = 0.4f;
  float SlopeLimit = 45;
  float CellSize = 0.2f;
};
MARKS(Walker, {.MayMiss = true})
DESCRIBE(Walker, Radius, Height, StepHeight, SlopeLimit, CellSize)

// What is there, relative to the middle of the piece.
struct Ground {
  Vector3 Size;
  std::vector<Vector3> Points;
  std::vector<int> Triangles;                // clockwise when seen from above
  std::vector<std::vector<Vector3>> Blocks;  // points around which one has to walk
};

// Where one can walk on a piece of ground. It knows nothing of the world around: all places are relative to
// its middle, so that it may travel.
class WalkMesh {
 public:
  // Null when there is nothing to walk on.
  static std::unique_ptr<WalkMesh> Bake(const Ground& ground, const Walker& walker);
  ~WalkMesh();

  // The nearest place on it, at most so far away.
  std::optional<Vector3> Nearest(Vector3 point, float within) const;
  // The distance from a place on the mesh to its nearest edge.
  float DistanceToEdge(Vector3 place) const;
  // The corners on the way from a place on it to any other, both included. Where none leads there, the way
  // ends as near as one can get.
  std::vector<Vector3> FindPath(Vector3 from, Vector3 to) const;
  // A short step straight on, and along the edge where it ends.
  Vector3 Walk(Vector3 from, Vector3 to) const;

 private:
  struct Free {
    void operator()(dtNavMesh* mesh) const;
    void operator()(dtNavMeshQuery* query) const;
  };

  struct Spot;

  WalkMesh() = default;
  Spot Find(Vector3 point, float within) const;

  std::unique_ptr<dtNavMesh, Free> _mesh;
  std::unique_ptr<dtNavMeshQuery, Free> _query;
};

}  // namespace engine::navigation
