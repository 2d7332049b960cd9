/*
 * Gives common value types the descriptions that records with such members need. It uses the
 * DESCRIBE macros without including their header, so they must be defined before this point, as
 * they are where Describe.h includes it at its end.
 */
#pragma once

#include "engine/base/Bounds.h"
#include "engine/base/Color.h"
#include "engine/base/DateTime.h"
#include "engine/base/Quaternion.h"
#include "engine/base/Vector.h"

// What records commonly hold besides numbers and texts. Included by Describe.h.
namespace engine {

DESCRIBE_AS(Vector, Vector2, X, Y)
DESCRIBE_AS(Vector, Vector3, X, Y, Z)
DESCRIBE_AS(Vector, Quaternion, X, Y, Z, W)
DESCRIBE_AS(Cell, Vector3Int, X, Y, Z)
DESCRIBE(Bounds, Center, Size)
DESCRIBE(Rect, X, Y, Width, Height)

namespace describe {

// A color passes through one text, by ToText and Parse, instead of member by member.
template <>
struct TypeFor<Color> : CodedType<Color, &Color::ToText, &Color::Parse> {
  static constexpr Type Make() { return CodedType::Make("#FF8800"); }
};

template <>
struct TypeFor<DateTime> : CodedType<DateTime, &DateTime::ToIsoText, &DateTime::ParseIso> {
  static constexpr Type Make() { return CodedType::Make("2026-03-07T14:05:09Z"); }
};

}  // namespace describe
}  // namespace engine
