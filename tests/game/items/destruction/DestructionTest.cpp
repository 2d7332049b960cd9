/*
 * Checks what is removed from the world when something is destroyed, used up or emptied, and what
 * a flying box gives when it is shot. The fixture runs the destruction systems over entities made
 * by Thing and Child. Tests change health, durability, count or the destroyed flag, run a frame
 * and then look entities up by uid or read the requests and signals that came of it.
 */
#include <set>

#include "core/services/EngineRandomProvider.h"
#include "core/settings/FlyingBoxesBase.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/ContainerSettings.h"
#include "ecs/model/action/AddItemToContainer.h"
#include "ecs/model/action/RemoveInteractingFromItem.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/game/Capacity.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Station.h"
#include "game/AddSystems.h"
#include "game/world/GameSignals.h"
#include "game/world/SmallWorld.h"

namespace game::items {
namespace {

using ecs::GameEntity;
using ecs::ObjectType;
using ecs::Uid;

struct DestructionTest : world::SmallWorld {
  DestructionTest() {
    Boxes.Data.Reward.Items = {{ObjectType::Nail, 3, 1}};
    // The earlier binding has to go before this one takes its place. Boxes is bound as the object
    // itself, so a test can still change the rewards after the world has begun.
    Scene.Unbind<core::settings::IFlyingBoxesBase>();
    Scene.Instance<core::settings::IFlyingBoxesBase>(Boxes);
    Scene.Single<core::EngineRandomProvider>().As<core::IRandomProvider>();
    Signals.Declare<signals::SignalFlyingBoxDestroyed>();
    AddDestructionSystems(Systems);
    Begin();
  }
  GameEntity& Thing(ObjectType type = ObjectType::Wood) {
    GameEntity& thing = Game.CreateEntity();
    thing.AddUid(Uids.Next());
    thing.AddObjectType(type);
    return thing;
  }
  // The link is the parent's uid and not a pointer, so the parent must have one, as whatever Thing
  // makes does.
  GameEntity& Child(const GameEntity& parent) {
    GameEntity& child = Thing();
    child.AddParent(parent.uid().Value);
    return child;
  }
  bool IsThere(Uid uid) { return Game.GetEntityWithUid(uid); }

