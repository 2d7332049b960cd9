/*
 * Turns loose triangles into an indexed mesh that stores few corners. For each triangle, Add picks
 * one corner to carry its colour and direction and puts that one last in the indices; the other
 * two may be any corner at the right place, whatever it carries. Finish then works out heights,
 * centre and radius, and moves the indices out, so it comes once, after the last Add.
 */
#include "engine/render/MeshMaker.h"

#include <algorithm>
#include <cstring>
#include <limits>

#include "engine/base/Errors.h"
#include "engine/base/Maths.h"

namespace engine::render {
namespace {

bool LooksAlike(const Vertex& a, const Vertex& b) {
  return std::memcmp(a.Normal, b.Normal, 3) == 0 && std::memcmp(a.Rgb, b.Rgb, 3) == 0 && a.Glow == b.Glow;
}

}  // namespace

void MeshMaker::Add(const Triangle& triangle) {
  const auto& at = triangle.Corners;
  const Vector3 normal = Cross(at[1] - at[0], at[2] - at[0]).Normalized();
  // Corners on one line have no direction to give, so the triangle is dropped.
  if (normal == Vector3{}) return;
  Vertex looks;
  looks.Normal[0] = static_cast<std::int8_t>(RoundToInt(normal.X * 127));
  looks.Normal[1] = static_cast<std::int8_t>(RoundToInt(normal.Y * 127));
  looks.Normal[2] = static_cast<std::int8_t>(RoundToInt(normal.Z * 127));
  std::copy_n(triangle.Rgb, 3, looks.Rgb);
  looks.Glow = triangle.Glow;

  const auto place = [&](int i) { return Place{at[i].X, at[i].Y, at[i].Z}; };
  const auto add = [&](int i) {
    // An index has 16 bits: 65535 is the last that fits, and the corner after it throws.
    if (_corners.size() > std::numeric_limits<std::uint16_t>::max())
      throw ArgumentError("The model is too large");
    const auto index = static_cast<std::uint16_t>(_corners.size());
    _corners.push_back({{.Position = at[i]}, false, triangle.Heights[i]});
    _byPlace.emplace(place(i), index);
    return index;
  };
  // Prefers a corner that already has this colour and direction to one that has none.
  int last = 0;
  int carrier = -1;
  for (const bool taken : {true, false})
    for (int i = 0; i < 3 && carrier < 0; ++i)
      for (auto [one, end] = _byPlace.equal_range(place(i)); one != end && carrier < 0; ++one)
        if (const Corner& corner = _corners[one->second];
            corner.IsTaken == taken && (!taken || LooksAlike(corner.Looks, looks))) {
          carrier = one->second;
          last = i;
        }
  if (carrier < 0) carrier = add(last);
  // Filled in before the loop below, because add may move the corners in memory and end this
  // reference.
  Corner& chosen = _corners[carrier];
  looks.Position = at[last];
  chosen.Looks = looks;
  chosen.IsTaken = true;
  // Going round in a circle keeps the winding: with last = 1 the order is 2, 0, 1.
  for (const int i : {(last + 1) % 3, (last + 2) % 3}) {
    const auto found = _byPlace.find(place(i));
    _indices.push_back(found == _byPlace.end() ? add(i) : found->second);
  }
  _indices.push_back(static_cast<std::uint16_t>(carrier));
}

Mesh MeshMaker::Finish(float foot, float height) && {
  constexpr float Rubbed = 0.1f;
  Mesh mesh;
  mesh.Indices = std::move(_indices);
  Vector3 least = _corners.front().Looks.Position, most = least;
  for (Corner& corner : _corners) {
    // The foot gives -14, a tenth of the height gives 0 and the top gives 127. With a height of 0,
    // all corners keep 127 and none is rubbed.
    if (height > 0) {
      const float share = (corner.Height - foot) / height;
      corner.Looks.Height = static_cast<std::int8_t>(RoundToInt((share - Rubbed) / (1 - Rubbed) * 127));
    }
    const Vector3 at = corner.Looks.Position;
    least = {std::min(least.X, at.X), std::min(least.Y, at.Y), std::min(least.Z, at.Z)};
    most = {std::max(most.X, at.X), std::max(most.Y, at.Y), std::max(most.Z, at.Z)};
    mesh.Vertices.push_back(corner.Looks);
  }
  mesh.Center = (least + most) / 2;
  for (const Vertex& vertex : mesh.Vertices)
    mesh.Radius = std::max(mesh.Radius, Distance(vertex.Position, mesh.Center));
  return mesh;
}

}  // namespace engine::render
