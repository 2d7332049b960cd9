/*
 * Plays a small motion on a guard with one moving part and checks both the pose and the events it
 * sends. Flags, numbers and triggers choose the state; Run then advances the clock in fixed steps
 * and updates the world, which moves the arm. What the animator reports is gathered in Told, and
 * the tests clear it to look at one stretch of time alone.
 */
#include "engine/animation/Animator.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "engine/animation/Curve.h"
#include "engine/scene/World.h"

namespace engine::animation {
namespace {

using testing::ElementsAre;

TEST(CurveTest, GoesStraightBetweenItsPointsAndStaysLevelBeyondThem) {
  // Time 1 lies halfway between 10 and 20 and gives 15; time 3 lies halfway between 20 and 0 and
  // gives 10.
  const Curve curve{{{0, 10}, {2, 20}, {4, 0}}};
  EXPECT_EQ(curve.At(-5), 10);
  EXPECT_EQ(curve.At(1), 15);
  EXPECT_EQ(curve.At(3), 10);
  EXPECT_EQ(curve.At(9), 0);
}

struct AnimatorTest : testing::Test {
  AnimatorTest() {
    // The order matters: a state further down interrupts those above it, as Dead does with Attack.
    // Idle has no condition and is what remains when nothing else holds. Where Blend is 0 the pose
    // can be checked without a transition mixed in.
    Guard.States = {
        {"Idle", {.Length = 2, .Loop = true}},
        {"Walk", {.While = "Y", .Length = 1, .Loop = true, .Hit = 0.9f}},
        {"Attack",
         {.When = "Attack",
          .Length = 1,
          .Blend = 0,
          .Hit = 0.4f,
          .Parts = {{"arm", {.Turn = {{0, 0, 0, 0}, {1, 90, 0, 0}}}}}}},
        {"Flinch",
         {.When = "Hurt",
          .Length = 0.2f,
          .OnTop = true,
          .Parts = {{"arm", {.Move = {{0, 0, 0, 0}, {0.1f, 1, 0, 0}, {0.2f, 0, 0, 0}}}}}}},
        {"Dead",
         {.While = "Die",
          .Length = 1,
          .Blend = 0,
          .Parts = {{"arm", {.Move = {{0, 0, 0, 0}, {1, 0, -1, 0}}}}}}},
    };
    scene::Object& body = World.Create("guard");
    Arm = &World.Create("arm", &body);
    // Moves are added to this resting place, so the arm of the dead guard sinks from 1 to 0.
    Arm->SetLocalPosition({0, 1, 0});
    Guardian = &body.Add<Animator>(Clock, Guard);
    Listening = Guardian->OnState().On([this](const StateEvent& event) {
      // Indexed by the value of Change, so the order must follow that enum.
      constexpr const char* names[] = {"enters ", "hits in ", "leaves "};
      Told.push_back(names[static_cast<int>(event.Change)] + event.Name);
    });
  }
  void Run(float seconds) {
    // The small slack keeps rounding errors in the summed time from adding one more step.
    for (float t = 0; t < seconds - 0.001f; t += Clock::FixedStep) {
      Clock.Advance(Clock::FixedStep);
      World.Update();
    }
  }

