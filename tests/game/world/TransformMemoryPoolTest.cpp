#include <gtest/gtest.h>

#include "engine/scene/World.h"
#include "game/world/TransformMemoryPool.h"

namespace game::world {
namespace {

using engine::Vector3;

struct Coin : engine::scene::Script {
  explicit Coin(int value) : Value(value) {}
  int Value;
};

TEST(TransformMemoryPoolTest, FreeObjectsLieFarBelow) {
  engine::scene::World world;
  engine::scene::Object& home = world.Create("Home");
  engine::scene::Object& hand = world.Create("Hand");
  hand.SetPosition({1, 2, 3});
  {
    TransformMemoryPool<Coin> coins([&]() -> Coin& { return world.Create("Coin", &home).Add<Coin>(5); });
    Coin& coin = coins.Spawn();
    EXPECT_EQ(coin.Owner().LocalPosition(), (Vector3{0, -1000, 0}));
    coin.Owner().SetParent(&hand, engine::scene::Keep::LocalPose);
    coin.Owner().SetLocalPosition({});
    coins.Despawn(coin);
    EXPECT_EQ(coin.Owner().Parent(), &home);
    EXPECT_EQ(coin.Owner().LocalPosition(), (Vector3{0, -1000, 0}));
    EXPECT_EQ(&coins.Spawn(), &coin);
  }
  EXPECT_TRUE(home.Children().empty()) << "the pool takes its objects along";
}

}  // namespace
}  // namespace game::world
