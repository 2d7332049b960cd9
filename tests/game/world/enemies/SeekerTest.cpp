/*
 * Follows a Seeker from the noise that calls it up, through hunting and waiting, to hiding, waking
 * or death. The fixture stands the player on the sand beside a small deck, since noise gathers
 * there. Tests make noise through the fixture, run the world for a while, and then read the state,
 * sound and visibility of the first AI entity. Moving the player onto the deck is what makes the
 * Seeker give up.
 */
#include "core/storage/IInGameSettingsService.h"
#include "ecs/model/EAiState.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Transform.h"
#include "engine/animation/Animator.h"
#include "engine/physics/Collider.h"
#include "game/world/EnemyWorld.h"
#include "game/world/GameSignals.h"
#include "game/world/INoiseService.h"

namespace game::world {
namespace {

using ecs::EAiState;

struct SeekerTest : EnemyWorld {
  SeekerTest() {
    Sand();
    Box({0, 0, 0}, {6, 0.2f, 6}, core::layers::Floor);
    Begin({20, 0.1f, 0});
    Run(0.2f);
    // The subscription is declared after the counter, so it is dropped first and can't write to a
    // counter that is gone.
    _appeared = Signals.On<signals::SignalSeekerAppear>([this](const auto&) { ++Appeared; });
  }
  void MakeNoise(float value) {
    game::CreateTempNoise(Game, At(), value);
    Run(0.2f);
  }
  float Noise() { return Scene.Get<INoiseService>().GetTotalNoise().NoiseValue; }
  // A dead Seeker is counted too as long as its entity exists.
  int Seekers() { return Game.GetGroup(ecs::GameMatcher::Ai()).Count(); }
  // Needs at least one AI entity, since the result of First() is dereferenced unchecked.
  ecs::GameEntity& Seeker() { return *Game.GetGroup(ecs::GameMatcher::Ai()).First(); }
  bool IsSeen() { return Seeker().transform().Value->IsActive(); }
  EAiState State() { return Seeker().aiState().Value; }
  bool IsHeard() {
    // Each call draws one more step of sound, so waiting for sound or silence has to call this
    // once per frame.
    Audio.Poll(engine::Clock::FixedStep);
    return std::ranges::any_of(Audio.Swallowed(), [](float sample) { return sample != 0; });
  }

  int Appeared = 0;

