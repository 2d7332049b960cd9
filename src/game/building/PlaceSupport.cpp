/*
 * Tells kinds of cells apart by even and odd coordinates, and works out which cells carry which.
 * Tables of offsets list the floors that floors, walls and stairs hold up.
 * GetSupportedPointsBySection adds them to go from a holder to what it holds, and GetSupportPoints
 * subtracts the same tables to go back from a floor to its possible holders. A change to a table
 * therefore changes both directions at once.
 */
#include "game/building/PlaceSupport.h"

#include "engine/base/Errors.h"
#include "game/building/PlaceRotation.h"

namespace game::building {
namespace {

using core::settings::ESectionType;
using ecs::ConstructionPlace;
using Offsets = std::vector<ConstructionPlace>;

// The offsets from an object to the floors that it holds up.
const Offsets NextFloors = {{0, 0, 2}, {0, 0, -2}, {-2, 0, 0}, {2, 0, 0}};
// Two layers up is the next storey. Such a wall has an odd Z, so the odd Z offsets land on even
// cells: a wall at (0, 0, 1) with {0, 2, 1} holds up the floor at (0, 2, 2).
const Offsets OverForwardOrBackWall = {{0, 2, 1}, {2, 2, 1}, {-2, 2, 1}, {0, 2, -1}, {2, 2, -1}, {-2, 2, -1},
                                       {0, 2, 3}, {2, 2, 3}, {-2, 2, 3}, {0, 2, -3}, {2, 2, -3}, {-2, 2, -3}};
const Offsets OverRightOrLeftWall = {{1, 2, 0}, {1, 2, 2}, {1, 2, -2}, {-1, 2, 0}, {-1, 2, 2}, {-1, 2, -2},
                                     {3, 2, 0}, {3, 2, 2}, {3, 2, -2}, {-3, 2, 0}, {-3, 2, 2}, {-3, 2, -2}};
// Stairs stand in an odd layer, so one layer up is already the next floor. Each row holds the
// three floors on one side, and the rows must keep the order of the steps from
// GetRotationFromQuaternion.
const Offsets OverStairs[] = {{{-2, 1, 0}, {-2, 1, 2}, {-2, 1, -2}},  // by their rotation step
                              {{0, 1, 2}, {2, 1, 2}, {-2, 1, 2}},
                              {{2, 1, 0}, {2, 1, 2}, {2, 1, -2}},
                              {{0, 1, -2}, {2, 1, -2}, {-2, 1, -2}}};
const Offsets Edges = {{0, 0, 1}, {0, 0, -1}, {1, 0, 0}, {-1, 0, 0}};

// Comparing with 0 also works left of and behind the middle, where coordinates are negative: -3 %
// 2 is -1, which counts as odd.
bool IsEven(int coordinate) {
  return coordinate % 2 == 0;
}

void AddAround(Offsets& points, ConstructionPlace place, const Offsets& offsets) {
  for (const ConstructionPlace& offset : offsets) points.push_back(place + offset);
}
// The reverse of AddAround. For a floor at (0, 2, 2) the offset {0, 2, 1} gives the wall at (0, 0,
// 1).
void AddThoseWhoReach(Offsets& points, ConstructionPlace place, const Offsets& offsets) {
  for (const ConstructionPlace& offset : offsets) points.push_back(place - offset);
}

}  // namespace

// For example, (2, 0, 0) is a floor cell, (2, 1, 0) is for furniture and (1, 0, 0) is for a wall.
bool IsFloor(ConstructionPlace place) {
  return IsEven(place.X) && IsEven(place.Y) && IsEven(place.Z);
}
bool IsFurniture(ConstructionPlace place) {
  return IsEven(place.X) && !IsEven(place.Y) && IsEven(place.Z);
}
bool IsWall(ConstructionPlace place) {
  return IsRightOrLeftWall(place) || (IsEven(place.X) && IsEven(place.Y) && !IsEven(place.Z));
}
bool IsRightOrLeftWall(ConstructionPlace place) {
  return !IsEven(place.X) && IsEven(place.Z);
}

bool IsValidPlace(ESectionType sectionType, ConstructionPlace place) {
  switch (sectionType) {
    case ESectionType::None:
    case ESectionType::Stairs:
      return IsFurniture(place);
    case ESectionType::Floor:
      return IsFloor(place);
    case ESectionType::Wall:
      return IsWall(place);
    case ESectionType::Pillar:
      throw engine::Error("Not implemented exception");
  }
  throw engine::OutOfRangeError("sectionType");
}

// The result lists candidates only. Whether anything stands in these cells is not looked up here.
std::vector<ConstructionPlace> GetSupportPoints(ESectionType sectionType, ConstructionPlace place) {
  Offsets points;
  switch (sectionType) {
    case ESectionType::None:
    case ESectionType::Stairs:
      return {place + ConstructionPlace::Down()};
    case ESectionType::Wall:
      // An edge lies between two tiles, so there is a possible floor on either side of it.
      if (IsRightOrLeftWall(place))
        return {place + ConstructionPlace::Right(), place + ConstructionPlace::Left()};
      return {place + ConstructionPlace::Forward(), place + ConstructionPlace::Back()};
    case ESectionType::Floor:
      AddThoseWhoReach(points, place, OverForwardOrBackWall);
      AddThoseWhoReach(points, place, OverRightOrLeftWall);
      // The rotation of stairs in those cells is not known here, so the rows of all four steps
      // count. Corner offsets such as {-2, 1, 2} stand in two rows, so a cell can appear twice in
      // the result.
      for (const Offsets& offsets : OverStairs) AddThoseWhoReach(points, place, offsets);
      // Must match the condition for floors in GetSupportedPointsBySection, or the two directions
      // would disagree.
      if (place.Y == 0) AddThoseWhoReach(points, place, NextFloors);
      return points;
    case ESectionType::Pillar:
      throw engine::Error("[ConstructionPlaceUtils] GetSupportPoints: case ESectionType.Pillar");
  }
  throw engine::OutOfRangeError("sectionType");
}

std::vector<ConstructionPlace> GetSupportedPointsBySection(ESectionType current, ConstructionPlace place,
                                                           engine::Flags<ESectionType> supported,
                                                           engine::Quaternion rotation) {
  Offsets points;
  switch (current) {
    case ESectionType::None:
      return points;
    case ESectionType::Floor:
      // Floors carry their neighbours on the lowest storey only. Those above need walls or stairs.
      if (place.Y == 0 && supported.Has(ESectionType::Floor)) AddAround(points, place, NextFloors);
      // These sections share the one cell above the floor, so it is added once however many of
      // them are asked for.
      if (supported.Has(ESectionType::Pillar) || supported.Has(ESectionType::None) ||
          supported.Has(ESectionType::Stairs))
        points.push_back(place + ConstructionPlace::Up());
      if (supported.Has(ESectionType::Wall)) AddAround(points, place, Edges);
      return points;
    case ESectionType::Wall:
      if (supported.Has(ESectionType::Floor))
        AddAround(points, place, IsRightOrLeftWall(place) ? OverRightOrLeftWall : OverForwardOrBackWall);
      return points;
    case ESectionType::Stairs:
      // Only stairs need the rotation. They have four steps, one for each row of the table.
      if (supported.Has(ESectionType::Floor))
        AddAround(points, place, OverStairs[GetRotationFromQuaternion(current, rotation)]);
      return points;
    case ESectionType::Pillar:
      throw engine::Error("Not implemented exception");
  }
  throw engine::OutOfRangeError("current");
}

}  // namespace game::building
