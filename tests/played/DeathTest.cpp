#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/ChangeHealth.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Health.h"
#include "game/building/IFurnitureFactory.h"
#include "played/PlayedGame.h"

namespace app {
namespace {

using engine::Vector3;

struct DeathTest : PlayedGame {
  ecs::GameEntity& Player() { return *Get<ecs::GameContext>().playerEntity(); }
  void Die() {
    Get<ecs::ActionContext>().CreateEntity().AddChangeHealth(Player().uid().Value, -1000);
    Wait(0.1f);
  }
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
  const Vector3 fallen = At("Player");
  Press(Key::Escape);
  Hold(Key::A, 1);
  EXPECT_LT(Distance(At("Player"), fallen), 0.05f);

  Wait(2);
  EXPECT_FALSE(IsShown("GameEndedOnlyLabelView"));
  EXPECT_EQ(Player().health().Value, 100);
  EXPECT_LT(Distance(At("Player"), {0, 0.1f, 1.5f}), 0.01f);
  Highest = 0;
  Press(Key::Space);
  Wait(1.5f);
  EXPECT_NEAR(Highest, 2, 0.1f);
  Hold(Key::S, 1);
  EXPECT_LT(Distance(At("Player"), {0, 0, 5.5f}), 0.3f);
}

// The deck comes down with all that stands on it in the moment when the place to wake up is looked for.
TEST_F(DeathTest, AfterDeathInFlightTheFurnitureLeavesAWayOut) {
  Get<game::building::IFurnitureFactory>().Create(ecs::ObjectType::Workbench, {0, 1, 2}, {});
  Wait(10);
  ASSERT_GT(At("FurnitureContainer").Y, 5);
  Die();
  Wait(4);
  EXPECT_LT(At("Player").Y, 0.2f);
  Hold(Key::S, 1);
  EXPECT_GT(At("Player").Flat().Length(), 3.5f) << "he can walk backwards off the deck";
}

TEST_F(DeathTest, HeWakesOnHisFeet) {
  Die();
  while (IsShown("GameEndedOnlyLabelView")) Game->RunFrame();
  const engine::scene::Object& head = *Game->World().Find("Head");
  const engine::Quaternion look = head.Rotation();
  const Vector3 eyes = head.Position();
  EXPECT_NEAR((look * Vector3::Up()).Y, 1, 0.01f) << "the deck would whirl round him";
  Wait(0.5f);
  EXPECT_LT(Angle(look * Vector3::Forward(), head.Forward()), 1);
  EXPECT_LT(Distance(eyes, head.Position()), 0.02f);
}

}  // namespace
}  // namespace app
