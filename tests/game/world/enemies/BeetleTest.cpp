/*
 * Sets beetles on a player on open sand and watches them notice, approach, strike, flee and die. A
 * test usually builds its obstacles, calls Begin to place the player, adds a beetle and runs
 * frames until a condition holds or time is up. The start of an attack shows as an AiAttack
 * component on the beetle, and a blow that lands shows later as a ChangeHealth action. Several
 * tests work in the gap between the two.
 */
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/EAiState.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/action/SetEnemyAsDropContainer.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/game/AiAttack.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/EndPoint.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Target.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/WayPoints.h"
#include "engine/animation/Animator.h"
#include "engine/base/Log.h"
#include "engine/navigation/NavigationObstacle.h"
#include "game/world/EnemyWorld.h"

namespace game::world {
namespace {

using ecs::ActionMatcher;
using ecs::EAiState;
using engine::Vector3;

struct BeetleTest : EnemyWorld {
  BeetleTest() { Sand(); }

  bool IsPlaying(ecs::GameEntity& enemy, const char* state) {
    return enemy.transform().Value->Get<engine::animation::Animator>()->IsPlaying(state);
  }
  float Away(ecs::GameEntity& enemy) { return Distance(enemy.position().Value, At()); }
  // The actions are not cleared away during a test, so this counts the blows since its start.
  int Blows() { return Action.GetGroup(ActionMatcher::ChangeHealth()).Count(); }

