/*
 * Looks at the crates that remain after a death, once for a beetle and once for the player. Each
 * test brings about the death or the revival through the entities, lets some seconds of frames
 * pass, and then searches for the crate and counts what is in it. Contents are compared as sums
 * for each kind of thing, so it doesn't matter how they are spread over slots. The game's folder
 * is emptied before and after, so the tests don't find each other's saved games.
 */
#include <gmock/gmock.h>

#include <filesystem>

#include "app/composition/Application.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameExtensions.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Revive.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Transform.h"
#include "engine/base/Log.h"
#include "engine/physics/Collider.h"
#include "engine/render/ModelView.h"

namespace app {
namespace {

using ecs::GameEntity;
using ecs::GameMatcher;

// What the dead leave in the whole game.
struct RemainsTest : testing::Test {
  RemainsTest() {
    std::filesystem::remove_all(Folder);
    Running = std::make_unique<Application>(Options{.IsHeadless = true, .DataDir = Folder, .IsDebug = true});
    Run(1);
    Game().isPlayerStartMove(true);
  }
  ~RemainsTest() override {
    // Ends the game first, while the folder it works with still exists.
    Running.reset();
    std::filesystem::remove_all(Folder);
  }
  void Run(int seconds) {
    for (int i = 0; i < seconds * 30; ++i) Running->RunFrame();
  }
  template <class Service>
  Service& Get() {
    return Running->World().FindFirst<SceneContext>()->Services().Get<Service>();
  }
  ecs::GameContext& Game() { return Get<ecs::GameContext>(); }
  std::map<ecs::ObjectType, int> ContentOf(const GameEntity& container) {
    std::map<ecs::ObjectType, int> content;
    // Adds up stacks of the same kind: 5 and 2 Fiber come out as 7. An empty container gives an
    // empty map.
    for (const GameEntity& stack : Game().GetEntitiesWithInContainer(container.uid().Value))
      content[stack.objectType().Value] += stack.count().Value;
    return content;
  }
  GameEntity* CrateOf(ecs::Uid owner) {
    // Not every crate has an owner, so that is asked before the owner is read. Without a match the
    // answer is null.
    for (GameEntity& crate : Game().GetGroup(GameMatcher::DropContainer()))
      if (crate.hasOwner() && crate.owner().Uid == owner) return &crate;
    return nullptr;
  }

  const std::string Folder = testing::TempDir() + "wickerwind-remains";
  std::unique_ptr<Application> Running;
};

TEST_F(RemainsTest, ADeadBeetleCanBeSearchedUntilTheBalloonFliesOn) {
  const int errors = engine::LoggedErrorCount();
  GameEntity& beetle =
      ecs::CreateAi(Game(), Get<ecs::UidGenerator>(), ecs::EEnemyType::Beetle, engine::Vector3{8, 0, 8});
  // Kept as a number, since the beetle is gone by the end and can then only be looked up by its
  // uid.
  const ecs::Uid uid = beetle.uid().Value;
  Run(1);
  beetle.ReplaceHealth(0.0f);
  Run(2);
  // This pointer is used only while the crate still exists. After the long run below, the uid
  // taken from it serves instead.
  GameEntity* const crate = CrateOf(uid);
  ASSERT_TRUE(crate);
  const ecs::Uid crateUid = crate->uid().Value;
  EXPECT_FALSE(ContentOf(*crate).empty());

  // Nobody sees a crate, nobody stumbles over it, and still it can be aimed at where the body lies.
  const engine::scene::Object& object = *crate->transform().Value;
  EXPECT_LT((object.Position() - beetle.position().Value).Length(), 0.5f);
  EXPECT_FALSE(object.Get<engine::render::ModelView>()->IsEnabled());
  // The collider on the crate itself must be on, and those of the objects below it must be off;
  // one comparison covers both.
  for (const auto* part : object.GetBelow<engine::physics::Collider>())
    EXPECT_EQ(part->IsEnabled(), &part->Owner() == &object);

  // Three seconds into the flight the crate must still lie with the body; after 40 more both must
  // have disappeared.
  Get<ecs::MatchContext>().isPlayerFly(true);
  Run(3);
  EXPECT_LT((crate->position().Value - beetle.position().Value).Length(), 0.5f);
  Run(40);
  EXPECT_FALSE(Game().GetEntityWithUid(uid));
  EXPECT_FALSE(Game().GetEntityWithUid(crateUid));
  // The things inside have to go as well, or they would stay behind in a container that no longer
  // exists.
  EXPECT_EQ(Game().GetEntitiesWithInContainer(crateUid).Count(), 0);
  EXPECT_EQ(engine::LoggedErrorCount(), errors);
}

TEST_F(RemainsTest, WhoPaysForHisLifeWithHisBelongingsFindsThemInACrate) {
  GameEntity& bag = *Game().inventoryEntity();
  for (const auto& [type, count] : {std::pair(ecs::ObjectType::Fiber, 7), std::pair(ecs::ObjectType::Axe, 1)})
    Get<ecs::ActionContext>().CreateEntity().AddAddItemToContainer(
        ecs::AddItemToContainerData{.ObjectType = type, .Count = count, .ContainerUid = bag.uid().Value});
  Run(1);
  // Read from the bag instead of written down, since it may hold more than the two kinds added
  // here. The same map is expected in the crate later.
  const auto belongings = ContentOf(bag);
  EXPECT_GE(belongings.size(), 2u);

  // The false stands for the revival that costs the belongings: afterwards the bag is empty.
  Get<ecs::ActionContext>().CreateEntity().AddRevive(false);
  Run(1);
  EXPECT_TRUE(ContentOf(bag).empty());
  const auto left = Game().GetGroup(GameMatcher::AllOf(GameMatcher::Revive(), GameMatcher::DropContainer()));
  ASSERT_EQ(left.Count(), 1);
  EXPECT_EQ(ContentOf(*left.begin()), belongings);
  // Unlike the crate of the beetle, this one has to be seen.
  EXPECT_TRUE((*left.begin()).transform().Value->Get<engine::render::ModelView>()->IsEnabled());
}

}  // namespace
}  // namespace app
