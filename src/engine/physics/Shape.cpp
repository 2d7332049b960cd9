/*
 * Scales shapes and turns them into triangles. Both public functions let std::visit choose the
 * overload for the form at hand, so a new form in Shape won't compile until Resize and Faces can
 * take it. Boxes and capsules share Column, while balls are built from rings.
 */
#include "engine/physics/Shape.h"

#include <algorithm>
#include <cmath>

#include "engine/base/Maths.h"

namespace engine::physics {
namespace {

// Half the size of a plane: beyond all that queries look at, and small enough for exact floats.
constexpr float EndOfPlane = 500;

struct Resize {
  Vector3 By;
  Shape operator()(const Box& box) const { return Box{Scaled(box.Size, By)}; }
  // The largest factor wins: a radius of 0.5 scaled by (1, 2, 3) becomes 1.5.
  Shape operator()(const Sphere& sphere) const {
    return Sphere{sphere.Radius * std::max({By.X, By.Y, By.Z})};
  }
  Shape operator()(const Capsule& capsule) const {
    return Capsule{capsule.Radius * std::max(By.X, By.Z), capsule.Height * By.Y};
  }
  Shape operator()(const Ramp& ramp) const { return Ramp{Scaled(ramp.Size, By)}; }
  // Taken by value, so the points of the original stay as they are.
  Shape operator()(Mesh mesh) const {
    for (Vector3& point : mesh.Points) point = Scaled(point, By);
    return mesh;
  }
  Shape operator()(const Plane& plane) const { return plane; }
};

// What stands between a floor and a ceiling of as many corners, both clockwise when seen from above.
Mesh Column(std::vector<Vector3> floor, const std::vector<Vector3>& ceiling) {
  // The floor's points come first, so the ceiling's corner above i is corners + i. Of four
  // corners, the last side has i = 3 and next = 0, and gets the triangles 3, 4, 7 and 3, 0, 4.
  const int corners = static_cast<int>(floor.size());
  Mesh mesh{std::move(floor), {}};
  mesh.Points.insert(mesh.Points.end(), ceiling.begin(), ceiling.end());
  const auto face = [&](int a, int b, int c) { mesh.Triangles.insert(mesh.Triangles.end(), {a, b, c}); };
  for (int i = 0; i < corners; ++i) {
    const int next = (i + 1) % corners;
    face(i, corners + next, corners + i);
    face(i, next, corners + next);
  }
  // Two fans close the ends. The floor's runs the other way round, since its outside is below.
  for (int i = 2; i < corners; ++i) {
    face(0, i, i - 1);
    face(corners, corners + i - 1, corners + i);
  }
  return mesh;
}

Mesh RoundColumn(float radius, float height) {
  std::vector<Vector3> floor, ceiling;
  for (int i = 0; i < 8; ++i) {
    // Half a step of turn makes sides, not corners, face along the axes. Dividing by the cosine
    // moves the corners out until the middles of the sides lie at the radius: for 1 they stand at
    // about 1.08.
    const float angle = (static_cast<float>(i) + 0.5f) * Pi / 4;
    const Vector3 corner = Vector3{std::sin(angle), 0, std::cos(angle)} * (radius / std::cos(Pi / 8));
    floor.push_back({corner.X, -height / 2, corner.Z});
    ceiling.push_back({corner.X, height / 2, corner.Z});
  }
  return Column(std::move(floor), ceiling);
}

// Its faces are a metre long, so that one can walk over a dune that is the top of a large ball.
Mesh Ball(float radius) {
  // A radius of 0.5 gets the least, 8 around and 4 bands; one of 10 would need 62 but stops at 48,
  // with faces of about 1.3.
  const int around = std::clamp(static_cast<int>(2 * Pi * radius), 8, 48), bands = around / 2;
  const float corner = radius / std::cos(Pi / static_cast<float>(around));
  Mesh mesh;
  for (int band = 0; band <= bands; ++band)
    for (int i = 0; i < around; ++i) {
      // Runs from straight down at band 0 to straight up at the last, where all points of a ring
      // fall together.
      const float up = Pi * (static_cast<float>(band) / static_cast<float>(bands) - 0.5f);
      const float angle = 2 * Pi * (static_cast<float>(i) + 0.5f) / static_cast<float>(around);
      mesh.Points.push_back(
          Vector3{std::sin(angle) * std::cos(up), std::sin(up), std::cos(angle) * std::cos(up)} * corner);
    }
  const auto face = [&](int a, int b, int c) { mesh.Triangles.insert(mesh.Triangles.end(), {a, b, c}); };
  for (int band = 0; band < bands; ++band)
    for (int i = 0; i < around; ++i) {
      const int one = band * around + i, next = band * around + (i + 1) % around;
      // At either pole one of the two triangles would have no area, so it is left out.
      if (band + 1 < bands) face(one, next + around, one + around);
      if (band > 0) face(one, next, next + around);
    }
  return mesh;
}

struct Faces {
  Mesh operator()(const Box& box) const {
    const auto [x, y, z] = box.Size / 2;
    return Column({{-x, -y, -z}, {-x, -y, z}, {x, -y, z}, {x, -y, -z}},
                  {{-x, y, -z}, {-x, y, z}, {x, y, z}, {x, y, -z}});
  }
  Mesh operator()(const Sphere& sphere) const { return Ball(sphere.Radius); }
  Mesh operator()(const Capsule& capsule) const { return RoundColumn(capsule.Radius, capsule.Height); }
  Mesh operator()(const Ramp& ramp) const {
    const auto [x, y, z] = ramp.Size / 2;
    // Points 4 and 5 are the top edge in front, at +z. The back has no height, so the slope runs
    // from 0 and 3 straight up to them.
    return {{{-x, -y, -z}, {-x, -y, z}, {x, -y, z}, {x, -y, -z}, {-x, y, z}, {x, y, z}},
            {0, 4, 5, 0, 5, 3, 0, 1, 4, 3, 5, 2, 1, 2, 5, 1, 5, 4, 0, 3, 2, 0, 2, 1}};
  }
  Mesh operator()(const Mesh& mesh) const { return mesh; }
  Mesh operator()(const Plane&) const {
    constexpr float End = EndOfPlane;
    // One square of 1000 by 1000 that faces up, around the point where the plane is put.
    return {{{-End, 0, -End}, {-End, 0, End}, {End, 0, End}, {End, 0, -End}}, {0, 1, 2, 0, 2, 3}};
  }
};

}  // namespace

Shape Resized(const Shape& shape, Vector3 by) {
  return std::visit(Resize{by}, shape);
}

Mesh FacesOf(const Shape& shape) {
  return std::visit(Faces{}, shape);
}

}  // namespace engine::physics
