/*
 * Checks that an item repository built from pools picks the pool by the type it reports and
 * refuses two pools of one type.
 */
#include "game/interaction/ItemRepository.h"

#include <gmock/gmock.h>

namespace game::interaction {
namespace {

using ecs::ObjectType;

struct Pool : IObjectPool {
  explicit Pool(ObjectType type) : OfType(type) {}

  ObjectType Type() const override { return OfType; }
  MOCK_METHOD(InteractableView&, Spawn, (), (override));
  MOCK_METHOD(void, Despawn, (InteractableView&), (override));
  MOCK_METHOD(void, Resize, (int), (override));

  ObjectType OfType;
};

TEST(ItemRepository, TakesViewsFromThePoolOfTheirType) {
  Pool stones(ObjectType::Stone), trees(ObjectType::Tree);
  ItemRepository items({&stones, &trees});
  EXPECT_TRUE(items.HasItem(ObjectType::Tree));
  EXPECT_FALSE(items.HasItem(ObjectType::Wood));

  // GetItem would need a real InteractableView to return. Throwing a type known only to this test
  // shows that the trees' Spawn was reached, without making one.
  struct Asked {};
  EXPECT_CALL(stones, Spawn).Times(0);
  EXPECT_CALL(trees, Spawn).WillOnce(testing::Throw(Asked()));
  EXPECT_THROW(items.GetItem(ObjectType::Tree), Asked);
}

TEST(ItemRepository, RefusesTwoPoolsOfOneType) {
  Pool one(ObjectType::Stone), two(ObjectType::Stone);
  EXPECT_THROW(ItemRepository({&one, &two}), engine::ArgumentError);
}

}  // namespace
}  // namespace game::interaction
