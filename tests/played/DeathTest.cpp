/*
 * Lets the player die at awkward moments and checks that he wakes on the deck, on his feet and
 * free to move. Die sends one great loss of health, and the tests then wait until the label of the
 * ended game has gone. Positions near the origin serve as the place to wake up, wherever he died.
 */
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Health.h"
#include "game/GameExtensions.h"
#include "game/building/IFurnitureFactory.h"
#include "played/PlayedGame.h"

namespace app {
namespace {

using engine::Vector3;

struct DeathTest : PlayedGame {
  ecs::GameEntity& Player() { return *Get<ecs::GameContext>().playerEntity(); }
  void Die() {
    // Full health is 100, so a loss of 1000 kills him whatever he has left.
    Get<ecs::ActionContext>().CreateEntity().AddChangeHealth(Player().uid().Value, -1000);
    Wait(0.1f);
  }
  // The pointer from Find becomes a bool, so a name that is not found gives false.
  bool IsShown(std::string_view panel) { return Game->World().Find(panel); }
};

// In the air, in the middle of a jump, and with his hands in the bag.
TEST_F(DeathTest, ThePlayerLiesStillAndWakesOnTheLandedDeckWithAllControls) {
  Wait(14);
  Press(Key::Space);
  Wait(0.3f);
  Press(Key::Tab);
  Die();
  EXPECT_TRUE(IsShown("GameEndedOnlyLabelView"));
  EXPECT_FALSE(IsShown("InventoryView"));
  Wait(1.5f);
  // Taken once he has come to rest. From here he may move less than 0.05, though a key to walk is
  // held for a second.
  const Vector3 fallen = At("Player");
  Press(Key::Escape);
  Hold(Key::A, 1);
  EXPECT_LT(Distance(At("Player"), fallen), 0.05f);

  Wait(2);
  EXPECT_FALSE(IsShown("GameEndedOnlyLabelView"));
  EXPECT_EQ(Player().health().Value, 100);
  EXPECT_LT(Distance(At("Player"), {1.5f, 0.1f, 0}), 0.01f);
  // Cleared so that the jump before his death can't count. Reaching 2 again shows that he jumps as
  // high as he should.
  Highest = 0;
  Press(Key::Space);
  Wait(1.5f);
  EXPECT_NEAR(Highest, 2, 0.1f);
  Hold(Key::W, 1);
  // A second of walking takes him from X 1.5 to -2.5, about 4 units, so anything in his way would
  // show in the distance.
  EXPECT_LT(Distance(At("Player"), {-2.5f, 0.1f, 0}), 0.3f) << "nothing stands before him";
}

// The deck comes down with all that stands on it in the moment when the place to wake up is looked for.
TEST_F(DeathTest, OnADeckThatIsBuiltFullHeWakesWhereHeCanWalk) {
  using Cell = ecs::ConstructionPlace;
  for (const Cell cell :
       {Cell{1, 1, 1}, {-1, 1, 1}, {1, 1, -1}, {-1, 1, -1}, {2, 1, 0}, {-2, 1, 0}, {0, 1, -2}})
    Get<game::building::IFurnitureFactory>().Create(ecs::ObjectType::Furnace, cell, {});
  Wait(10);
  // The deck has to be in the air when he dies, otherwise it would not come down while his place
  // is looked for.
  ASSERT_GT(At("FurnitureContainer").Y, 5);
  Die();
  Wait(4);
  const Vector3 woken = At("Player");
  EXPECT_NEAR(woken.Y, 0.1f, 0.01f);
  EXPECT_LT(woken.Flat().Length(), 2) << "the one free place is behind the burner";
  Hold(Key::W, 0.5f);
  EXPECT_GT(Distance(At("Player"), woken), 0.5f);
}

// The ground carries him on while the balloon flies without him.
TEST_F(DeathTest, TheSandIsLongerThanHisWayUntilHeDies) {
  Wait(10);
  // Sets him down just short of 70, looking far along Z, so that the key held below takes him
  // straight out over the sand.
  game::MoveAtOnce(Player(), {0, 0.2f, 69});
  LookAt({0, 2, 1000});
  Get<engine::input::Input>().Press(Key::W);
  float lowest = 0, farthest = 0;
  // Ends when he has been beyond 70 and is back before it, which happens as he wakes on the deck.
  // The first half keeps the loop going at the start, when he still stands at 69.
  while (farthest < 70 || At("Player").Z > 70) {
    Wait(0.1f);
    lowest = std::min(lowest, At("Player").Y);
    farthest = std::max(farthest, At("Player").Z);
  }
  EXPECT_GT(farthest, 180);
  // His lowest point tells whether there was ground under him all the way; without it he would
  // have fallen.
  EXPECT_GT(lowest, -0.1f);
}

TEST_F(DeathTest, HeWakesOnHisFeet) {
  Die();
  while (IsShown("GameEndedOnlyLabelView")) Game->RunFrame();
  const engine::scene::Object& head = *Game->World().Find("Head");
  // Copies from the first frame without the label. The head is a reference and moves on, so half a
  // second later it can be compared with them.
  const engine::Quaternion look = head.Rotation();
  const Vector3 eyes = head.Position();
  EXPECT_NEAR((look * Vector3::Up()).Y, 1, 0.01f) << "the deck would whirl round him";
  Wait(0.5f);
  EXPECT_LT(Angle(look * Vector3::Forward(), head.Forward()), 1);
  EXPECT_LT(Distance(eyes, head.Position()), 0.02f);
}

}  // namespace
}  // namespace app
