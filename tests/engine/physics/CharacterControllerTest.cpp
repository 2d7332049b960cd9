/*
 * Moves a character body in steps of a thirtieth of a second among boxes, ramps and a sand plane,
 * and checks where it ends up and which sides it reports as touched. Enter() places the player and
 * adds the controller, so it has to come before Walk() or Depth(). Each Walk() adds the downward
 * push, which holds the body on the ground and on things that sink below it. Things that move are
 * set to their new place first, and the body reacts in its next Move.
 */
#include "engine/physics/CharacterController.h"

#include <gmock/gmock.h>

#include <cmath>

#include "engine/base/Maths.h"
#include "engine/physics/Physics.h"
#include "engine/scene/World.h"

namespace engine::physics {
namespace {

constexpr float Step = 1 / 30.0f;
constexpr float Push = -1.003f;  // what the game adds to each step while the player stands

struct CharacterControllerTest : testing::Test {
  scene::World World{scene::Layers({"Default", "Interactable", "Weapon"})};
  physics::Physics Physics{World};
  // A reference into World, so it must be declared after it.
  scene::Object& Player = World.Create("player");
  CharacterController* Body = nullptr;

  void SetUp() override { World.Create("sand").Add<PlaneCollider>(Physics); }

  // The first push settles the body, so a test starts with it already standing if there is ground
  // within about a metre.
  void Enter(Vector3 at, float slopeLimit = 65) {
    Player.SetPosition(at);
    const CharacterControllerSettings settings = {.SlopeLimit = slopeLimit,
                                                  .PassesThrough = {"Interactable", "Weapon"}};
    Body = &Player.Add<CharacterController>(Physics, settings);
    Body->Move({0, Push, 0});
  }
  scene::Object& PutBox(Vector3 position, Vector3 size, bool isTrigger = false) {
    scene::Object& box = World.Create("box");
    box.SetPosition(position);
    box.Add<BoxCollider>(Physics, BoxColliderSettings{.Size = size, .IsTrigger = isTrigger});
    return box;
  }
  CollisionFlags Walk(Vector3 direction, float speed = 4) {
    // Normalizing keeps diagonal ways as fast as straight ones: at 4 m/s a step is 0.133 m. A zero
    // direction stands for standing still, with the push alone.
    return Body->Move(direction.Normalized() * (speed * Step) + Vector3{0, Push, 0});
  }
  // How deep the body has sunk into anything.
  float Depth() {
    // The body's own collider lies exactly at this place and has to be left out, or it would be
    // the deepest overlap.
    const Filter others = {.Triggers = Triggers::Ignore, .Except = &Player};
    const auto overlap = Physics.DeepestOverlap(Body->Shape(), Body->Place(), others);
    return overlap ? overlap->Depth : 0;
  }
};

TEST_F(CharacterControllerTest, RidesADeckUpAndDown) {
  scene::Object& deck = PutBox({0, -0.1f, 0}, {6, 0.2f, 6});
  Enter({0, 0, 1});
  for (int i = 0; i < 300; ++i) {
    // The deck moves before the body. Going up it has sunk 0.07 m into the feet, going down it
    // leaves a gap that the push must close within the same step.
    deck.SetPosition(deck.Position() + Vector3{0, i < 150 ? 0.07f : -0.07f, 0});
    const Vector3 way = {i % 60 < 30 ? 0.1f : -0.1f, Push, 0};
    EXPECT_EQ(Body->Move(way), CollisionFlags::Below) << i;
    EXPECT_NEAR(Player.Position().Y, deck.Position().Y + 0.1f, 0.03f) << i;
  }
}

// The player has built something where he stands.
TEST_F(CharacterControllerTest, RidesADeckUpBetweenTwoThingsThatSqueezeIt) {
  scene::Object& deck = PutBox({0, -0.1f, 0}, {6, 0.2f, 6});
  Enter({});
  // The body is 0.6 m wide, so 0.59 just squeezes it and 0.61 just lets it in.
  for (const float gap : {0.1f, 0.3f, 0.5f, 0.59f, 0.61f, 0.7f}) {
    deck.SetPosition({0, -0.1f, 0});
    std::vector<scene::Object*> sides;
    for (const float side : {-1.0f, 1.0f})
      sides.push_back(&PutBox({side * (0.5f + gap / 2), 1, 0}, {1, 2, 6}));
    for (scene::Object* side : sides) side->SetParent(&deck);
    Player.SetPosition({});
    for (int i = 0; i < 100; ++i) {
      deck.SetPosition(deck.Position() + Vector3{0, 0.07f, 0});
      Walk({0, 0, 0});
    }
    EXPECT_NEAR(Player.Position().Y, deck.Position().Y + 0.1f, 0.02f) << "in a gap of " << gap;
    // Otherwise the walls of this gap would also stand around the body in the next one.
    for (scene::Object* side : sides) side->Destroy();
  }
}

TEST_F(CharacterControllerTest, FeelsTheGroundOnlyOnTheWayDown) {
  Enter({});
  EXPECT_TRUE(Body->IsGrounded());
  EXPECT_EQ(Body->Move({0, 0.0124f, 0.1f}), CollisionFlags::None);  // a jump begins so gently
  EXPECT_FALSE(Body->IsGrounded());
  EXPECT_EQ(Body->Move({0, 0.5f, 0}), CollisionFlags::None);
  // Still about 0.4 m up: 0.0124 + 0.5 - 0.1. The next 0.5 m reach the sand.
  EXPECT_EQ(Body->Move({0, -0.1f, 0}), CollisionFlags::None);
  EXPECT_EQ(Body->Move({0, -0.5f, 0}), CollisionFlags::Below);
  // The body stands on the sand, but a level move does not report it.
  EXPECT_EQ(Body->Move({0, 0, 0.1f}), CollisionFlags::None);
}

TEST_F(CharacterControllerTest, ClimbsWhatItsLimitsAllowAndNeverCreepsUp) {
  struct Case {
    const char* Name;
    float Slope;
    float Step;
    bool Climbs;
  };
  const Case cases[] = {
      {"30 degrees", 30, 0, true},   {"44 degrees", 44, 0, true},   {"47 degrees", 47, 0, false},
      {"70 degrees", 70, 0, false},  {"low step", 0, 0.1f, true},   {"step", 0, 0.35f, true},
      {"high step", 0, 0.49f, true}, {"too high", 0, 0.55f, false}, {"wall", 0, 3, false}};
  Enter({}, 45);
  for (const Case& one : cases) {
    const float length = 20;
    // The front is at z = 2 and the top at the step's height. For slopes the step is 0, which
    // leaves a thin sheet to be tilted.
    scene::Object& hill = PutBox({0, one.Step / 2, 2 + length / 2}, {9, one.Step + 0.001f, length});
    if (one.Slope > 0) {
      hill.SetRotation(Quaternion::Euler(-one.Slope, 0, 0));
      // Moves the tilted sheet along itself, so that its lower edge stays on the sand at z = 2.
      hill.SetPosition(Vector3{0, 0, 2} + hill.Forward() * (length / 2));
    }
    for (const float speed : {0.2f, 4.0f}) {
      // Slow steps are under 7 mm, where a body might creep up bit by bit. It starts closer to the
      // hill and has a nearer goal, but walks the same 5 m.
      Player.SetPosition({0, 0.01f, speed < 1 ? 1.6f : 0});
      const float goal = speed < 1 ? 2.4f : 4;
      for (float way = 0; way < 5; way += speed * Step) Walk(Vector3::Forward(), speed);
      EXPECT_EQ(Player.Position().Z > goal, one.Climbs) << one.Name << " at " << speed;
      if (one.Climbs) continue;
      // Being stopped is not enough: the body must not hang partway up either.
      EXPECT_NEAR(Player.Position().Y, 0.01f, 0.01f) << one.Name << " at " << speed;
    }
    hill.Destroy();
  }
}

// The game's wooden stairs are a ramp of 63 degrees from one floor to the next.
TEST_F(CharacterControllerTest, RunsUpAndDownTheStairsAtAnyAngle) {
  PutBox({0, 0, -3}, {12, 0.2f, 8});
  PutBox({0, 4, 5}, {12, 0.2f, 8});
  scene::Object& stairs = World.Create("stairs");
  stairs.SetPosition({0, 0.1f, 0});
  // The ramp rises 4 m over 2 m, from the lower floor's top at 0.1 to the upper one's at 4.1.
  stairs.Add<RampCollider>(Physics, RampColliderSettings{.Center = {0, 2, 0}, .Size = {8, 4, 2}});
  Enter({0, 0.2f, -2});
  for (float heading = -60; heading <= 60; heading += 7.5f)
    for (const float speed : {1.0f, 4.0f, 5.66f}) {  // the last with two keys at once
      const Vector3 ahead = Quaternion::Euler(0, heading, 0) * Vector3::Forward();
      // Starts at z = -1.5, just above the floor, and so far to the side that the way crosses x =
      // 0 in the middle of the ramp.
      Player.SetPosition(Vector3{0, 2.2f, 0} - ahead * (1.5f / ahead.Z) - Vector3{0, 2, 0});
      // Measured along the slope: straight ahead it is 1 + 2 * 2.236 = 5.47 m. At 4 m/s that takes
      // 41 steps, and 3 more are allowed.
      const float way = (1 + 2 * std::hypot(1.0f, 2 * ahead.Z)) / ahead.Z;  // of 3 m, 2 m are a ramp
      const float most = way / (speed * Step) + 3;
      int steps = 0;
      // The limit on steps also ends the loop when the body gets stuck; the height check below
      // then fails.
      while (Player.Position().Z < 1.5f && ++steps <= most)
        EXPECT_EQ(Walk(ahead, speed), CollisionFlags::Below);
      EXPECT_NEAR(Player.Position().Y, 4.1f, 0.02f) << "up " << heading << " at " << speed;
      EXPECT_GT(steps, most * 0.8f) << "no faster than on the level";
      for (steps = 0; Player.Position().Z > -1.5f && ++steps <= most;)
        EXPECT_EQ(Walk(-ahead, speed), CollisionFlags::Below);
      EXPECT_NEAR(Player.Position().Y, 0.1f, 0.02f) << "down " << heading << " at " << speed;
      EXPECT_GT(steps, most * 0.8f);
    }
}

// The game asks so whether the player stands on a floor or on the sand, which would carry him along.
TEST_F(CharacterControllerTest, FindsTheStairsBelowIt) {
  scene::Object& stairs = World.Create("stairs");
  stairs.Add<RampCollider>(Physics, RampColliderSettings{.Center = {0, 2, 0}, .Size = {2, 4, 2}});
  Enter({0, 0, -1.5f});
  Body->SetSkinWidth(0.0001f);
  while (Player.Position().Y < 3.5f) {
    ASSERT_EQ(Walk(Vector3::Forward()), CollisionFlags::Below);
    // At the foot of the ramp the sand may still be what lies below, so the question only counts
    // once the climb has begun.
    if (Player.Position().Y < 0.05f) continue;
    const Ray down = {Player.Position() + Vector3{0, 0.5f, 0}, {0, -1, 0}, 10};
    // The sphere starts inside the player's own body, which must not be the answer.
    const auto floor = Physics.Cast(Sphere{0.4f}, down, {.Except = &Player});
    ASSERT_TRUE(floor);
    EXPECT_EQ(&floor->Struck->Owner(), &stairs) << Player.Position().Y;
  }
}

TEST_F(CharacterControllerTest, SlidesAlongWallsAndStopsInCorners) {
  PutBox({0, 1, 3}, {20, 2, 1});
  PutBox({5, 1, 0}, {1, 2, 20});
  Enter({});
  CollisionFlags touched{};
  for (int i = 0; i < 60; ++i) touched = Walk({1, 0, 1});
  EXPECT_EQ(touched, CollisionFlags::Sides | CollisionFlags::Below);
  // The faces are at x = 4.5 and z = 2.5, and the body keeps its radius of 0.3 m from both.
  EXPECT_LT(Distance(Player.Position(), {4.2f, 0, 2.2f}), 0.03f);
  EXPECT_EQ(Depth(), 0);
  PutBox({4.2f, 3, 2.2f}, {1, 1, 1});
  EXPECT_EQ(Body->Move({0, 2, 0}), CollisionFlags::Above);
  // The block's underside is at 2.5 m and the body is 1.8 m tall, which leaves 0.7 m to rise.
  EXPECT_NEAR(Player.Position().Y, 0.7f, 0.02f);
}

TEST_F(CharacterControllerTest, StandsStillInABluntCorner) {
  for (const float side : {-1.0f, 1.0f})
    PutBox({side * 3, 1, 3}, {8, 2, 1}).SetRotation(Quaternion::Euler(0, side * 30, 0));
  Enter({0.3f, 0, 0});
  for (int i = 0; i < 60; ++i) Walk(Vector3::Forward());
  const Vector3 there = Player.Position();
  for (int i = 0; i < 10; ++i) {
    Walk(Vector3::Forward());
    EXPECT_LT(Distance(Player.Position(), there), 0.001f) << i;
  }
}

// On the ground the body stands closer to a wall than in the air. It must not hang on the wall's upper edge.
TEST_F(CharacterControllerTest, ComesDownBesideTheRailFromWhichItJumped) {
  PutBox({0, 0.5f, 1}, {6, 1, 0.2f});
  PutBox({1, 0.5f, 0}, {0.2f, 1, 6});
  Enter({0.1f, 0, 0.1f});
  for (const Vector3 way : {Vector3{0, 0, 1}, Vector3{1, 0, 0}, Vector3{1, 0, 1}}) {
    for (int i = 0; i < 30; ++i) {
      // The thin skin of the last 20 steps brings the body closer to the rail than the wider skin
      // set before the jump allows.
      Body->SetSkinWidth(i < 10 ? 0.01f : 0.0001f);
      Walk(way);
    }
    Body->SetSkinWidth(0.01f);
    for (int i = 0; i < 15; ++i) Body->Move({0, 0.13f, 0});
    // The jump went up 1.95 m and this goes down as far as 3 m, past the rail's top at 1 m to the
    // sand.
    for (int i = 0; i < 60; ++i) Body->Move({0, -0.05f, 0});
    EXPECT_NEAR(Player.Position().Y, 0, 0.02f);
    Player.SetPosition({0.1f, 0.01f, 0.1f});
  }
}

// The way off the balloon's deck is a gap between two rails.
TEST_F(CharacterControllerTest, IsNowhereStuckAtTheGapOfARailing) {
  PutBox({0, 0, 0}, {6, 0.2f, 6});
  for (const float side : {-1.0f, 1.0f}) {
    // Each front rail runs from 1 to 3 m beside the middle, which leaves a gap 2 m wide.
    PutBox({2 * side, 0.5f, 3}, {2, 1, 0.12f});
    PutBox({3 * side, 0.5f, 0}, {0.12f, 1, 6});
  }
  Enter({0, 0.2f, 0});
  const auto walk = [this](float heading, int steps) {
    const Vector3 from = Player.Position();
    for (int i = 0; i < steps; ++i) Walk(Quaternion::Euler(0, heading, 0) * Vector3::Forward());
    return (Player.Position() - from).Flat().Length();
  };
  for (float x = -1.6f; x < 2; x += 0.8f)
    for (const float z : {1.5f, 2.4f, 2.9f, 3.1f, 3.6f, 4.5f})
      for (float heading = 0; heading < 360; heading += 40) {
        Player.SetPosition({x, 1.2f, z});  // it may come down on a rail
        walk(heading, 12);
        const Vector3 end = Player.Position();
        int ways = 0;
        // Tries eight directions from the same end. A free walk of 6 steps is 0.8 m, and at least
        // half of them must get further than 0.2 m.
        for (float next = 10; next < 360; next += 45) {
          Player.SetPosition(end);
          ways += walk(next, 6) > 0.2f;
        }
        EXPECT_GE(ways, 4) << "from " << x << " " << z << " towards " << heading;
      }
}

TEST_F(CharacterControllerTest, IsStoppedOnlyBySolidLayers) {
  PutBox({0, 1, 1}, {2, 2, 0.5f}, true);
  PutBox({0, 1, 2}, {2, 2, 0.5f}).SetLayer(World.Layers().Find("Interactable"));
  PutBox({0, 1, 3}, {2, 2, 0.5f}).SetLayer(World.Layers().Find("Weapon"));
  scene::Object& axe = PutBox({0, 1, 0}, {0.2f, 0.2f, 2});
  // The axe is solid, on the layer Default and reaches 1 m ahead of the player. As his child it
  // must not hold him up.
  axe.SetParent(&Player);
  PutBox({0, 1, 5}, {2, 2, 1});
  Enter({});
  for (int i = 0; i < 60; ++i) Walk(Vector3::Forward());
  EXPECT_NEAR(Player.Position().Z, 4.2f, 0.03f);
}

TEST_F(CharacterControllerTest, GoesOnFromANewPosition) {
  scene::Object& raft = PutBox({0, 0, 0}, {4, 1, 4});
  Enter({0, 0.5f, 0});
  raft.SetPosition({1, 0, 0});  // slides away below the body
  Walk({0, 0, 0});
  // A raft that slides away does not take the body along by itself.
  EXPECT_EQ(Player.Position().X, 0);
  // Only the object is moved. The controller has to start its next Move from there.
  Player.SetPosition({1, 3, 0});  // the game moves the body along with the raft
  EXPECT_EQ(Body->Move({0, -5, 0}), CollisionFlags::Below);
  EXPECT_LT(Distance(Player.Position(), {1, 0.5f, 0}), 0.02f);
  raft.SetPosition({3.2f, 0.6f, 0});  // its side pushes the body
  Walk({0, 0, 0});
  // The raft's side is now at x = 1.2 and the body reached to 1.3, so it is pushed back by 0.1 m.
  EXPECT_NEAR(Player.Position().X, 0.9f, 0.02f);
  EXPECT_EQ(Depth(), 0);
}

TEST_F(CharacterControllerTest, ADeckThatLandsOnTheBodyEndsUpBelowIt) {
  scene::Object& deck = PutBox({0, 3, 0}, {6, 0.2f, 6});
  Enter({});
  while (deck.Position().Y > 0) {
    deck.SetPosition(deck.Position() - Vector3{0, 0.05f, 0});
    Walk({0, 0, 0});
    // While the deck comes down from above, it must not press the body into the sand.
    EXPECT_GE(Player.Position().Y, 0);
  }
  EXPECT_NEAR(Player.Position().Y, deck.Position().Y + 0.1f, 0.02f);
}

TEST_F(CharacterControllerTest, KeepsItsSkinAwayFromThingsAndSkipsTinyMoves) {
  Enter({0, 0.1f, 0});
  EXPECT_NEAR(Player.Position().Y, Body->SkinWidth(), 0.0015f);
  Body->SetSkinWidth(0.2f);
  Body->SetMinMoveDistance(0.05f);
  Player.SetPosition({0, 1, 0});
  // Shorter than the least distance of 0.05 m, so the whole move is dropped, touch report
  // included.
  EXPECT_EQ(Body->Move({0, -0.04f, 0}), CollisionFlags::None);
  EXPECT_EQ(Player.Position().Y, 1);
  EXPECT_EQ(Body->Move({0, -2, 0}), CollisionFlags::Below);
  EXPECT_NEAR(Player.Position().Y, 0.2f, 0.0015f);
}

TEST_F(CharacterControllerTest, IsSeenOnTheLayerOfItsObject) {
  Enter({0, 0, 3});
  // Set after the controller was added, so queries have to go by the object's present layer.
  Player.SetLayer(World.Layers().Find("Interactable"));
  const Filter layer = {.Layers = World.Layers().MaskOf({"Interactable"})};
  const auto hit = Physics.RayCast({{0, 1, 0}, Vector3::Forward(), 9}, layer);
  ASSERT_TRUE(hit);
  EXPECT_EQ(hit->Struck, Body);
}

}  // namespace
}  // namespace engine::physics
