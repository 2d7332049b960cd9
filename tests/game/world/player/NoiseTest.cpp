/*
 * Checks how loud a player's deed is and which things near him are marked. The helper adds a deed
 * to the Action context, runs one frame, and then sums and destroys the temporary noise entities,
 * so a second call hears nothing of the first.
 */
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/game/Location.h"
#include "ecs/model/game/Noise.h"
#include "game/world/PlayerWorld.h"

namespace game::world {
namespace {

using ecs::EPlayerAction;

struct NoiseTest : PlayerWorld {
  NoiseTest() {
    Sand();
    Box({0, 0, 0}, {6, 0.2f, 6}, core::layers::Floor);
    Begin({10, 0.2f, 0});
    Run(0.5f);
  }

  // What can be heard of one deed.
  float Noise(EPlayerAction action, float coeff = 1) {
    Action.CreateEntity().AddPlayerAction(action, coeff);
    RunFrame();
    EXPECT_EQ(Action.Count(), 0) << "the deed is done";
    float heard = 0;
    for (ecs::GameEntity& noise : Game.GetGroup(ecs::GameMatcher::Temp())) {
      EXPECT_EQ(noise.position().Value, At());
      heard += noise.noise().Value;
      noise.Destroy();
    }
    return heard;
  }
};

TEST_F(NoiseTest, IsAsLoudAsTheDeedAndThePlace) {
  EXPECT_FLOAT_EQ(Noise(EPlayerAction::Harvest), 3);
  // A whole Move counts 0.35 here, so a coefficient of 0.5 gives 0.175.
  EXPECT_FLOAT_EQ(Noise(EPlayerAction::Move, 0.5f), 0.175f);

  ecs::GameEntity& oasis = game::CreateEnvironment(Game, Uids, "Oasis", {10, 0, 0}, {});
  Player().AddLocation(oasis.uid().Value);
  EXPECT_EQ(Noise(EPlayerAction::Harvest), 0) << "the place has no noise of its own";
  oasis.AddNoise(2.0f);
  // The place multiplies the deed: 3 times 2 is 6.
  EXPECT_FLOAT_EQ(Noise(EPlayerAction::Harvest), 6);

  // The deck reaches 3 to either side of the origin, so this puts him on it, while x = 10 was
  // sand.
  Put({0, 0.3f, 0});
  Run(0.2f);
  EXPECT_EQ(Noise(EPlayerAction::Harvest), 0) << "nothing is heard on deck";
}

TEST_F(NoiseTest, IsNotMadeWithoutAPlayer) {
  Player().Destroy();
  Action.CreateEntity().AddPlayerAction(EPlayerAction::Collect, 1.0f);
  RunFrame();
  EXPECT_EQ(Action.Count(), 0);
  EXPECT_TRUE(Game.GetGroup(ecs::GameMatcher::Temp()).IsEmpty());
}

TEST_F(NoiseTest, ThingsWithinReachGlow) {
  const auto thing = [this](float away) -> ecs::GameEntity& {
    ecs::GameEntity& stone = Game.CreateEntity();
    stone.AddPosition(At() + engine::Vector3{away, 0, 0});
    stone.isItem(true);
    stone.isCanBeInteracted(true);
    stone.isInstantiate(true);
    return stone;
  };
  // Reach ends between 3.4 and 3.6, so the two stones lie just on either side of it.
  ecs::GameEntity& near = thing(3.4f);
  ecs::GameEntity& far = thing(3.6f);
  Run(0.6f);
  EXPECT_TRUE(near.isNearbyPlayer());
  EXPECT_FALSE(far.isNearbyPlayer());
  Input.ReplaceStick(engine::Vector2{1, 0});
  Run(1);
  Input.ReplaceStick(engine::Vector2{-1, 0});
  EXPECT_TRUE(far.isNearbyPlayer());
  Run(3);
  EXPECT_FALSE(far.isNearbyPlayer()) << "he has gone";
}

}  // namespace
}  // namespace game::world
