/*
 * Lets beetles and the seeker loose on the player and judges them by his health, their places and
 * their state. The fixture first lands and walks him off the deck, because the deck is where he is
 * out of reach, and tests that need it walk him back. Two tests save and start again, after which
 * entities must be fetched from the new game and not through the fixture's reference.
 */
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/AiState.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Transform.h"
#include "ecs/model/game/WayPoints.h"
#include "game/GameExtensions.h"
#include "played/PlayedGame.h"

namespace app {
namespace {

using engine::Vector3;

// On the sand behind the landed balloon.
struct HuntTest : PlayedGame {
  HuntTest() {
    Press(Key::F);
    Wait(7);
    Hold(Key::S, 3);
  }
  ecs::GameEntity& Add(ecs::EEnemyType type, Vector3 at) {
    return game::CreateAi(Entities, Get<ecs::UidGenerator>(), type, at);
  }
  float Health() { return Entities.playerEntity()->health().Value; }

  ecs::GameContext& Entities = Get<ecs::GameContext>();
};

TEST_F(HuntTest, BeetlesBiteThePlayerOnTheSandButNotOnDeck) {
  const Vector3 at = At("Player");
  Add(ecs::EEnemyType::Beetle, at + Vector3{7, 0, -4});
  Add(ecs::EEnemyType::Beetle, at + Vector3{-7, 0, -4});
  Wait(4);
  // One bite leaves 92, so less than 90 takes at least two.
  EXPECT_LT(Health(), 90);

  Hold(Key::W, 3);
  // Read only after the walk, during which he may still be bitten. The margin of 3 is less than
  // the 8 of one bite, so a single bite on deck would fail.
  const float onDeck = Health();
  Wait(8);
  EXPECT_NEAR(Health(), onDeck, 3);
}

// On its rounds it walks along the border of its lair. Someone just outside must not only be pushed aside.
TEST_F(HuntTest, ABeetleBitesWhoStandsInItsWayOutsideItsLair) {
  const Vector3 at = At("Player");
  ecs::GameEntity& lair = Entities.CreateEntity();
  lair.AddUid(Get<ecs::UidGenerator>().Next());
  lair.AddPosition(at + Vector3{0, 0, -8});
  lair.AddBounds(engine::Bounds{{0, 5, 0}, {12, 10, 12}});
  lair.AddWayPoints(std::vector<Vector3>{{0, 0, 11}});
  // The beetle knows its lair by uid, so the lair must have one before this.
  Add(ecs::EEnemyType::Beetle, at + Vector3{0, 0, -5}).AddOwner(lair.uid().Value);
  Wait(12);
  EXPECT_LT(Health(), 90);
}

TEST_F(HuntTest, BeetlesStandAfterARestartUntilThePlayerMoves) {
  Add(ecs::EEnemyType::Beetle, At("Player") + Vector3{7, 0, -4}).AddHealth(5);
  Get<ecs::ActionContext>().CreateEntity().isSaveGame(true);
  Wait(0.3f);
  Start(false);
  // Entities still refers to the game before the restart.
  const ecs::GameEntity& beetle = *Get<ecs::GameContext>().GetGroup(ecs::GameMatcher::Ai()).First();
  EXPECT_EQ(beetle.health().Value, 5) << "it is hurt as before";
  const Vector3 at = game::GetPosition(beetle);
  Wait(3);
  EXPECT_LT(Distance(game::GetPosition(beetle), at), 0.1f);
  // Half a second of walking is enough to set the beetle free, which had not moved 0.1 in three
  // seconds.
  Hold(Key::S, 0.5f);
  Wait(1);
  EXPECT_GT(Distance(game::GetPosition(beetle), at), 0.3f);
}

TEST_F(HuntTest, BeetlesKeepTheirPlaceOnTheSandThatSlidesByAfterARestart) {
  Hold(Key::W, 3);
  Press(Key::F);
  Wait(6);
  // The hat lies on the sand as a mark to measure by, five units from the beetle.
  Lay(ecs::ObjectType::Hat, {-15, 0, -80}).isOnGround(true);
  Add(ecs::EEnemyType::Beetle, {-15, 0, -75});
  Get<ecs::ActionContext>().CreateEntity().isSaveGame(true);
  Wait(0.3f);
  Start(false);
  const ecs::GameEntity& beetle = *Get<ecs::GameContext>().GetGroup(ecs::GameMatcher::Ai()).First();
  const float hat = At("Hat").Z, apart = game::GetPosition(beetle).Z - hat;
  Wait(3);
  // Makes sure that the sand did move. Otherwise the unchanged distance below would say nothing
  // about the beetle.
  EXPECT_GT(At("Hat").Z, hat + 5);
  EXPECT_NEAR(game::GetPosition(beetle).Z - At("Hat").Z, apart, 0.3f);
}

TEST_F(HuntTest, TheSeekerHuntsALoudPlayerUntilHeIsOnDeck) {
  game::CreateTempNoise(Entities, At("Player"), 100);
  Wait(1);
  const auto seekers = Entities.GetGroup(ecs::GameMatcher::Ai());
  // Nobody was added by this test, so the one that is there was called by the noise.
  ASSERT_EQ(seekers.Count(), 1);
  const engine::scene::Object& body = *seekers.First()->transform().Value;
  EXPECT_TRUE(body.IsActive());
  EXPECT_LT(Distance(body.Position(), At("Player")), 16);

  Hold(Key::W, 3.5f);
  EXPECT_EQ(seekers.First()->aiState().Value, ecs::EAiState::Wait);
  Wait(14);
  // The body is switched off and not removed, so the reference to it can still be asked after the
  // hunt.
  EXPECT_FALSE(body.IsActive());
  EXPECT_GT(Health(), 40);
}

}  // namespace
}  // namespace app
