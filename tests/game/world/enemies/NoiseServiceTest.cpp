/*
 * Makes short-lived noises on a small deck and on the sand, then checks how the noise service sums
 * them and lets them die down. The fixture puts the player on the deck, where noise fades. The
 * second test moves him off it, where noise stays and his steps add more.
 */
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/game/Noise.h"
#include "game/world/EnemyWorld.h"
#include "game/world/INoiseService.h"

namespace game::world {
namespace {

// On deck, and out of the Seeker's hearing.
struct NoiseServiceTest : EnemyWorld {
  NoiseServiceTest() {
    Sand();
    Box({0, 0, 0}, {6, 0.2f, 6}, core::layers::Floor);
    Begin({0, 0.2f, 0});
    Run(0.1f);
  }
  float Total() { return Scene.Get<INoiseService>().GetTotalNoise().NoiseValue; }
  int Count() { return Game.GetGroup(ecs::GameMatcher::Temp()).Count(); }
};

TEST_F(NoiseServiceTest, DiesDownOneAfterTheOther) {
  INoiseService& service = Scene.Get<INoiseService>();
  EXPECT_EQ(service.GetTotalNoise().LastNoiseEntity, nullptr);
  game::CreateTempNoise(Game, {}, 1);
  ecs::GameEntity& loudest = game::CreateTempNoise(Game, {}, 2);
  game::CreateTempNoise(Game, {}, 2);
  // This noise has no Temp mark, so its 50 is not in the total and does not fade.
  ecs::GameEntity& oasis = Game.CreateEntity();
  oasis.isOasis(true);
  oasis.AddNoise(50.0f);
  EXPECT_EQ(Total(), 5);
  EXPECT_EQ(service.GetTotalNoise().LastNoiseEntity, &loudest) << "the first of equals";

  // Two units go at once, oldest first: the 1 is used up and the first 2 is cut to 1, which leaves
  // 1 + 2 = 3.
  ASSERT_TRUE(RunUntil([&] { return Total() < 5; }, 1.1f));
  EXPECT_EQ(Total(), 3);
  EXPECT_EQ(Signal.GetGroup(ecs::SignalMatcher::SignalChangeNoise()).Count(), 1) << "the meter sinks as well";
  RunFrame();
  EXPECT_EQ(Count(), 2) << "the first is used up, the second in part";
  Run(1);
  EXPECT_EQ(Total(), 1);
  Run(1.1f);
  EXPECT_EQ(Count(), 0);
  EXPECT_EQ(oasis.noise().Value, 50);
}

TEST_F(NoiseServiceTest, StaysWhileThePlayerIsOnTheSandAndGrowsWithHisSteps) {
  Put({20, 0.1f, 0});
  Run(0.5f);
  game::CreateTempNoise(Game, {}, 3);
  Run(2.5f);
  EXPECT_EQ(Total(), 3) << "standing still makes no noise";
  Input.ReplaceStick(engine::Vector2{0, 1});
  Run(3);
  // Three seconds of walking add 3 * 0.35 = 1.05, and the tolerance allows for about one portion
  // of 0.35 more or less.
  EXPECT_NEAR(Total(), 3 + 3 * 0.35f, 0.36f);
}

}  // namespace
}  // namespace game::world
