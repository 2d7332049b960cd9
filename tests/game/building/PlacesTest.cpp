/*
 * Checks how world positions map to whole-number building cells and back, which cells count as
 * floor, furniture or wall, what can hold a floor up, and how pieces turn in steps. One idea runs
 * through the expectations: whether X, Y and Z are even or odd tells the kind of a cell. Tables
 * drive the section and rotation cases, while the support case checks two lookups against each
 * other. The tests share no state, so their order does not matter.
 */
#include <gmock/gmock.h>

#include "core/settings/ConstructionSettingVo.h"
#include "engine/base/Errors.h"
#include "game/building/PlacePositions.h"
#include "game/building/PlaceRotation.h"
#include "game/building/PlaceSupport.h"

namespace game::building {
namespace {

using core::settings::EConstructionType;
using core::settings::ESectionType;
using ecs::ConstructionPlace;
using engine::Vector3;

TEST(Places, LieWhereThingsAreBuilt) {
  EXPECT_EQ(WorldToPlace(EConstructionType::Structure, {0.5f, 1, -0.5f}), (ConstructionPlace{0, 0, 0}));
  // The cell's Y is one below the world height of a structure, and X and Z go to the nearest even
  // number: 1.5 and 2.5 both become 2.
  EXPECT_EQ(WorldToPlace(EConstructionType::Structure, {1.5f, 3, 2.5f}), (ConstructionPlace{2, 2, 2}));
  EXPECT_EQ(WorldToPlace(EConstructionType::Furniture, {0, 0, 0}), (ConstructionPlace{0, 1, 0}));
  EXPECT_EQ(WorldToPlace(EConstructionType::Furniture, {0, 1.1f, 0}).Y, 2);
  EXPECT_THROW(WorldToPlace(EConstructionType{7}, {}), engine::OutOfRangeError);

  // An odd Y comes back differently from the two conversions: -3 turns into -4 here, but into -2
  // in PlaceToWorld.
  EXPECT_EQ(ToVector3({3, -3, 5}), (Vector3{3, -4, 5}));
  EXPECT_EQ(PlaceToWorld({3, -3, 5}), (Vector3{3, -2, 5}));
  EXPECT_EQ(ToVector3({-2, 3, 0}), (Vector3{-2, 4, 0}));
  // X and Z are rounded to the nearest whole number while Y is rounded down, so 2.9 gives 2 and
  // -1.4 gives -1.
  EXPECT_EQ(Floor({0.6f, 2.9f, -1.4f}), (Vector3{1, 2, -1}));
}

TEST(Places, OfFloorsAndFurnitureAreOnTheNearestTile) {
  // Tiles are centred on even numbers, so 0.9 belongs to 0 and -2.9 to -2, although the nearest
  // whole numbers are odd.
  EXPECT_EQ(NearestTile(EConstructionType::Structure, {0.9f, 0, -2.9f}), (ConstructionPlace{0, 0, -2}));
  EXPECT_EQ(NearestTile(EConstructionType::Furniture, {1.1f, 0.1f, 3.2f}), (ConstructionPlace{2, 1, 4}));
}

TEST(Places, OfWallsAreAtTheNearestEdge) {
  EXPECT_EQ(NearestWall({1, 0, 0}), (ConstructionPlace{1, 0, 0}));
  // The edges of the tile around the origin lie at 1 and -1. Z is 0.6 away from its edge and X
  // 0.7, so the wall goes to Z.
  EXPECT_EQ(NearestWall({0.3f, 0, -0.4f}), (ConstructionPlace{0, 0, -1}));
  EXPECT_EQ(NearestWall({-2.4f, 4, 0.1f}), (ConstructionPlace{-3, 2, 0}));
  // The tile is centred on X -2 and Z 2. X is 0.2 from the edge at -1 and Z 0.4 from the edge at
  // 1, so X becomes the odd one.
  EXPECT_EQ(NearestWall({-1.2f, 0, 1.4f}), (ConstructionPlace{-1, 0, 2}));
}

TEST(Places, CanBeCalculatedWith) {
  constexpr ConstructionPlace place{2, -5, 7};
  EXPECT_EQ(-place, ConstructionPlace::Zero() - place);
  EXPECT_EQ(place * 2, 2 * place);
  // Division drops the fraction towards zero, so -5 / 2 is -2 and not -3; ToPlace cuts -2.9 to -2
  // in the same way.
  EXPECT_EQ(place / 2, (ConstructionPlace{1, -2, 3}));
  EXPECT_EQ((place + ConstructionPlace::One()).SqrMagnitude(), 9 + 16 + 64);
  EXPECT_EQ(ToPlace({2.9f, -2.9f, 0.5f}), (ConstructionPlace{2, -2, 0}));
}

TEST(Places, BelongToOneKindOfSection) {
  // With X and Z even, an even Y makes a floor and an odd Y furniture. A wall has just one of X
  // and Z odd, and an odd X makes it a right or left one.
  struct {
    ConstructionPlace Place;
    bool IsFloor, IsFurniture, IsWall, IsRightOrLeft;
  } const cases[] = {
      {{0, 0, 0}, true, false, false, false},  {{0, 1, 0}, false, true, false, false},
      {{1, 0, 0}, false, false, true, true},   {{1, 1, 0}, false, false, true, true},
      {{0, 0, 1}, false, false, true, false},  {{0, 1, 1}, false, false, false, false},
      {{1, 1, 1}, false, false, false, false}, {{-3, 0, -2}, false, false, true, true},
  };
  for (const auto& one : cases) {
    SCOPED_TRACE(one.Place.ToString());
    EXPECT_EQ(IsValidPlace(ESectionType::Floor, one.Place), one.IsFloor);
    EXPECT_EQ(IsValidPlace(ESectionType::None, one.Place), one.IsFurniture);
    EXPECT_EQ(IsValidPlace(ESectionType::Stairs, one.Place), one.IsFurniture);
    EXPECT_EQ(IsValidPlace(ESectionType::Wall, one.Place), one.IsWall);
    EXPECT_EQ(IsRightOrLeftWall(one.Place), one.IsRightOrLeft);
  }
  EXPECT_THROW(IsValidPlace(ESectionType::Pillar, {}), engine::Error);
}

TEST(Places, SupportAFloorWhereAWallOrStairsCanHoldIt) {
  const ConstructionPlace floor{4, 2, -6};
  const auto asked = GetSupportPoints(ESectionType::Floor, floor);
  // Asks the opposite question: does this section, placed there, hold the floor in at least one of
  // the four quarter turns?
  const auto canHold = [&](ESectionType section, ConstructionPlace at) {
    for (const float yaw : {0, 90, 180, 270})
      if (std::ranges::count(GetSupportedPointsBySection(section, at, ESectionType::Floor,
                                                         engine::Quaternion::Euler(0, yaw, 0)),
                             floor))
        return true;
    return false;
  };
  for (int dx = -4; dx <= 4; ++dx) {
    for (int dz = -4; dz <= 4; ++dz) {
      // Walls are tried one storey down, at Y 0, and stairs half a storey down, at Y 1. Comparing
      // both answers for each cell of the 9 by 9 square catches missing supports as well as
      // surplus ones.
      const ConstructionPlace wall = floor + ConstructionPlace{dx, -2, dz};
      const ConstructionPlace stairs = floor + ConstructionPlace{dx, -1, dz};
      EXPECT_EQ(std::ranges::count(asked, wall) > 0, IsWall(wall) && canHold(ESectionType::Wall, wall))
          << wall.ToString();
      EXPECT_EQ(std::ranges::count(asked, stairs) > 0,
                IsFurniture(stairs) && canHold(ESectionType::Stairs, stairs))
          << stairs.ToString();
    }
  }
}

TEST(Places, TurnInSteps) {
  struct {
    ESectionType Section;
    ConstructionPlace Place;
    int Steps;
    float FirstYaw, Degrees;
  } const cases[] = {{ESectionType::None, {0, 1, 0}, 12, 0, 30},
                     {ESectionType::Floor, {0, 0, 0}, 4, 0, 90},
                     {ESectionType::Stairs, {0, 1, 0}, 4, 0, 90},
                     {ESectionType::Wall, {0, 0, 1}, 2, 0, 180},
                     {ESectionType::Wall, {1, 0, 0}, 2, 90, 180}};
  for (const auto& one : cases) {
    int step = 0;
    for (int turn = 0; turn < one.Steps; ++turn) {
      SCOPED_TRACE(testing::Message() << engine::NameOf(one.Section) << " " << step);
      const engine::Quaternion rotation = GetRotationBySection(one.Section, one.Place, step);
      EXPECT_NEAR(engine::Angle(rotation, engine::Quaternion::Euler(0, one.FirstYaw + step * one.Degrees, 0)),
                  0, 0.1);
      EXPECT_EQ(GetRotationFromQuaternion(one.Section, rotation), step);
      // The numbering of the steps is left open; what counts is that a turn back undoes a turn,
      // and that a full round ends at step 0.
      const int next = RotatePlace(one.Section, step, true);
      EXPECT_EQ(RotatePlace(one.Section, next, false), step);
      step = next;
    }
    EXPECT_EQ(step, 0);
  }
  // Slightly less than a whole turn is none.
  EXPECT_EQ(GetRotationFromQuaternion(ESectionType::None, engine::Quaternion::Euler(0, 359, 0)), 0);
  // A wall has just two steps, half a turn apart, so 359 degrees must round up and wrap to 0
  // instead of staying at step 1.
  EXPECT_EQ(GetRotationFromQuaternion(ESectionType::Wall, engine::Quaternion::Euler(0, 359, 0)), 0);
}

}  // namespace
}  // namespace game::building
