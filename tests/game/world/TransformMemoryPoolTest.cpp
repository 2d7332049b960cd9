/*
 * Checks how TransformMemoryPool parks its objects, hands them out again and copes with the death
 * of one that is in use. The factory given to the pool makes each object, and the tests look at
 * its parent, position and identity.
 */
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
    // Changes both parent and position, so that Despawn has two things to put back.
    coin.Owner().SetParent(&hand, engine::scene::Keep::LocalPose);
    coin.Owner().SetLocalPosition({});
    coins.Despawn(coin);
    EXPECT_EQ(coin.Owner().Parent(), &home);
    EXPECT_EQ(coin.Owner().LocalPosition(), (Vector3{0, -1000, 0}));
    EXPECT_EQ(&coins.Spawn(), &coin);
  }
  EXPECT_TRUE(home.Children().empty()) << "the pool takes its objects along";
}

// Each one is made where the last one was.
struct Knife : engine::scene::Script {
  // Each allocation returns the same buffer, so a new Knife has the address of the dead one. A
  // pool that still remembered that address would confuse the two. This works only while one Knife
  // lives at a time.
  static void* operator new(std::size_t) {
    alignas(std::max_align_t) static std::byte place[sizeof(Knife)];
    return place;
  }
  static void operator delete(void*) {}
};

// As when a new game begins, and the old body goes with what it holds.
TEST(TransformMemoryPoolTest, WhatDiesInAHandLeavesItsPlaceToTheNext) {
  engine::scene::World world;
  TransformMemoryPool<Knife> knives([&]() -> Knife& { return world.Create("Knife").Add<Knife>(); });
  for (int body = 0; body < 3; ++body) {
    engine::scene::Object& hand = world.Create("Hand");
    Knife& knife = knives.Spawn();
    ASSERT_TRUE(knife.Owner().IsAlive());
    knife.Owner().SetParent(&hand);
    // The knife dies with its parent and is never given back through Despawn.
    hand.Destroy();
    world.EndFrame();
  }
}

}  // namespace
}  // namespace game::world
