/*
 * Checks that the indices of Farm follow each change of a key: adding, replacing, removing by
 * destruction, and refusal. The tests change beasts through their own methods and look them up
 * through the farm, so the index has to be told of the change by the store.
 */
#include <gtest/gtest.h>

#include "Farm.h"

namespace engine::entities::farm {
namespace {

TEST(PrimaryIndex, FindsOneAndRefusesASecondBeforeItIsStored) {
  Farm farm;
  Beast& first = farm.CreateEntity();
  Beast& second = farm.CreateEntity();
  // The first beast moves from key to key, which frees the one before. The second is refused at
  // each of them, and must not be left with a tag it was denied.
  for (int tag : {0, -1, 7, 1 << 20, 2147483647}) {  // a file may say any number
    first.ReplaceTag(tag);
    EXPECT_EQ(farm.WithTag(tag), &first);
    EXPECT_THROW(second.AddTag(tag), EntityError);
    EXPECT_FALSE(second.Has(Tag));
  }
  first.ReplaceTag(2147483647);  // its own key
  EXPECT_EQ(farm.WithTag(0), nullptr);
  second.AddTag(0);
  // The refused replacement leaves the second beast under its old key, 0.
  EXPECT_THROW(second.ReplaceTag(2147483647), EntityError);
  EXPECT_EQ(farm.WithTag(0), &second);
  first.Destroy();
  EXPECT_EQ(farm.WithTag(2147483647), nullptr);
}

TEST(SetIndex, FollowsTheKeysInOrderOfEntry) {
  Farm farm;
  const EntitySet<Beast> ofAnn = farm.WithOwner(1);
  const EntitySet<Beast> ofBob = farm.WithOwner(2);
  for (int i = 0; i < 3; ++i) farm.CreateEntity().ReplaceOwner(1);
  std::vector<Beast*> beasts = ofAnn.ToVector();
  beasts[0]->ReplaceOwner(1);  // keeps its place
  EXPECT_EQ(Order(ofAnn), "0 1 2");
  // Leaving and coming back puts a beast at the end: 0 1 2 becomes 0 2 and then 0 2 1.
  beasts[1]->ReplaceOwner(2);
  beasts[1]->ReplaceOwner(1);
  EXPECT_EQ(Order(ofAnn), "0 2 1");
  EXPECT_TRUE(ofBob.IsEmpty());

  // The loop goes over the set as it was when it began, so beasts may leave it on the way. Beast 0
  // is destroyed, then 2 and 1 move over in that order.
  for (Beast& beast : ofAnn)
    if (&beast == beasts[0])
      beast.Destroy();
    else
      beast.ReplaceOwner(2);
  EXPECT_TRUE(ofAnn.IsEmpty());
  EXPECT_EQ(Order(ofBob), "2 1");
}

TEST(SetIndex, KeepsAnEmptySetWhileItIsReferredTo) {
  Farm farm;
  const EntitySet<Beast> ofAnn = farm.WithOwner(1);
  // The 998 owners that come and go leave empty sets behind. The set held above is empty too, yet
  // must stay the one that the late beast enters.
  for (int passing = 2; passing < 1000; ++passing) {
    Beast& beast = farm.CreateEntity();
    beast.ReplaceOwner(passing);
    beast.Destroy();
  }
  Beast& late = farm.CreateEntity();
  late.ReplaceOwner(1);
  EXPECT_EQ(ofAnn.Single(), &late);
}

}  // namespace
}  // namespace engine::entities::farm