  // Taken after EnemyWorld has been set up, so tests compare against this value and see only
  // errors that came later.
  const int ErrorsBefore = engine::LoggedErrorCount();
};

TEST_F(BeetleTest, NoticesThePlayerFindsItsWayRoundARockAndStrikes) {
  engine::scene::Object& rock = Box({0, 0.5f, 4}, {5, 1, 1});
  Begin({0, 0.1f, 0});
  ecs::GameEntity& beetle = Beetle({0, 0, 8});
  ASSERT_TRUE(RunUntil([&] { return beetle.hasTarget(); }, 2)) << "it hears him behind its back";

  // Larger than the first distance, which is 8 - 4 = 4, so the first check replaces it. A straight
  // path to the player would bring the value down to about 0.
  float nearestToRock = 9;
  ASSERT_TRUE(RunUntil(
      [&] {
        nearestToRock = std::min(nearestToRock, (beetle.position().Value - rock.Position()).Flat().Length());
        return beetle.hasAiAttack();
      },
      8));
  EXPECT_GT(nearestToRock, 1) << "not through it";
  EXPECT_LT(Away(beetle), 2.1f);
  EXPECT_LT(Angle(beetle.lookDirection().Value, At() - beetle.position().Value), 10);

  // The attack has begun but has not hit yet. The blow must follow within 0.6 seconds.
  EXPECT_EQ(Blows(), 0) << "the player sees it coming";
  ASSERT_TRUE(RunUntil([&] { return Blows() > 0; }, 0.6f));
  EXPECT_EQ(Action.GetGroup(ActionMatcher::ChangeHealth()).First()->changeHealth().Delta, -8);
  EXPECT_EQ(Signal.GetGroup(ecs::SignalMatcher::SignalDamage()).Count(), 1);
  EXPECT_LT(Angle(beetle.lookDirection().Value, At() - beetle.position().Value), 10);
  Run(5);
  EXPECT_GE(Blows(), 4) << "one after the other";
  EXPECT_EQ(engine::LoggedErrorCount(), ErrorsBefore);
}

TEST_F(BeetleTest, StrikesAPlayerWhoTouchesIt) {
  Begin({0, 0.1f, 0});
  Beetle({0, 0, 0.5f});
  EXPECT_TRUE(RunUntil([&] { return Blows() > 0; }, 2));
}

TEST_F(BeetleTest, StrikesAPlayerWhoStandsOnARock) {
  // The top of the rock is at 0.5 + 0.5 = 1, so the player stands a whole unit above the beetle's
  // ground.
  Box({0, 0.5f, 0}, {1.6f, 1, 1.6f});
  Begin({0, 1.1f, 0});
  Beetle({0, 0, 6});
  EXPECT_TRUE(RunUntil([&] { return Blows() > 0; }, 8));
}

TEST_F(BeetleTest, GoesRoundWhatStandsBetween) {
  // Spans -0.5 to 0.5 across the direct line. At 1.9 the beetle is already about as near as when
  // it attacks in the open, so only the obstacle makes it walk. It must have passed the edge at
  // 0.5 when the blow lands.
  Box({0, 0.5f, 1}, {1, 1, 0.3f});
  Begin({0, 0.1f, 0});
  ecs::GameEntity& beetle = Beetle({0, 0, 1.9f});
  ASSERT_TRUE(RunUntil([&] { return Blows() > 0; }, 5));
  EXPECT_GT(std::abs(beetle.position().Value.X), 0.5f);
  EXPECT_GT(Away(beetle), 1) << "and not into him";
}

TEST_F(BeetleTest, MissesAPlayerWhoStepsAside) {
  Begin({0, 0.1f, 0});
  ecs::GameEntity& beetle = Beetle({0, 0, 1.5f});
  ASSERT_TRUE(RunUntil([&] { return beetle.hasAiAttack(); }, 5));
  // Moved away between the start of the attack and its blow. The 0.8 seconds that follow are
  // longer than the 0.6 in which a blow lands elsewhere.
  Put({0, 0.1f, -4});
  Run(0.8f);
  EXPECT_EQ(Blows(), 0);
  EXPECT_TRUE(RunUntil([&] { return Blows() > 0; }, 5)) << "it comes after him";
}

TEST_F(BeetleTest, ABlowThatHasBegunEndsWithItsDeath) {
  Begin({0, 0.1f, 0});
  ecs::GameEntity& beetle = Beetle({0, 0, 1.5f});
  ASSERT_TRUE(RunUntil([&] { return beetle.hasAiAttack(); }, 5));
  beetle.ReplaceHealth(0.0f);
  Run(1);
  EXPECT_EQ(Blows(), 0);
}

TEST_F(BeetleTest, FlinchesHuntsItsAttackerAndDies) {
  Begin({0, 0.1f, 0});
  ecs::GameEntity& beetle = Beetle({0, 0, 30});
  // At 30 the beetle does not notice him by itself, so the hunt that follows comes from the hit
  // alone.
  Run(2);
  EXPECT_FALSE(beetle.hasTarget());

  beetle.isInteracted(true);
  // Either animation will do as an answer to the hit.
  ASSERT_TRUE(RunUntil([&] { return IsPlaying(beetle, "TakeDamage") || IsPlaying(beetle, "Defend"); }, 0.2f));
  beetle.isInteracted(false);
  const float before = Away(beetle);
  Run(3);
  EXPECT_LT(Away(beetle), before - 5) << "it comes from however far away";

  beetle.ReplaceHealth(0.0f);
  Run(1);
  EXPECT_TRUE(beetle.isDead());
  EXPECT_TRUE(IsPlaying(beetle, "Die"));
  // Taken once it lies dead; a body that still followed its path would leave this spot.
  const Vector3 grave = beetle.position().Value;
  Run(2);
  EXPECT_EQ(beetle.position().Value, grave);
  // Exactly one, although many frames have passed since its death.
  EXPECT_EQ(Action.GetGroup(ActionMatcher::SetEnemyAsDropContainer()).Count(), 1);
  EXPECT_EQ(engine::LoggedErrorCount(), ErrorsBefore);
}

TEST_F(BeetleTest, SquealsAtItsLastBlowAndNeverAgain) {
  Begin({0, 0.1f, 0});
  const Vector3 farAway = {0, 0, 30};
  // The listener sits where the beetle will be, far from the player, so that neither distance nor
  // a fight blurs what is heard.
  Audio.PlaceListener(farAway, {});
  // Listens for 30 frames and polls the sound by hand, since no phase of this world does it. One
  // sample above 0.01 is enough, and the loop still runs to its end, so the next call starts after
  // the squeal.
  const auto isHeard = [this] {
    bool isHeard = false;
    for (int frame = 0; frame < 30; ++frame) {
      RunFrame();
      Audio.Poll(Clock.DeltaTime());
      isHeard |=
          std::ranges::any_of(Audio.Swallowed(), [](float sample) { return std::abs(sample) > 0.01f; });
    }
    return isHeard;
  };
  ecs::GameEntity& beetle = Beetle(farAway);
  EXPECT_FALSE(isHeard());
  beetle.isInteracted(true);
  beetle.ReplaceHealth(0.0f);
  EXPECT_TRUE(isHeard());
  EXPECT_TRUE(beetle.isDead());
  EXPECT_FALSE(isHeard());

  // Marked dead before its first frame, so there is no moment of dying to be heard.
  Beetle(farAway).isDead(true);
  EXPECT_FALSE(isHeard()) << "it was dead when the game began";
}

TEST_F(BeetleTest, StopsHuntingAPlayerOnAFloor) {
  // The player stands on the Floor layer, unlike the rocks in other tests, which use the default
  // layer and do not protect him.
  Box({0, 0, 0}, {6, 0.2f, 6}, core::layers::Floor);
  Begin({0, 0.2f, 0});
  ecs::GameEntity& beetle = Beetle({0, 0, 8});
  Run(15);
  EXPECT_EQ(Blows(), 0);
  EXPECT_FALSE(beetle.hasAiAttack());

  ASSERT_TRUE(RunUntil([&] { return beetle.aiState().Value == EAiState::Idle; }, 30));
  beetle.isInteracted(true);
  Run(0.1f);
  EXPECT_EQ(beetle.aiState().Value, EAiState::Move) << "it does not stay where it is shot at";
  EXPECT_FALSE(beetle.hasTarget()) << "it flees";
}

// While a beetle is after the player, he can't open what dead ones have left.
TEST_F(BeetleTest, IsNotAfterAPlayerWhomItOnlySeesFromItsLair) {
  Begin({0, 0.1f, 0});
  ecs::GameEntity& lair = Game.CreateEntity();
  lair.AddUid(Uids.Next());
  lair.AddPosition(Vector3{0, 0, 9});
  // Measured from the lair at 9, the area runs from 3 to 15 in depth. The player at 0 is outside
  // it; moved to 4, he is inside and is attacked.
  lair.AddBounds(engine::Bounds{{0, 5, 0}, {12, 10, 12}});
  lair.AddWayPoints(std::vector<Vector3>{{-4, 0, -5}, {4, 0, -5}});
  ecs::GameEntity& beetle = Beetle({0, 0, 5});
  beetle.AddOwner(lair.uid().Value);
  EXPECT_FALSE(RunUntil([&] { return beetle.hasTarget(); }, 10));
  Put({0, 0.1f, 4});
  EXPECT_TRUE(RunUntil([&] { return Blows() > 0; }, 5));
}

// A very wide deck has no walkable ground near its middle.
TEST_F(BeetleTest, RunsOutFromUnderADeckThatHasLandedOnIt) {
  // The player is far off, so the beetle has no reason to run but the deck.
  Begin({0, 0.1f, -60});
  const engine::Bounds narrow{{0, 1, 0}, {10, 5, 10}}, wide{{0, 1, 0}, {40, 5, 40}};
  auto& deck = World.Create("Deck").Add<engine::navigation::NavigationObstacle>(
      Navigation, engine::navigation::NavigationObstacleSettings{});
  for (const engine::Bounds& area : {narrow, wide}) {
    deck.SetBox(area);
    ecs::GameEntity& beetle = Beetle({1, 0, 0});
    Vector3 last = beetle.position().Value;
    float longestStep = 0;
    // The time allowed grows with the way out: 10 / 2 / 3 + 1 is about 2.7 seconds for the narrow
    // deck and 40 / 2 / 3 + 1 about 7.7 for the wide one.
    EXPECT_TRUE(RunUntil(
        [&] {
          const Vector3 at = beetle.position().Value;
          // The exchange stores the new position and returns the old one, so this is the step of a
          // single frame. A jump to the edge would show as one long step.
          longestStep = std::max(longestStep, Distance(std::exchange(last, at), at));
          return !area.Contains(at);
        },
        area.Size.X / 2 / 3 + 1))
        << area.Size.X;
    EXPECT_LT(longestStep, 0.11f) << "it runs";
    beetle.isDestroyed(true);
    RunFrame();
  }
}

TEST_F(BeetleTest, GivesUpAPlaceThatItCannotReach) {
  Box({0, 0.5f, 5}, {4, 1, 4});
  Begin({0, 0.1f, -40});
  ecs::GameEntity& beetle = Beetle({0, 0, 0});
  Run(0.5f);
  const Vector3 goal = {0.5f, 0, 4};  // inside the rock
  beetle.ReplaceEndPoint(goal);
  // Having no goal for a moment is not enough; it must have chosen another one.
  EXPECT_TRUE(RunUntil([&] { return beetle.hasEndPoint() && beetle.endPoint().Value != goal; }, 10));
}

TEST_F(BeetleTest, WaitsForThePlayersFirstStep) {
  // The Begin of PlayerWorld leaves out the flag that EnemyWorld sets, so the player counts as not
  // having moved until the stick is pushed.
  PlayerWorld::Begin({0, 0.1f, 0});
  ecs::GameEntity& beetle = Beetle({0, 0, 8});
  Run(2);
  EXPECT_FALSE(beetle.hasTarget());
  Input.ReplaceStick(engine::Vector2{0, 1});
  Run(0.2f);
  EXPECT_TRUE(beetle.hasTarget());
}

TEST_F(BeetleTest, StandsStillWhileTheGameRests) {
  // The flag for the systems and the clock of the world are switched together, as pausing takes
  // both.
  const auto rest = [this](bool rests) {
    Game.isGamePaused(rests);
    Clock.LetWorldRest(rests);
  };
  Begin({0, 0.1f, 0});
  ecs::GameEntity& beetle = Beetle({0, 0, 8});
  Run(1);
  rest(true);
  RunFrame();
  // Read one frame after the pause begins, so that whatever this frame still moves is not held
  // against the beetle.
  const Vector3 at = beetle.transform().Value->Position();
  Run(2);
  EXPECT_EQ(beetle.transform().Value->Position(), at);
  rest(false);
  ASSERT_TRUE(RunUntil([&] { return beetle.hasAiAttack(); }, 5));
  rest(true);
  // Run waits on Clock.Time, which has to go on while the world rests, or this call would not
  // return.
  Run(2);
  EXPECT_EQ(Blows(), 0);
  rest(false);
  EXPECT_TRUE(RunUntil([&] { return Blows() > 0; }, 0.7f)) << "what has begun goes on";
}

}  // namespace
}  // namespace game::world
