/*
 * Checks what is left behind after a death: a beetle leaves a crate that can be searched, and a
 * revived player finds his former belongings in another. Both tests start beside the landed
 * balloon, bring the death or the revival about through the entities, run frames, and then look up
 * the crate by its owner or its components. Contents are compared as sums per type.
 */
#include <gmock/gmock.h>

#include <map>

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Revive.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Transform.h"
#include "engine/base/Log.h"
#include "engine/physics/Collider.h"
#include "engine/render/ModelView.h"
#include "game/GameExtensions.h"
#include "played/PlayedGame.h"

namespace app {
namespace {

using ecs::GameEntity;
using ecs::GameMatcher;

// Beside the landed balloon.
struct RemainsTest : PlayedGame {
  RemainsTest() {
    // The base constructor has already started the flight, so F lands the balloon here, and only
    // then can the player walk.
    Press(Key::F);
    Hold(Key::W, 0.2f);  // enemies wait until the player has moved
    Wait(5);
  }
  std::map<ecs::ObjectType, int> ContentOf(const GameEntity& container) {
    std::map<ecs::ObjectType, int> content;
    // Stacks of one type are added up, so stacks of 2 and 3 count as 5 and a different split
    // doesn't matter.
    for (const GameEntity& stack : Entities.GetEntitiesWithInContainer(container.uid().Value))
      content[stack.objectType().Value] += stack.count().Value;
    return content;
  }

  // Set after the base constructor has started the game. It belongs to that game, so a test here
  // must not call Start again.
  ecs::GameContext& Entities = Get<ecs::GameContext>();
};

TEST_F(RemainsTest, ADeadBeetleCanBeSearchedUntilTheBalloonFliesOn) {
  const int errors = engine::LoggedErrorCount();
  GameEntity& beetle =
      game::CreateAi(Entities, Get<ecs::UidGenerator>(), ecs::EEnemyType::Beetle, engine::Vector3{8, 0, 8});
  // Kept as a value, because the entity itself is gone by the time the last checks ask for it.
  const ecs::Uid uid = beetle.uid().Value;
  Wait(1);
  beetle.ReplaceHealth(0.0f);
  Wait(2);
  ASSERT_EQ(Entities.GetEntitiesWithOwner(uid).Count(), 1);
  const GameEntity& crate = *Entities.GetEntitiesWithOwner(uid).begin();
  const ecs::Uid crateUid = crate.uid().Value;
  EXPECT_FALSE(ContentOf(crate).empty());

  // The crate is invisible and does not stop the player, but can be aimed at where the body lies.
  const engine::scene::Object& object = *crate.transform().Value;
  EXPECT_LT((object.Position() - beetle.position().Value).Length(), 0.5f);
  for (const auto* shape : object.GetBelow<engine::render::ModelView>()) EXPECT_FALSE(shape->IsEnabled());
  // One comparison covers both cases: the collider on the crate's own object must be enabled, and
  // those on objects below it must not.
  for (const auto* part : object.GetBelow<engine::physics::Collider>())
    EXPECT_EQ(part->IsEnabled(), &part->Owner() == &object);

  Press(Key::F);
  Wait(3);
  // Three seconds into the flight the crate and the body still exist and lie together. After 40
  // more both must be gone.
  EXPECT_LT((crate.position().Value - beetle.position().Value).Length(), 0.5f);
  Wait(40);
  EXPECT_FALSE(Entities.GetEntityWithUid(uid));
  EXPECT_FALSE(Entities.GetEntityWithUid(crateUid));
  // The items inside are entities of their own and have to go with the crate.
  EXPECT_EQ(Entities.GetEntitiesWithInContainer(crateUid).Count(), 0);
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

TEST_F(RemainsTest, TheBelongingsPaidForALifeLieInACrate) {
  const GameEntity& bag = *Entities.inventoryEntity();
  // Taken as plain counts before the revival, since the bag is empty afterwards.
  const auto belongings = ContentOf(bag);
  EXPECT_FALSE(belongings.empty());

  Get<ecs::ActionContext>().CreateEntity().AddRevive(false);
  Wait(1);
  EXPECT_TRUE(ContentOf(bag).empty());
  const auto left =
      Entities.GetGroup(GameMatcher::AllOf(GameMatcher::Revive(), GameMatcher::DropContainer()));
  ASSERT_EQ(left.Count(), 1);
  const GameEntity& crate = *left.begin();
  EXPECT_EQ(ContentOf(crate), belongings);
  // Unlike the beetle's crate, this one can be seen.
  EXPECT_TRUE(crate.transform().Value->Get<engine::render::ModelView>()->IsEnabled());
}

}  // namespace
}  // namespace app
