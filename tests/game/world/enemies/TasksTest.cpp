/*
 * Runs single behaviour tasks by name on bare enemies and checks their answer and what they leave
 * on the entity. A puppet has just the components given here, and a hunter also has the player as
 * its target. Do() fetches the builder for a task, makes a tree of it and ticks that tree once.
 * What one task hands to the next therefore passes through components such as the end point, the
 * desired position or the attack. Tests add the components that a task needs before they call it.
 */
#include "core/settings/WeaponBase.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/SetEnemyAsDropContainer.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/AiAttack.h"
#include "ecs/model/game/AiDesiredPosition.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/EndPoint.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/LookHeight.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/WayPoints.h"
#include "ecs/model/game/Weapon.h"
#include "game/world/EnemyWorld.h"
#include "game/world/enemies/tasks/AiTaskBuildersLibrary.h"

namespace game::world {
namespace {

using engine::Vector3;

// Enemies without a behaviour tree; each test runs single tasks on them. The player stands at the origin.
struct TasksTest : EnemyWorld {
  TasksTest() {
    Sand();
    Begin({0, 0.1f, 0});
    Run(0.2f);
  }
  // It looks along +Z, so a puppet at a negative Z faces the player and one at a positive Z has
  // its back to him.
  ecs::GameEntity& Puppet(Vector3 at, ecs::EEnemyType type = ecs::EEnemyType::Beetle) {
    ecs::GameEntity& enemy = Game.CreateEntity();
    enemy.AddUid(Uids.Next());
    enemy.AddEnemyType(type);
    enemy.AddPosition(at);
    enemy.AddRotation(engine::Quaternion());
    enemy.AddLookDirection(Vector3::Forward());
    return enemy;
  }
  ecs::GameEntity& Hunter(Vector3 at) {
    ecs::GameEntity& enemy = Puppet(at);
    enemy.AddTarget(Player().uid().Value);
    return enemy;
  }
  // The tree is new on each call and gone afterwards. Nothing a task keeps in itself lasts until
  // the next call, only what it wrote to the entity.
  Status Do(std::string_view task, ecs::GameEntity& enemy) {
    TreeBuilder builder(Random);
    Scene.Get<IAiTaskBuildersLibrary>().Get(task).Fill(builder, enemy);
    return builder.Build()->Tick();
  }
  // Continue counts as no, just like Failure.
  bool Is(std::string_view question, ecs::GameEntity& enemy) {
    return Do(question, enemy) == Status::Success;
  }
};

TEST_F(TasksTest, SeesFartherThanItHears) {
  struct {
    Vector3 At;
    bool IsNoticed;
  } cases[] = {
      {{0, 0, -11.9f}, true},   // looks at him
      {{0, 0, -12.1f}, false},  // too far
      {{0, 0, 8.9f}, true},     // behind its back
      {{0, 0, 9.6f}, false},
  };
  for (const auto& one : cases) {
    ecs::GameEntity& beetle = Puppet(one.At);
    EXPECT_EQ(Is("find target", beetle), one.IsNoticed) << one.At.Z;
    EXPECT_EQ(beetle.hasTarget(), one.IsNoticed) << one.At.Z;
  }
  EXPECT_TRUE(Is("is target in look range", Hunter({0, 0, -5})));
  EXPECT_FALSE(Is("is target in look range", Hunter({0, 0, 5})));
}

TEST_F(TasksTest, DoesNotFollowADeadPlayer) {
  ecs::GameEntity& beetle = Hunter({0, 0, 5});
  EXPECT_TRUE(Is("is target available", beetle));
  Player().isPlayerDead(true);
  EXPECT_FALSE(Is("is target available", beetle));
  EXPECT_FALSE(Is("set target player", beetle));
  // The refusal leaves the old target in place, so having a target does not mean that it can still
  // be hunted.
  EXPECT_TRUE(beetle.hasTarget());
}

TEST_F(TasksTest, WalksInStridesOfTenMetres) {
  ecs::GameEntity& beetle = Puppet({0, 0, 0});
  EXPECT_EQ(Do("move to end point", beetle), Status::Failure);
  // The end point is 30 m away, but the desired position is set just 10 m ahead.
  beetle.AddEndPoint(Vector3{0, 0, 30});
  EXPECT_EQ(Do("move to end point", beetle), Status::Continue);
  EXPECT_EQ(beetle.aiDesiredPosition().Value, (Vector3{0, 0, 10}));
  EXPECT_FALSE(Is("move stopped", beetle));
  // The puppet itself stays at the origin. At 0.5 m it still has to walk, at 0.49 m it has
  // arrived, and the height of 3 m is left out of the distance.
  beetle.ReplaceEndPoint(Vector3{0, 3, 0.5f});
  EXPECT_EQ(Do("move to end point", beetle), Status::Continue);
  beetle.ReplaceEndPoint(Vector3{0, 3, 0.49f});
  EXPECT_EQ(Do("move to end point", beetle), Status::Success) << "heights do not count";
  EXPECT_TRUE(Is("stop move", beetle));
  EXPECT_FALSE(beetle.hasEndPoint());
  EXPECT_TRUE(Is("move stopped", beetle));
}

TEST_F(TasksTest, StrikesOnlyWhenNothingStandsBetween) {
  ecs::GameEntity& beetle = Hunter({0, 0, -1.8f});
  EXPECT_EQ(Do("attack", beetle), Status::Failure) << "without a weapon";
  beetle.AddLookHeight(0.6f);
  beetle.AddWeapon(&Settings().Get<core::settings::WeaponBase>().Get(ecs::ObjectType::BeetleMandibles));
  EXPECT_TRUE(Is("is target in attack distance", beetle));
  // The wall is between the beetle at -1.8 and the player at 0, so the target is in reach but the
  // blow is blocked.
  engine::scene::Object& wall = Box({0, 1, -0.9f}, {2, 2, 0.1f});
  EXPECT_EQ(Do("attack", beetle), Status::Failure);
  wall.Destroy();
  EXPECT_EQ(Do("attack", beetle), Status::Success);
  EXPECT_EQ(beetle.aiAttack().Uid, Player().uid().Value);
  // The attack set by the call before is still on the entity, so no second one is begun.
  EXPECT_EQ(Do("attack", beetle), Status::Continue) << "one blow after the other";
}

TEST_F(TasksTest, StopsToAimAndTurnsUntilItFacesTheTarget) {
  ecs::GameEntity& beetle = Hunter({-3, 0, 0});
  beetle.AddAiDesiredPosition(Vector3{9, 0, 9});
  // The player is at a right angle to its look. Aiming fails for now but has already taken away
  // the desired position, which stops the walk.
  EXPECT_EQ(Do("aiming", beetle), Status::Failure);
  EXPECT_FALSE(beetle.hasAiDesiredPosition());
  for (int i = 0; i < 15; ++i) {
    RunFrame();
    Do("look to target", beetle);
    // The task turns the rotation. The look direction is brought up to date by hand, so that
    // aiming sees the turn.
    beetle.ReplaceLookDirection(beetle.rotation().Value * Vector3::Forward());
  }
  EXPECT_EQ(Do("aiming", beetle), Status::Success);
}

TEST_F(TasksTest, KnowsItsLair) {
  ecs::GameEntity& oasis = game::CreateEnvironment(Game, Uids, "Oasis", {50, 0, 0}, {});
  ecs::GameEntity& beetle = Hunter({52, 0, 0});
  EXPECT_FALSE(Is("stay in lair zone", beetle)) << "it has none";
  EXPECT_FALSE(Is("target in lair zone", beetle));
  // With an owner but no bounds yet, a beetle 2 m from the oasis counts as at home.
  beetle.AddOwner(oasis.uid().Value);
  EXPECT_TRUE(Is("stay in lair zone", beetle));
  EXPECT_TRUE(Is("wander around home", beetle));
  const float away = (beetle.endPoint().Value - Vector3{50, 0, 0}).Length();
  EXPECT_LE(away, 10);

  // The box reaches 1 m from the middle of the oasis, and the beetle is 2 m away.
  oasis.AddBounds(engine::Bounds{{}, {2, 2, 2}});
  EXPECT_FALSE(Is("stay in lair zone", beetle));
  // Bounds are relative to the oasis: 50 - 50 = 0, which is where the player stands.
  oasis.ReplaceBounds(engine::Bounds{{-50, 0, 0}, {2, 2, 2}});
  EXPECT_TRUE(Is("target in lair zone", beetle));
  // Way points are relative as well, so {7, 0, 0} becomes {57, 0, 0}. The choice is random, hence
  // the ten tries.
  oasis.AddWayPoints(std::vector<Vector3>{{7, 0, 0}, {0, 0, 7}});
  for (int i = 0; i < 10; ++i) {
    Do("wander around home", beetle);
    EXPECT_THAT(beetle.endPoint().Value, testing::AnyOf(Vector3{57, 0, 0}, Vector3{50, 0, 7}));
  }
}

TEST_F(TasksTest, DiesOnce) {
  ecs::GameEntity& beetle = Puppet({0, 0, 5});
  beetle.AddHealth(0.5f);
  EXPECT_FALSE(Is("no health condition", beetle));
  beetle.ReplaceHealth(0.0f);
  EXPECT_TRUE(Is("no health condition", beetle));
  EXPECT_EQ(Do("dead", beetle), Status::Continue);
  // The dead enemy stays in this task, but the request to turn it into a drop container is made
  // once.
  EXPECT_EQ(Do("dead", beetle), Status::Continue);
  EXPECT_EQ(Action.GetGroup(ecs::ActionMatcher::SetEnemyAsDropContainer()).Count(), 1);
}

TEST_F(TasksTest, ComesUpOnlyWhereNoDuneIs) {
  ecs::GameEntity& seeker = Puppet({0, -100, 0}, ecs::EEnemyType::Seeker);
  EXPECT_EQ(Do("listen noise", seeker), Status::Failure) << "there is none at all";
  // This dune covers Z from -17 to -14, and with it the place 15 m behind the player. The Seeker
  // comes up 1 m beyond its far edge.
  Box({0, 1, -15.5f}, {4, 2, 3}, core::layers::Ground);
  EXPECT_TRUE(Is("appear", seeker));
  EXPECT_NEAR(seeker.position().Value.Z, -18, 0.1f);

  // Now the dune reaches from -23 to -11 and is 30 m wide. No free place is found, and the Seeker
  // must stay where it was below the sand.
  Box({0, 1, -17}, {30, 2, 12}, core::layers::Ground);
  seeker.ReplacePosition(Vector3{0, -100, 0});
  EXPECT_EQ(Do("appear", seeker), Status::Failure);
  EXPECT_EQ(seeker.position().Value.Y, -100);
}

}  // namespace
}  // namespace game::world