  engine::Clock Clock;
  scene::World World;
  Motion Guard;
  scene::Object* Arm;
  Animator* Guardian;
  std::vector<std::string> Told;
  // Declared last, so the subscription ends before the list it writes to is destroyed.
  Subscription Listening;
};

TEST_F(AnimatorTest, ATriggeredStateHitsOnceAndGoesBackToWhatHolds) {
  Guardian->SetNumber(Animator::Id("Y"), 0.5f);
  Run(0.1f);
  EXPECT_TRUE(Guardian->IsPlaying("Walk"));
  Told.clear();
  Guardian->SetTrigger(Animator::Id("Attack"));
  Run(0.5f);
  // Half of a turn of 90 degrees in one second; the tolerance leaves room for a step or so.
  EXPECT_NEAR(Arm->LocalRotation().EulerAngles().X, 45, 3);
  Run(1);
  EXPECT_THAT(Told,
              ElementsAre("leaves Walk", "enters Attack", "hits in Attack", "leaves Attack", "enters Walk"));

  Guardian->SetTrigger(Animator::Id("Attack"));
  Run(0.3f);
  Told.clear();
  Guardian->SetTrigger(Animator::Id("Attack"));
  // Without a new beginning the blow would now be 0.6 in and past its hit at 0.4. Begun again it
  // is only at 0.3, so no hit is told.
  Run(0.3f);
  EXPECT_THAT(Told, ElementsAre("leaves Attack", "enters Attack")) << "it begins again";
}

TEST_F(AnimatorTest, ARepeatedStateHitsInEachRound) {
  Guardian->SetNumber(Animator::Id("Y"), 0.5f);
  Run(2);
  // Two rounds of one second each pass 0.9 once. Starting a new round counts neither as leaving
  // nor as entering.
  EXPECT_THAT(Told, ElementsAre("enters Idle", "leaves Idle", "enters Walk", "hits in Walk", "hits in Walk"));
}

TEST_F(AnimatorTest, AStateOnTopAddsToAnotherAndBreaksNothingOff) {
  Guardian->SetTrigger(Animator::Id("Attack"));
  Run(0.2f);
  Told.clear();
  Guardian->SetTrigger(Animator::Id("Hurt"));
  EXPECT_TRUE(Guardian->IsPlaying("Flinch"));
  // Flinch is now at its peak of 1 while the attack, at 0.3, has turned the arm by about 27
  // degrees: both show at once.
  Run(0.1f);
  EXPECT_TRUE(Guardian->IsPlaying("Attack"));
  EXPECT_GT(Arm->LocalPosition().X, 0.5f);
  EXPECT_GT(Arm->LocalRotation().EulerAngles().X, 20);
  Run(0.2f);
  EXPECT_FALSE(Guardian->IsPlaying("Flinch"));
  EXPECT_EQ(Arm->LocalPosition().X, 0);
  // The state on top sends no events of its own, and the attack below runs on to its hit.
  EXPECT_THAT(Told, ElementsAre("hits in Attack"));
}

TEST_F(AnimatorTest, ALaterStateInterruptsAndKeepsItsLastPose) {
  Guardian->SetTrigger(Animator::Id("Attack"));
  Run(0.2f);
  Guardian->SetFlag(Animator::Id("Die"), true);
  Run(2);
  // Dead still holds, so this trigger starts no attack, even though the motion of Dead ended a
  // second ago.
  Guardian->SetTrigger(Animator::Id("Attack"));
  Run(1);
  EXPECT_THAT(Told,
              ElementsAre("enters Idle", "leaves Idle", "enters Attack", "leaves Attack", "enters Dead"));
  EXPECT_NEAR(Arm->LocalPosition().Y, 0, 0.001f);
  Guardian->SetFlag(Animator::Id("Die"), false);
  Run(1);
  EXPECT_NEAR(Arm->LocalPosition().Y, 1, 0.001f);
}

TEST_F(AnimatorTest, WhatIsSwitchedOffInMidBlowHasLeftIt) {
  Guardian->SetTrigger(Animator::Id("Attack"));
  Run(0.2f);
  Told.clear();
  Guardian->Owner().SetActive(false);
  // The events come at once, without another update, so a listener is not left in the middle of a
  // blow.
  EXPECT_THAT(Told, ElementsAre("leaves Attack", "enters Idle"));

  Guardian->Owner().SetActive(true);
  // A trigger set just before switching off is forgotten and does not start an attack afterwards.
  Guardian->SetTrigger(Animator::Id("Attack"));
  Guardian->Owner().SetActive(false);
  Guardian->Owner().SetActive(true);
  Run(0.1f);
  EXPECT_TRUE(Guardian->IsPlaying("Idle"));
}

}  // namespace
}  // namespace engine::animation
