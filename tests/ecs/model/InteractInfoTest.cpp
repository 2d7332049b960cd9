/*
 * Checks when two descriptions of what the player can interact with are the same, and what can be
 * read from them. The parameters are a variant with one type for each way to interact. Equality
 * covers the chosen type and its fields, and the two getters work on all the types, with an answer
 * for those that lack the object or its type.
 */
#include "ecs/model/InteractInfo.h"

#include <gtest/gtest.h>

#include <limits>

namespace ecs {
namespace {

// The game asks in every frame whether the target has changed.
TEST(InteractInfo, IsTheSameTargetWhileNothingAboutItChanges) {
  // By the rules of floats NaN differs from itself, so a plain comparison would report a new
  // target each time.
  const float noNumber = std::numeric_limits<float>::quiet_NaN();
  const InteractInfo spear{InteractType::Weapon,
                           WeaponInteractParameters{noNumber, ObjectType::WoodenSpear, 1}};
  const InteractInfo tree{InteractType::Resource,
                          ResourceInteractParameters{Uid(3), ObjectType::Tree, ObjectType::Axe, noNumber}};
  EXPECT_EQ(spear, InteractInfo(spear));
  EXPECT_EQ(tree, InteractInfo(tree));

  InteractInfo worn = spear;
  std::get<WeaponInteractParameters>(worn.Parameters).RemainWeaponDurabilityCoeff = 0.9f;
  EXPECT_NE(spear, worn);

  InteractInfo withoutAxe = tree;
  withoutAxe.Success = false;
  EXPECT_NE(tree, withoutAxe);
}

TEST(InteractInfo, TellsAPieceInTheHandsFromOneThatStands) {
  // The Uid and the object type are equal here, so only the type of the parameters makes the
  // difference.
  const InteractParameters inHands = PlacementInteractParameters{Uid(5), ObjectType::Bed};
  const InteractParameters standing = PlaceObjectInteractParameters{Uid(5), ObjectType::Bed};
  EXPECT_NE(inHands, standing);
}

TEST(InteractInfo, NamesTheObjectAndItsType) {
  const InteractParameters station = StationInteractParameters{Uid(7), ObjectType::Smithy};
  EXPECT_EQ(GetInteractedObjectUid(station), Uid(7));
  EXPECT_EQ(GetObjectType(station), ObjectType::Smithy);

  const InteractParameters handle = UsableInteractParameters{Uid(0)};
  EXPECT_EQ(GetInteractedObjectUid(handle), Uid(0));
  EXPECT_EQ(GetObjectType(handle), std::nullopt);

  EXPECT_EQ(GetInteractedObjectUid(WeaponInteractParameters{0, ObjectType::Rifle, 1}), Uid::Empty);
}

}  // namespace
}  // namespace ecs
