#include "engine/render/Chisel.h"

#include <algorithm>
#include <cmath>
#include <limits>

#include "engine/base/Maths.h"
#include "engine/base/Quaternion.h"

namespace engine::render {
namespace {

struct Span {
  float Least = std::numeric_limits<float>::max();
  float Most = std::numeric_limits<float>::lowest();
  float Length() const { return Most - Least; }
};

Span Measure(const Solid& solid, Vector3 along) {
  Span span;
  for (const Face& face : solid)
    for (const Vector3 corner : face.Corners) {
      span.Least = std::min(span.Least, Dot(corner, along));
      span.Most = std::max(span.Most, Dot(corner, along));
    }
  return span;
}

// The part of a face that lies below a plane.
Face Below(const Face& face, Vector3 normal, float distance, std::vector<Vector3>* rim = nullptr) {
  Face kept{{}, face.Side};
  for (std::size_t i = 0; i < face.Corners.size(); ++i) {
    const Vector3 here = face.Corners[i], next = face.Corners[(i + 1) % face.Corners.size()];
    const float above = Dot(here, normal) - distance, nextAbove = Dot(next, normal) - distance;
    if (above <= 0) kept.Corners.push_back(here);
    if ((above < 0 && nextAbove > 0) || (above > 0 && nextAbove < 0)) {
      // Both faces of an edge count from the same end, so that their new corners are exactly equal.
      const Vector3 crossing = above < 0 ? here + (next - here) * (above / (above - nextAbove))
                                         : next + (here - next) * (nextAbove / (nextAbove - above));
      kept.Corners.push_back(crossing);
      if (rim) rim->push_back(crossing);
    } else if (above == 0 && rim) {
      rim->push_back(here);
    }
  }
  if (kept.Corners.size() < 3) kept.Corners.clear();
  return kept;
}

void Keep(Solid& solid, std::vector<Face> faces) {
  for (Face& face : faces)
    if (!face.Corners.empty()) solid.push_back(std::move(face));
}

}  // namespace

void Taper(Solid& solid, Vector2 top) {
  const Span height = Measure(solid, Vector3::Up());
  if (height.Length() <= 0) return;
  for (Face& face : solid)
    for (Vector3& corner : face.Corners) {
      const float share = (corner.Y - height.Least) / height.Length();
      corner.X *= Lerp(1, top.X, share);
      corner.Z *= Lerp(1, top.Y, share);
    }
}

void Bend(Solid& solid, float degrees, float towards) {
  const Span height = Measure(solid, Vector3::Up());
  if (height.Length() <= 0) return;
  // Cuts the sides into rings first, or a long side would stay straight.
  const int rings = Clamp(static_cast<int>(std::abs(degrees) / 20) + 1, 2, 8);
  for (int i = 1; i < rings; ++i) {
    const float at = height.Least + height.Length() * i / rings;
    Solid split;
    for (const Face& face : solid)
      Keep(split, {Below(face, Vector3::Up(), at), Below(face, -Vector3::Up(), -at)});
    solid = std::move(split);
  }
  const float radius = height.Length() * DegreesInRadian / degrees;
  const Quaternion way = Quaternion::Euler(0, towards, 0);
  for (Face& face : solid)
    for (Vector3& corner : face.Corners) {
      const Vector3 at = way.Inverse() * corner;
      const float angle = (at.Y - height.Least) / radius;
      corner = way * Vector3{at.X, height.Least + (radius - at.Z) * std::sin(angle),
                             radius - (radius - at.Z) * std::cos(angle)};
    }
}

void CutOff(Solid& solid, const Cut& cut, int newSide, bool isHollow) {
  const Vector3 normal = cut.Side.Normalized();
  const Span span = Measure(solid, normal);
  std::vector<Vector3> rim;
  Solid kept;
  for (const Face& face : solid)
    Keep(kept, {Below(face, normal, span.Least + span.Length() * cut.Keep, &rim)});
  solid = std::move(kept);
  if (isHollow || rim.size() < 3) return;

  // The new face: the rim's points in order round their middle.
  Vector3 middle;
  for (const Vector3 point : rim) middle += point / static_cast<float>(rim.size());
  const Quaternion flat = Quaternion::FromTo(normal, Vector3::Up());
  const auto angle = [&](Vector3 point) {
    const Vector3 way = flat * (point - middle);
    return std::atan2(way.X, way.Z);
  };
  std::sort(rim.begin(), rim.end(), [&](Vector3 a, Vector3 b) { return angle(a) < angle(b); });
  const float same = span.Length() * 0.0001f;
  rim.erase(std::unique(rim.begin(), rim.end(), [&](Vector3 a, Vector3 b) { return Distance(a, b) < same; }),
            rim.end());
  if (Distance(rim.front(), rim.back()) < same) rim.pop_back();
  if (rim.size() > 2) solid.push_back({std::move(rim), newSide});
}

void SetDown(Solid& solid) {
  const float lowest = Measure(solid, Vector3::Up()).Least;
  for (Face& face : solid)
    for (Vector3& corner : face.Corners) corner.Y -= lowest;
}

}  // namespace engine::render
