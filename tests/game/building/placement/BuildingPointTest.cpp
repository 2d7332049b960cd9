/*
 * Checks which cell a player would build in, given where he stands and how steeply he looks. Aim
 * turns feet and pitch into a line of sight, asks FindBuildingPoint for a world point, and has
 * WorldToPlace name its cell. The last test calls FindBuildingPoint directly, to measure how far
 * the point may lie from the eye.
 */
#include "game/building/placement/BuildingPoint.h"

#include <gtest/gtest.h>

#include "core/settings/ConstructionsBase.h"
#include "game/building/PlacePositions.h"
#include "game/world/SmallWorld.h"

namespace game::building {
namespace {

using ecs::ConstructionPlace;
using ecs::ObjectType;
using engine::Vector3;

// The cell that the player aims at when he stands there and looks along z, so many degrees down.
std::string Aim(ObjectType type, Vector3 feet, float down) {
  const auto& setting = world::SmallWorld::Settings().Get<core::settings::ConstructionsBase>().Get(type);
  const auto view = engine::Quaternion::Euler(down, 0, 0);
  // The eye is 1.6 above the feet. A pitch of 40 from feet at 0.1 starts at 1.7 and comes down to
  // height 0 about 2.03 ahead, which fits cell Z 2.
  const engine::render::Ray sight{feet + Vector3{0, 1.6f, 0}, view * Vector3::Forward()};
  const auto point = FindBuildingPoint(setting, sight, feet, view.EulerAngles().X);
  // The construction type decides the layer: the same look gives Y 0 for a floor and Y 1 for a
  // bed.
  return point ? WorldToPlace(setting.ConstructionType, *point).ToString() : "nothing";
}

TEST(BuildingPointTest, LiesOnTheStoreyThatThePlayerLooksAt) {
  struct {
    ObjectType Type;
    Vector3 Feet;
    float Down;
    std::string Cell;
  } const cases[] = {
      {ObjectType::WoodenFloor, {0, 0.1f, 0}, 40, "X: 0, Y: 0, Z: 2"},
      {ObjectType::WoodenFloor, {0, 0.1f, 0}, 23, "X: 0, Y: 0, Z: 4"},
      {ObjectType::WoodenFloor, {0, 0.1f, 0}, 75, "X: 0, Y: 0, Z: 0"},  // not below the deck
      {ObjectType::Bed, {0, 0.1f, 0}, 40, "X: 0, Y: 1, Z: 2"},
      {ObjectType::Bed, {0, 0.1f, 0}, 75, "X: 0, Y: 1, Z: 0"},
      {ObjectType::WoodenFloor, {0, 0.1f, 0}, 0, "nothing"},
      {ObjectType::WoodenFloor, {0, 0.1f, 0}, -50, "X: 0, Y: 2, Z: 2"},  // the ceiling
      {ObjectType::WoodenFloor, {0, 4.1f, 0}, 40, "X: 0, Y: 2, Z: 2"},   // upstairs
      {ObjectType::Bed, {0, 4.1f, 0}, 40, "X: 0, Y: 3, Z: 2"},
      {ObjectType::WoodenFloor, {0, 4.1f, 0}, 55, "X: 0, Y: 1, Z: 2"},  // the one below is out of reach
  };
  for (const auto& one : cases)
    EXPECT_EQ(Aim(one.Type, one.Feet, one.Down), one.Cell)
        << engine::NameOf(one.Type) << ", feet " << one.Feet.Y << ", " << one.Down << " down";
}

TEST(BuildingPointTest, HangsInTheAirWhereTheFloorIsFartherThanFourMetres) {
  // The sight drops 0.1 for each metre ahead, so it would reach height 0 only after 16 metres.
  // Four metres along it the height is still about 1.2, hence the check for more than 1.
  const engine::render::Ray sight{{0, 1.6f, 0}, Vector3{0, -0.1f, 1}.Normalized()};
  const auto point = FindBuildingPoint({}, sight, {}, 6);
  ASSERT_TRUE(point);
  EXPECT_NEAR(Distance(*point, sight.Origin), 4, 0.001f);
  EXPECT_GT(point->Y, 1);
}

}  // namespace
}  // namespace game::building