  core::settings::FlyingBoxesBase Boxes;
};

TEST_F(DestructionTest, ChildrenAndContentsAreDestroyedWithAThing) {
  GameEntity& oasis = Thing();
  GameEntity& camp = Child(oasis);
  // Seven entities hang on the oasis, itself included: the camp, one child, a child with its own
  // child, and a child with a thing inside. One frame must clear them at whatever depth, and the
  // other pair makes the expected count of 2.
  Child(camp);
  Child(Child(camp));
  Thing().AddInContainer(Child(camp).uid().Value);
  const Uid other = Child(Thing()).uid().Value;
  oasis.isDestroyed(true);
  RunFrame();
  EXPECT_EQ(Game.Count(), 2);
  EXPECT_TRUE(IsThere(other));
}

TEST_F(DestructionTest, UsedUpThingsAreDestroyedAndTheInteractionEnds) {
  GameEntity& fence = Thing();
  fence.AddHealth(5.0f);
  GameEntity& tree = Thing(ObjectType::Tree);
  tree.isResource(true);
  tree.AddDurability(5.0f);
  GameEntity& axe = Thing(ObjectType::Axe);  // tools break by their own rule
  axe.AddDurability(5.0f);
  // The uids are kept because the references to the fence and the tree must not be used once these
  // are destroyed.
  const Uid uids[] = {fence.uid().Value, tree.uid().Value, axe.uid().Value};
  RunFrame();
  for (const Uid uid : uids) EXPECT_TRUE(IsThere(uid));

  for (GameEntity* thing : {&fence, &tree}) thing->isInteracting(true);
  std::vector<Uid> letGo;
  // Zero and less both count as used up. The axe also falls to zero but is not marked as a
  // resource, so it stays and nothing is asked for it.
  fence.ReplaceHealth(0.0f);
  tree.ReplaceDurability(-1.0f);
  axe.ReplaceDurability(0.0f);
  RunFrame();
  for (const ecs::ActionEntity& request : Action.GetGroup(ecs::ActionMatcher::RemoveInteractingFromItem()))
    letGo.push_back(request.removeInteractingFromItem().ItemUid);
  EXPECT_THAT(letGo, testing::ElementsAre(uids[0], uids[1]));
  EXPECT_FALSE(IsThere(uids[0]) || IsThere(uids[1]));
  EXPECT_TRUE(IsThere(uids[2]));
}

TEST_F(DestructionTest, AFlyingBoxGivesItsRewardOnce) {
  std::vector<signals::SignalFlyingBoxDestroyed> told;
  // The listener writes to told, which is declared before it and therefore outlives it.
  const auto listening =
      Signals.On<signals::SignalFlyingBoxDestroyed>([&](const auto& one) { told.push_back(one); });
  GameEntity& inventory = game::CreateInventory(Game, Uids, Uid(0), {});
  GameEntity& box = Thing(ObjectType::FlyingBox);
  box.isFlyingBox(true);
  box.AddHealth(1.0f);
  const Uid uid = box.uid().Value;
  RunFrame();
  box.ReplaceHealth(-3.0f);
  // A whole second is run, and not a single frame, to show that the reward is not given again.
  Run(1);
  EXPECT_FALSE(IsThere(uid));
  ASSERT_EQ(told.size(), 1u);
  const ecs::ActionEntity* request = Action.GetGroup(ecs::ActionMatcher::AddItemToContainer()).Single();
  const ecs::AddItemToContainerData& data = request->addItemToContainer().Data;
  EXPECT_EQ(data.ObjectType, ObjectType::Nail);
  EXPECT_EQ(data.Count, 3);
  EXPECT_EQ(told[0].RewardType, ObjectType::Nail);
  EXPECT_EQ(told[0].RewardCount, 3);
  EXPECT_EQ(data.ContainerUid, inventory.uid().Value);
  EXPECT_EQ(data.Source, ecs::ItemToContainerSource::FlyingBox);
}

TEST_F(DestructionTest, AFlyingBoxGivesOnlyWhatTheBagHasRoomFor) {
  Boxes.Data.Reward.Items = {{ObjectType::Nail, 3, 1}, {ObjectType::Plank, 3, 1}, {ObjectType::Coin, 3, 1}};
  std::set<ObjectType> given;
  const auto listening = Signals.On<signals::SignalFlyingBoxDestroyed>(
      [&](const auto& reward) { given.insert(reward.RewardType); });
  GameEntity& inventory = game::CreateInventory(Game, Uids, Uid(0), {.StartCapacity = 1});
  GameEntity& nails = Thing(ObjectType::Nail);
  nails.AddInContainer(inventory.uid().Value);
  nails.AddIndex(0);
  nails.AddCapacity(50);
  const auto shoot = [&] {
    given.clear();
    // The reward is drawn at random, so many boxes are shot and the kinds are gathered in a set.
    // The kinds given over sixty boxes then show which rewards can come up at all.
    for (int i = 0; i < 60; ++i) {
      GameEntity& box = Thing(ObjectType::FlyingBox);
      box.isFlyingBox(true);
      box.AddHealth(0.0f);
    }
    RunFrame();
    return given;
  };
  // The one slot holds nails with a capacity of 50. At 48 three more would make 51, so nails are
  // left out, and planks have no slot; coins need no room. At 47 the nails come to just 50 and are
  // given, and a second slot lets in the planks.
  nails.AddCount(48);
  EXPECT_THAT(shoot(), testing::ElementsAre(ObjectType::Coin));
  nails.ReplaceCount(47);
  EXPECT_THAT(shoot(), testing::UnorderedElementsAre(ObjectType::Nail, ObjectType::Coin));
  inventory.ReplaceCapacity(2);
  EXPECT_EQ(shoot().size(), 3u);
}

TEST_F(DestructionTest, EmptyStacksStayOnlyInStations) {
  GameEntity& bag = Thing();
  GameEntity& chest = Thing();
  chest.AddStation(ecs::StationType::Chest);
  GameEntity& smithy = Thing();
  smithy.AddStation(ecs::StationType::Regular);
  struct Case {
    const char* Where;
    Uid Container;
    int Count;
    bool IsSlot, Stays;
  };
  // An empty stack stays in a regular station or when it is itself a craft slot. A chest is a
  // station too, yet it loses its empty stacks like a bag, and so does a container that does not
  // exist.
  const Case cases[] = {
      {"bag", bag.uid().Value, 0, false, false},      {"full", bag.uid().Value, 1, false, true},
      {"chest", chest.uid().Value, 0, false, false},  {"smithy", smithy.uid().Value, 0, false, true},
      {"craft slot", bag.uid().Value, 0, true, true}, {"nowhere", Uid(9999), 0, false, false}};
  for (const Case& one : cases) {
    GameEntity& stack = Thing();
    const Uid uid = stack.uid().Value;
    stack.AddInContainer(one.Container);
    // The stack begins with three pieces and must outlast a frame, so that its end can be put down
    // to the new count alone.
    stack.AddCount(3);
    stack.isCraftSlot(one.IsSlot);
    RunFrame();
    ASSERT_TRUE(IsThere(uid)) << one.Where;
    stack.ReplaceCount(one.Count);
    RunFrame();
    EXPECT_EQ(IsThere(uid), one.Stays) << one.Where;
  }
}

}  // namespace
}  // namespace game::items