 private:
  engine::Subscription _appeared;
};

TEST_F(SeekerTest, ComesUpBehindALoudPlayer) {
  MakeNoise(60);
  // 60 + 39.5 = 99.5 is just short of the 100 that calls the Seeker. The half unit below fills it
  // up.
  MakeNoise(39.5f);
  EXPECT_EQ(Seekers(), 0);
  MakeNoise(0.5f);
  ASSERT_EQ(Seekers(), 1);
  EXPECT_EQ(Appeared, 1);
  ASSERT_TRUE(RunUntil([&] { return IsSeen(); }, 1));
  const engine::Vector3 way = Seeker().position().Value - At();
  EXPECT_NEAR(way.Length(), 15, 0.5f);
  // 180 degrees would be exactly behind his back.
  EXPECT_GT(Angle(way, Player().lookDirection().Value), 175);
  EXPECT_EQ(Noise(), 100) << "the meter shows that he is hunted";

  MakeNoise(100);
  EXPECT_EQ(Seekers(), 1) << "there is only one";
  Seeker().ReplaceHealth(0.0f);
  Run(0.2f);
  ASSERT_TRUE(Seeker().isDead());
  EXPECT_EQ(Noise(), 0);
  MakeNoise(100);
  EXPECT_EQ(Seekers(), 2) << "until it is dead";
}

TEST_F(SeekerTest, WaitsForAPlayerOnDeckAndSinksAway) {
  MakeNoise(100);
  ASSERT_TRUE(RunUntil([&] { return IsSeen() && State() == EAiState::Move; }, 1));
  Run(2);
  // Back on the deck, out of the Seeker's reach.
  Put({0, 0.2f, 0});
  ASSERT_TRUE(RunUntil([&] { return State() == EAiState::Wait; }, 1));
  EXPECT_TRUE(RunUntil(
      [&] { return Seeker().transform().Value->Get<engine::animation::Animator>()->IsPlaying("Roar"); }, 10));
  EXPECT_TRUE(IsHeard());
  auto& wishes = Scene.Get<core::IInGameSettingsService>().Settings();
  wishes.SoundFxEnabled = false;
  EXPECT_TRUE(RunUntil([&] { return !IsHeard(); }, 0.3f)) << "the player wants no sounds";
  wishes.SoundFxEnabled = true;
  ASSERT_TRUE(RunUntil([&] { return State() == EAiState::Hide; }, 12.5f));
  EXPECT_TRUE(IsSeen()) << "it sinks";
  EXPECT_EQ(Noise(), 0);
  Run(1.1f);
  EXPECT_FALSE(IsSeen());
  EXPECT_FALSE(Seeker().isOnGround()) << "the sand would carry it away";
  RunUntil([&] { return !IsHeard(); }, 5);  // the last roar fades
  // Here the full 20 seconds must pass in silence for the test to succeed.
  EXPECT_FALSE(RunUntil([&] { return IsHeard(); }, 20)) << "nothing roars below the sand";

  Put({20, 0.1f, 0});
  // The hidden Seeker is used again instead of a second one being made, as the count below shows.
  MakeNoise(100);
  ASSERT_TRUE(RunUntil([&] { return IsSeen(); }, 1)) << "it can be woken again";
  for (const auto* collider : Seeker().transform().Value->GetBelow<engine::physics::Collider>())
    EXPECT_TRUE(collider->IsEnabled()) << "and hit again";
  EXPECT_EQ(Seekers(), 1);

  ASSERT_TRUE(RunUntil([&] { return State() == EAiState::Move && IsHeard(); }, 2));
  Seeker().ReplaceHealth(0.0f);
  RunUntil([&] { return !IsHeard(); }, 5);
  EXPECT_FALSE(RunUntil([&] { return IsHeard(); }, 5)) << "the dead do not slither";
}

TEST_F(SeekerTest, IsNotSeenAtTheStartOfAGameInWhichItHides) {
  Enemy(ecs::EEnemyType::Seeker, {25, 0, 0}).AddAiState(EAiState::Hide);
  // IsSeen() reads the transform, which is there only after the world has run.
  ASSERT_TRUE(RunUntil([&] { return Seeker().hasTransform(); }, 1));
  EXPECT_FALSE(IsSeen());
}

// Enemies can't walk on the deck.
TEST_F(SeekerTest, ComesUpBesideADeckThatStandsBehindThePlayer) {
  ecs::GameEntity& deck = game::CreateFurnitureContainer(Game, Uids);
  deck.ReplaceBounds(engine::Bounds{{0, 1, 0}, {8, 5, 8}});
  const engine::Vector3 back = -Player().lookDirection().Value;
  for (const float distance : {14.0f, 17.0f, 20.0f}) {
    // The deck reaches 4 m from the origin. A place 15 m behind the player would be 1 m past its
    // middle at 14, 2 m before it at 17, and 5 m before it, just clear of the edge, at 20.
    Put(back * -distance + engine::Vector3{0, 0.1f, 0});
    MakeNoise(100);
    ASSERT_TRUE(RunUntil([&] { return IsSeen(); }, 1)) << distance;
    const engine::Vector3 at = Seeker().position().Value;
    EXPECT_GT(std::max(std::abs(at.X), std::abs(at.Z)), 4.9f) << "the player is " << distance << " m away";
    EXPECT_GT(Angle(at - At(), Player().lookDirection().Value), 140) << "still behind his back";
    // While one lives, more noise calls no other, so it must go before the next distance is tried.
    Seeker().Destroy();
    Run(0.2f);
  }
}

}  // namespace
}  // namespace game::world
