/*
 * Builds the flat faces of a part in steps: first the primitive, then the loss of its ends if it
 * is hollow, then taper, bend and cuts, and last the inner walls. Most primitives are a profile
 * turned round the upright axis, and boxes and tubes are such solids with their corners moved. The
 * side numbers given to faces at the start stay with them, and End is what marks the faces that a
 * hollow part drops.
 */
#include "engine/render/Solid.h"

#include <algorithm>
#include <array>
#include <cmath>

#include "engine/base/Errors.h"
#include "engine/base/Maths.h"
#include "engine/render/Chisel.h"

namespace engine::render {
namespace {

// Turns a profile round the upright axis. Flat ends close the solid, unless the profile ends where it began.
Solid Revolve(const std::vector<Vector2>& profile, int sides) {
  // Corners lie half a step off, so that the middle of side 0 faces straight along z. The
  // remainder gives the first and last side the very same corners, and lets `i` be -1.
  const auto corner = [&](Vector2 point, int i) {
    const float angle = 2 * Pi * ((i + sides) % sides + 0.5f) / sides;
    return Vector3{point.X * std::sin(angle), point.Y, point.X * std::cos(angle)};
  };
  Solid solid;
  for (std::size_t k = 0; k + 1 < profile.size(); ++k) {
    const Vector2 low = profile[k], high = profile[k + 1];
    for (int i = 0; i < sides; ++i) {
      Face face{{corner(low, i - 1), corner(low, i), corner(high, i), corner(high, i - 1)}, i};
      // On the axis two corners fall together, so one is dropped and the face becomes a triangle.
      // An edge that runs along the axis keeps only two corners and makes no face.
      if (high.X == 0) face.Corners.pop_back();
      if (low.X == 0) face.Corners.erase(face.Corners.begin());
      if (face.Corners.size() > 2) solid.push_back(std::move(face));
    }
  }
  // The size is checked because a single point, as for a disc, also ends where it began, but still
  // needs its top.
  if (profile.front() == profile.back() && profile.size() > 1) return solid;
  Face bottom{{}, Face::End}, top{{}, Face::End};
  for (int i = 0; i < sides; ++i) {
    // Runs the other way round than the top, so that it is clockwise when seen from below.
    bottom.Corners.push_back(corner(profile.front(), sides - i));
    top.Corners.push_back(corner(profile.back(), i));
  }
  // A single point gets no bottom, and an end that lies on the axis has no area to close.
  if (profile.front().X > 0 && profile.size() > 1) solid.push_back(std::move(bottom));
  if (profile.back().X > 0) solid.push_back(std::move(top));
  return solid;
}

Solid Box(float width, float height, float depth) {
  // With four sides the corners lie on the diagonals, so only their signs matter: a width of 2 and
  // a depth of 6 put them at 1 and 3 to either side.
  Solid solid = Revolve({{1, 0}, {1, height}}, 4);
  for (Face& face : solid)
    for (Vector3& corner : face.Corners)
      corner = {std::copysign(width / 2, corner.X), corner.Y, std::copysign(depth / 2, corner.Z)};
  return solid;
}

// The corners of the regular solid with 20 faces, or with 8. Both lie on an edge, not on a tip.
std::vector<Vector3> CornersOfBall(bool isSmall) {
  std::vector<Vector3> corners;
  if (isSmall) {
    for (const float a : {-1.0f, 1.0f})
      for (const Vector3 corner : {Vector3{a, 0, 0}, {0, a, a}, {0, a, -a}})
        corners.push_back(corner.Normalized());
    return corners;
  }
  const float golden = (1 + std::sqrt(5.0f)) / 2;
  for (const float a : {-1.0f, 1.0f})
    for (const float b : {-golden, golden})
      for (const Vector3 corner : {Vector3{a, b, 0}, {0, a, b}, {b, 0, a}})
        corners.push_back(corner.Normalized());
  return corners;
}

Solid Ball(float radius, bool isSmall, Random& random) {
  constexpr float Off = 0.06f;  // corners are moved by up to this share of the radius
  std::vector<Vector3> corners = CornersOfBall(isSmall);
  // On a ball of radius 1, neighbours are 1.41 apart with 8 faces and 1.05 with 20; the next
  // corners are 2 and 1.70 away. This reads the corners in place, so the faces must be found
  // before the corners are moved.
  const auto touch = [&, edge = isSmall ? 1.5f : 1.1f](int i, int j) {
    return Distance(corners[i], corners[j]) < edge;
  };
  std::vector<std::array<int, 3>> faces;
  const int count = static_cast<int>(corners.size());
  for (int i = 0; i < count; ++i)
    for (int j = i + 1; j < count; ++j)
      for (int k = j + 1; k < count; ++k) {
        if (!touch(i, j) || !touch(j, k) || !touch(i, k)) continue;
        const Vector3 normal = Cross(corners[j] - corners[i], corners[k] - corners[i]);
        // The ball is centred on the origin here, so a corner points outwards and tells whether
        // the order has to be turned round.
        faces.push_back(Dot(normal, corners[i]) > 0 ? std::array{i, j, k} : std::array{i, k, j});
      }
  // Each ball takes one number from the model's chance, however many corners it has. So the rest of the model
  // doesn't depend on them.
  Random own(static_cast<std::uint64_t>(random.Range(0, 1 << 30)));
  // Measured before the corners move, so the ball's height doesn't hang on chance. A moved corner
  // may end up to 0.06 of the radius above or below the ground.
  float lowest = 0;
  for (const Vector3 corner : corners) lowest = std::min(lowest, corner.Y);
  for (Vector3& corner : corners) {
    // The braces fix the order of the three draws, so the same seed gives the same ball.
    const Vector3 off = {own.Range(-1.0f, 1.0f), own.Range(-1.0f, 1.0f), own.Range(-1.0f, 1.0f)};
    corner = (corner + off.Normalized() * own.Range(0.0f, Off)) * radius;
    corner.Y -= lowest * radius;
  }
  Solid solid;
  for (const auto& [a, b, c] : faces)
    solid.push_back({{corners[a], corners[b], corners[c]}, static_cast<int>(solid.size())});
  return solid;
}

// A cylinder that lies on one of its sides, from back to front.
Solid Tube(float radius, float length, int sides) {
  Solid solid = Revolve({{radius, 0}, {radius, length}}, sides);
  // The distance from the axis to the middle of a side, not to a corner. Side 0 thereby lands at a
  // height of 0: with four sides and a radius of 1, its corners have a Z of 0.71, and so has
  // `middle`.
  const float middle = radius * std::cos(Pi / sides);
  for (Face& face : solid)
    for (Vector3& corner : face.Corners) corner = {corner.X, middle - corner.Z, corner.Y - length / 2};
  return solid;
}

// Two slopes along a way on the ground, without an underside.
Solid Ridge(const std::vector<Vector2>& way, float width, float height) {
  // At either end the point stands in for its missing neighbour, which makes that difference zero.
  const auto aside = [&](std::size_t i) {  // so that neighbours meet where the way turns
    const Vector2 before = (way[i] - way[i == 0 ? 0 : i - 1]).Normalized();
    const Vector2 after = (way[i + 1 == way.size() ? i : i + 1] - way[i]).Normalized();
    const Vector2 along = (before + after).Normalized();
    return Vector2{along.Y, -along.X} * (width / 2);
  };
  Solid solid;
  for (std::size_t i = 0; i + 1 < way.size(); ++i) {
    const Vector2 here = way[i], there = way[i + 1], hereAside = aside(i), thereAside = aside(i + 1);
    const Vector3 top{here.X, height, here.Y}, nextTop{there.X, height, there.Y};
    const auto foot = [](Vector2 at) { return Vector3{at.X, 0, at.Y}; };
    solid.push_back({{nextTop, foot(there + thereAside), foot(here + hereAside), top}, 0});
    solid.push_back({{top, foot(here - hereAside), foot(there - thereAside), nextTop}, 1});
  }
  return solid;
}

Solid MakeShape(const Part& part, int sides, Random& random) {
  std::vector<float> size = part.Size;
  if (part.To) {  // tells the height
    if (part.Shape != Shape::Box && part.Shape != Shape::Cyl && part.Shape != Shape::Cone)
      throw ArgumentError("To is for Box, Cyl and Cone");
    // The height goes second, where Box, Cyl and Cone expect it: a box of {2, 3} with its ends 5
    // apart becomes {2, 5, 3}. An empty Size gets the height alone, and then fails the count in
    // `need`.
    size.insert(size.begin() + (size.empty() ? 0 : 1), Distance(part.At, *part.To));
  }
  // Written as "not above 0" so that NaN is refused too. The message leaves out a height that came
  // from To, as the part didn't give it.
  const auto need = [&](std::size_t count) {
    if (size.size() != count || std::any_of(size.begin(), size.end(), [](float s) { return !(s > 0); }))
      throw ArgumentError(std::string(NameOf(part.Shape)) + " needs a Size of " +
                          std::to_string(count - (part.To ? 1 : 0)) + (count == 1 ? " number" : " numbers") +
                          " above 0" + (part.To ? ", the height left out" : ""));
  };
  switch (part.Shape) {
    case Shape::Group:
      return {};
    case Shape::Box:
      need(3);
      return Box(size[0], size[1], size[2]);
    case Shape::Plate:
      need(2);
      return Box(size[0], 0.04f, size[1]);
    case Shape::Cyl:
      need(2);
      return Revolve({{size[0], 0}, {size[0], size[1]}}, sides);
    case Shape::Cone:
      need(2);
      return Revolve({{size[0], 0}, {0, size[1]}}, sides);
    case Shape::Tube:
      need(2);
      return Tube(size[0], size[1], sides);
    case Shape::Disc:
      need(1);
      return Revolve({{size[0], 0}}, sides);
    case Shape::Ring: {
      need(2);
      // The first number is the radius to the middle of the band, the second its thickness and
      // height: 1 and 0.2 reach from 0.9 to 1.1. The profile returns to its first point, so
      // Revolve adds no ends.
      const float inner = size[0] - size[1] / 2, outer = size[0] + size[1] / 2, height = size[1];
      return Revolve({{inner, 0}, {outer, 0}, {outer, height}, {inner, height}, {inner, 0}}, sides);
    }
    case Shape::Ball:
      need(1);
      return Ball(size[0], sides <= 4, random);
    case Shape::Lathe:
      if (part.Profile.size() < 2) throw ArgumentError("Lathe needs a Profile of two points or more");
      return Revolve(part.Profile, sides);
    case Shape::Ridge:
      need(2);
      if (part.Profile.size() < 2) throw ArgumentError("Ridge needs a Profile of two points or more");
      return Ridge(part.Profile, size[0], size[1]);
  }
  throw ArgumentError("Shape " + std::to_string(static_cast<int>(part.Shape)) + " is unknown");
}

}  // namespace

Solid MakeSolid(const Part& part, int sides, Random& random) {
  if (part.Sides < 3 || part.Sides > 64) throw ArgumentError("Sides must be from 3 to 64");
  Solid solid = MakeShape(part, sides, random);
  if (part.Hollow) std::erase_if(solid, [](const Face& face) { return face.Side == Face::End; });
  if (part.Taper != Vector2{1, 1}) Taper(solid, part.Taper);
  if (part.Bend.X != 0) Bend(solid, part.Bend.X, part.Bend.Y);
  // Counts down, so that each cut can be told apart: three cuts get -2, -3 and -4.
  int side = Face::FirstCut;
  for (const Cut& cut : part.Cuts) CutOff(solid, cut, side--, part.Hollow);
  if (!part.Cuts.empty()) SetDown(solid);
  // Comes last, so that the steps above handle only one layer. The loop runs over a copy, because
  // adding to the solid would upset a loop over itself. Reversed corners make the same face
  // visible from inside.
  if (part.Hollow)
    for (const Face& outer : Solid(solid))
      solid.push_back({{outer.Corners.rbegin(), outer.Corners.rend()}, outer.Side});
  return solid;
}

}  // namespace engine::render
