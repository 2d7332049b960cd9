/*
 * Asks Physics for rays, sweeps and overlaps against single colliders and checks what is struck,
 * where and in which order. Put() makes an object with one collider, and the queries see it at
 * once, without a frame in between. Below() and IsFree() reduce an answer to the collider found
 * below a point or to whether a sphere has room.
 */
#include <gmock/gmock.h>

#include <array>

#include "engine/base/Errors.h"
#include "engine/physics/Collider.h"
#include "engine/physics/Physics.h"
#include "engine/scene/World.h"

namespace engine::physics {
namespace {

constexpr Vector3 Down = {0, -1, 0};

struct QueriesTest : testing::Test {
  scene::World World{scene::Layers({"Default", "Ground", "Ignore Raycast"})};
  physics::Physics Physics{World};

  template <class Kind, class... Settings>
  Collider& Put(Vector3 position, const Settings&... settings) {
    scene::Object& object = World.Create("thing");
    object.SetPosition(position);
    return object.Add<Kind>(Physics, settings...);
  }
  Collider* Below(Vector3 point, const Filter& filter = {}) {
    const auto hit = Physics.RayCast({point, Down, 50}, filter);
    return hit ? hit->Struck : nullptr;
  }
  bool IsFree(Vector3 center, float radius = 0.4f) {
    // Room for one is enough, as only the difference between none and some matters.
    std::array<Collider*, 1> found;
    return Physics.FindOverlaps(Sphere{radius}, center, {}, found) == 0;
  }
};

TEST_F(QueriesTest, NoRayGetsThroughTheGround) {
  Collider& ground = Put<BoxCollider>({0, -1, -70}, BoxColliderSettings{.Size = {300, 2, 480}});
  // Its top is at -5 m, below the ground's top at 0. Were a ray to miss the ground, it could find
  // this instead.
  Put<SphereCollider>({0, -20, 0}, SphereColliderSettings{.Radius = 15});
  for (float x = -40; x < 40; x += 3.7f)
    for (float z = -40; z < 40; z += 3.3f) EXPECT_EQ(Below({x, 10, z}), &ground) << x << " " << z;
}

TEST_F(QueriesTest, SeeEveryShapeWhereItIs) {
  // The ray at the object's middle meets this triangle exactly on its long edge, which has to
  // count as a hit.
  const MeshColliderSettings roof = {{{-1, 2, -1}, {-1, 2, 1}, {1, 2, 1}}, {0, 1, 2}};
  struct Case {
    Collider& Of;
    float Top;
    Vector3 Normal = Vector3::Up();
  };
  const Case cases[] = {
      {Put<BoxCollider>({0, 0, 0}, BoxColliderSettings{.Size = {2, 1, 2}}), 0.5f},
      {Put<SphereCollider>({10, 0, 0}, SphereColliderSettings{.Center = {0, 1, 0}}), 1.5f},
      {Put<CapsuleCollider>({20, 0, 0}, CapsuleColliderSettings{.Radius = 0.3f, .Height = 1.8f}), 0.9f},
      {Put<RampCollider>({30, 0, 0}, RampColliderSettings{.Size = {2, 2, 2}}), 0,
       Vector3{0, 1, -1}.Normalized()},
      {Put<MeshCollider>({40, 0, 0}, roof), 2},
      {Put<PlaneCollider>({50, -3, 0}), -3},
  };
  for (const auto& [collider, top, normal] : cases) {
    const Vector3 above = {collider.Owner().Position().X, 10, 0};
    // The direction is three times too long on purpose: range and distance must still be in
    // metres.
    const auto seen = Physics.RayCast({above, Down * 3, 50});
    ASSERT_TRUE(seen) << above.X;
    EXPECT_EQ(seen->Struck, &collider);
    EXPECT_LT(Distance(seen->Point, {above.X, top, 0}), 0.002f) << above.X;
    EXPECT_NEAR(seen->Distance, 10 - top, 0.002f);
    EXPECT_LT(Distance(seen->Normal, normal), 0.001f) << above.X;
    const auto swept = Physics.Cast(Sphere{0.1f}, {above, Down, 50});
    ASSERT_TRUE(swept) << above.X;
    // On the ramp the sphere touches with its side before its lowest point arrives: 0.1 / 0.707 is
    // 0.141 m, against 0.1 m on a level top.
    EXPECT_NEAR(swept->Distance, 10 - top - 0.1f / normal.Y, 0.002f) << above.X;
    // On a slope the box would touch with an edge first, so its sums only hold for level tops.
    if (normal == Vector3::Up()) {
      const auto boxed = Physics.Cast(Box{}, {above, Down, 50});
      EXPECT_NEAR(boxed->Point.Y, top, 0.002f) << above.X;
      EXPECT_NEAR(boxed->Distance, 9.5f - top, 0.002f) << above.X;
    }
  }
  // The box's top is 9.5 m below the start, out of reach by half a metre.
  EXPECT_FALSE(Physics.RayCast({{0, 10, 0}, Down, 9}));
  EXPECT_FALSE(Physics.RayCast({{0, 10, 0}, {}, 50}));
  // Index 3 points past the three corners.
  EXPECT_THROW(Put<MeshCollider>({}, MeshColliderSettings{{{}, {}, {}}, {0, 1, 3}}), ArgumentError);
}

TEST_F(QueriesTest, WhatTheyStartInIsNoObstacleAndWhatTheyTouchIsNoOverlap) {
  Collider& sand = Put<PlaneCollider>({});
  Put<SphereCollider>({0, 1, 0},
                      SphereColliderSettings{.Radius = 0.9f});  // an enemy that looks out of itself
  Collider& wall = Put<BoxCollider>({0, 1, 5}, BoxColliderSettings{});
  for (const float radius : {0.0f, 0.3f, 0.5f}) {
    const auto hit = Physics.Cast(Sphere{radius}, {{0, 1, 0}, Vector3::Forward(), 10});
    ASSERT_TRUE(hit) << radius;
    EXPECT_EQ(hit->Struck, &wall) << radius;
  }
  // Below the plane counts as inside it, so a ray from there passes out through it.
  EXPECT_FALSE(Physics.RayCast({{3, -1, 0}, Vector3::Up(), 5}));
  // At 0.4 m the sphere just touches the sand, which is no overlap; at 0.35 m it is 5 cm deep.
  EXPECT_TRUE(IsFree({5, 0.4f, 0}));
  EXPECT_FALSE(IsFree({5, 0.35f, 0}));
  // A sweep that starts touching does hit what it moves towards, unlike one that starts inside.
  const auto resting = Physics.Cast(Sphere{0.4f}, {{5, 0.4f, 0}, Down, 10});
  ASSERT_TRUE(resting);
  EXPECT_EQ(resting->Struck, &sand);
}

TEST_F(QueriesTest, LookOnlyAtCollidersThatPassTheFilter) {
  Collider& sand = Put<PlaneCollider>({});
  Collider& box = Put<BoxCollider>({0, 2, 0}, BoxColliderSettings{.IsTrigger = true});
  EXPECT_EQ(Below({0, 9, 0}), &box);
  EXPECT_EQ(Below({0, 9, 0}, {.Triggers = Triggers::Ignore}), &sand);
  EXPECT_EQ(Below({0, 9, 0}, {.Except = &box.Owner()}), &sand);
  sand.Owner().SetLayer(World.Layers().Find("Ground"));
  EXPECT_EQ(Below({0, 9, 0}, {.Layers = World.Layers().MaskOf({"Ground"})}), &sand);
  box.Owner().SetLayer(World.Layers().Find("Ignore Raycast"));
  // A default filter leaves this layer out. It has to be asked for by name, as in the next check.
  EXPECT_EQ(Below({0, 9, 0}), &sand);
  EXPECT_EQ(Below({0, 9, 0}, {.Layers = World.Layers().MaskOf({"Ignore Raycast"})}), &box);
  EXPECT_EQ(Below({0, 9, 0}, {.Layers = 0}), nullptr);
}

TEST_F(QueriesTest, GiveTheNearestHitsFirstAndNoMoreThanThereIsRoomFor) {
  std::vector<Collider*> floors;
  for (const float height : {3.0f, 1.0f, 4.0f, 2.0f})
    floors.push_back(&Put<BoxCollider>({0, height, 0}, BoxColliderSettings{.Size = {2, 0.1f, 2}}));
  std::array<Hit, 3> buffer;
  // Four floors are in the way but the buffer holds three, so the lowest, at 1 m, must be the one
  // left out.
  const auto hits = Physics.CastAll(Box{}, {{0, 9, 0}, Down, 50}, {}, buffer);
  ASSERT_EQ(hits.size(), 3u);
  EXPECT_EQ(hits[0].Struck, floors[2]);
  EXPECT_EQ(hits[1].Struck, floors[0]);
  EXPECT_EQ(hits[2].Struck, floors[3]);
  EXPECT_NEAR(hits[0].Distance, 9 - 4.05f - 0.5f, 0.002f);
  EXPECT_EQ(Physics.AllOverlaps(Box{{1, 9, 1}}, Vector3{0, 2, 0}, {}).size(), 4u);
}

TEST_F(QueriesTest, CollidersFollowTheirObjects) {
  scene::Object& balloon = World.Create("balloon");
  Collider& crate = Put<BoxCollider>({0, 0, 0}, BoxColliderSettings{.Center = {0, 0, 2}});
  crate.Owner().SetParent(&balloon);
  // The collider's centre is 2 m ahead of its object, which makes turning and scaling visible
  // below.
  EXPECT_EQ(Below({0, 9, 2}), &crate);
  balloon.SetPosition({10, 0, 0});
  EXPECT_EQ(Below({0, 9, 2}), nullptr);
  EXPECT_EQ(Below({10, 9, 2}), &crate);
  balloon.SetRotation(Quaternion::Euler(0, 90, 0));
  EXPECT_EQ(Below({12, 9, 0}), &crate);
  balloon.SetLocalScale({2, 2, 2});
  // The scale doubles the offset to 4 m and the half width to 1 m, so the crate now spans x = 13
  // to 15.
  EXPECT_EQ(Below({14.9f, 9, 0}), &crate);

  crate.SetEnabled(false);
  EXPECT_EQ(Below({14, 9, 0}), nullptr);
  crate.SetEnabled(true);
  EXPECT_EQ(Below({14, 9, 0}), &crate);
  balloon.SetActive(false);
  EXPECT_EQ(Below({14, 9, 0}), nullptr);
  balloon.SetActive(true);
  balloon.Destroy();
  // Destroy is followed by the end of the frame, and the collider has to be gone after that.
  World.EndFrame();
  EXPECT_EQ(Below({14, 9, 0}), nullptr);
}

TEST_F(QueriesTest, CollidersMayOutliveTheirPhysics) {
  scene::Object& object = World.Create("late");
  {
    physics::Physics brief(World);
    object.Add<BoxCollider>(brief, BoxColliderSettings{});
  }
  // The collider's physics is already gone here, so taking the collider away must not reach back
  // to it.
  object.Destroy();
  EXPECT_EQ(Below({0, 9, 0}), nullptr);
}

}  // namespace
}  // namespace engine::physics
