/*
 * Checks when the conditions that end a tutorial step become satisfied. A test builds a small
 * world, creates a condition, calls Configure to let it look and listen, then changes the world or
 * fires a signal and reads Satisfied. Setting a component or flag and telling the listeners are
 * separate steps here: the Tell functions and direct calls of handlers play the part of the event
 * systems. Many cases sit just on either side of a limit.
 */
#include <gmock/gmock.h>

#include "ecs/model/ActionMatcher.h"
#include "ecs/model/InputContext.h"
#include "ecs/model/action/CollectDiaryLevelReward.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/OnGround.h"
#include "ecs/model/game/SelectedItem.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/input/RotateVelocity.h"
#include "engine/base/Errors.h"
#include "game/world/SmallWorld.h"
#include "quests/diary/Diary.h"
#include "tutorial/conditions/AddItemToInventoryCondition.h"
#include "tutorial/conditions/CraftConditions.h"
#include "tutorial/conditions/ItemConditions.h"
#include "tutorial/conditions/WorldConditions.h"
#include "tutorial/flow/DelayCondition.h"

namespace tutorial {
namespace {

using ecs::ItemToContainerSource;
using ecs::ObjectType;
using signals::SignalAddItemInContainer;
using testing::ElementsAre;

// One whose first reward the player can collect.
struct OpenDiary : quests::Diary {
  // Google Test doesn't run this object as a test, so the diary is opened by hand.
  OpenDiary() { Open(); }
  // Needed to make an object of a fixture, whose TestBody is abstract otherwise.
  void TestBody() override {}
  void Collect(bool hasRoom) {
    // Relies on a reward that is ready, since the result is dereferenced. A second call after a
    // refusal therefore needs the refused reward to be still there.
    Service->CollectReward(*Service->GetFirstReadyToCollectLevelRewardModel(), [](bool) {});
    ecs::ActionEntity& request =
        *Contexts.action().GetGroup(ecs::ActionMatcher::CollectDiaryLevelReward()).First();
    // Collecting leaves a request in the action context and waits for its answer. This answers in
    // place of the game's system: true if the inventory had room, false if not.
    request.collectDiaryLevelReward().ActionResponse(hasRoom);
    // Takes the request out of the group, so that the next call finds its own with First.
    request.RemoveCollectDiaryLevelReward();
  }
};

struct ConditionsTest : game::world::SmallWorld {
  ecs::GameEntity& Thing(ObjectType type, engine::Vector3 at, float durability) {
    ecs::GameEntity& thing = Game.CreateEntity();
    thing.AddUid(Uids.Next());
    thing.AddObjectType(type);
    thing.AddPosition(at);
    thing.AddDurability(durability);
    return thing;
  }
  static bool IsTree(const ecs::GameEntity& thing) {
    // The player has no object type, so its presence is tested before it is read.
    return thing.hasObjectType() && thing.objectType().Value == ObjectType::Tree;
  }
  // Stands at the origin without a turn, so positions and angles in the tests are also distances
  // and turns from the player.
  ecs::GameEntity& Player() {
    ecs::GameEntity& player = Game.CreateEntity();
    player.isPlayer(true);
    player.AddPosition(engine::Vector3{});
    player.AddRotation(engine::Quaternion{});
    return player;
  }
};

TEST_F(ConditionsTest, CountsOnlyItemsFromTheExpectedSource) {
  Signals.Declare<SignalAddItemInContainer>();
  AddItemToInventoryCondition planks(Signals, {ObjectType::Plank, 3, ItemToContainerSource::Loot});
  std::vector<int> totals;
  planks.SetCollectAction([&totals](int total) { totals.push_back(total); });
  planks.Configure();
  // Had it subscribed twice, the first two planks would count as 4 and satisfy the goal of 3 too
  // early.
  planks.Configure();  // the second call changes nothing
  const auto add = [this](ObjectType type, int count, std::optional<ItemToContainerSource> source,
                          bool isInventory = true) {
    Signals.Fire(SignalAddItemInContainer{
        .ObjectType = type, .AddedCount = count, .Source = source, .IsInventory = isInventory});
  };
  // Only this call and the two after the first check fit. The four between them differ in source,
  // in having none, in the container and in the type.
  add(ObjectType::Plank, 2, ItemToContainerSource::Loot);
  add(ObjectType::Plank, 5, ItemToContainerSource::OtherContainer);
  add(ObjectType::Plank, 5, {});
  add(ObjectType::Plank, 5, ItemToContainerSource::Loot, false);
  add(ObjectType::Ore, 5, ItemToContainerSource::Loot);
  EXPECT_FALSE(planks.Satisfied().Value());
  add(ObjectType::Plank, 1, ItemToContainerSource::Loot);
  EXPECT_TRUE(planks.Satisfied().Value());
  add(ObjectType::Plank, 1, ItemToContainerSource::Loot);
  // The total goes from 2 to 3 and the condition is satisfied. The plank after that is no longer
  // reported, or there would be a 4.
  EXPECT_THAT(totals, ElementsAre(2, 3));
}

TEST_F(ConditionsTest, ATurnOfTwentyDegreesIsEnough) {
  ecs::GameEntity& player = Player();
  ecs::InputContext input;
  PlayerRotateCondition turned(Game, input, SwipeSide::Any);
  std::vector<bool> satisfiedWhenTold;
  turned.SetSuccessAction([&] { satisfiedWhenTold.push_back(turned.Satisfied().Value()); });
  turned.SetCompletedAction([&] { satisfiedWhenTold.push_back(turned.Satisfied().Value()); });
  turned.Configure();
  turned.OnRotation(player, engine::Quaternion::Euler(0, 19.5f, 0));
  EXPECT_FALSE(turned.Satisfied().Value());
  // To the other side, which SwipeSide::Any accepts; only the size of the turn counts against the
  // 20 degrees.
  turned.OnRotation(player, engine::Quaternion::Euler(0, -20.1f, 0));
  EXPECT_TRUE(turned.Satisfied().Value());
  // The success action runs while Satisfied is still false, the completed action after it has
  // changed. Code that reads Satisfied in one of them depends on this order.
  EXPECT_THAT(satisfiedWhenTold, ElementsAre(false, true));
}

TEST_F(ConditionsTest, ATurnCanBeAskedForToOneSide) {
  ecs::GameEntity& player = Player();
  ecs::InputContext input;
  // The turn is 30 degrees in every case, so the result depends on the sign of the input alone.
  // Each call makes a new condition, because a satisfied one would say nothing about the next
  // case.
  const auto turn = [&](SwipeSide side, float inputX) {
    input.ReplaceRotateVelocity(engine::Vector3{inputX, 0, 0});
    PlayerRotateCondition turned(Game, input, side);
    turned.Configure();
    turned.OnRotation(player, engine::Quaternion::Euler(0, 30, 0));
    return turned.Satisfied().Value();
  };
  EXPECT_TRUE(turn(SwipeSide::Right, 1));
  // An input of 0 counts as a turn to the right but, as the last line shows, not as one to the
  // left.
  EXPECT_TRUE(turn(SwipeSide::Right, 0)) << "by a step of a lesson, not by hand";
  EXPECT_FALSE(turn(SwipeSide::Right, -1));
  EXPECT_TRUE(turn(SwipeSide::Left, -1));
  EXPECT_FALSE(turn(SwipeSide::Left, 0));
}

TEST_F(ConditionsTest, TheBurnerCanBeEmptyFromTheStart) {
  ecs::GameEntity& balloon = game::CreateBalloon(Game, Uids, {}, {});
  balloon.ReplaceMaxFuel(100);
  balloon.ReplaceFuel(1);
  FuelBurnerFilledCondition burns(Game, 0);
  burns.Configure();
  EXPECT_FALSE(burns.Satisfied().Value());
  // The handler goes by the value it is given; the balloon's own fuel is set to 0 only below.
  burns.OnFuel(balloon, 0);
  EXPECT_TRUE(burns.Satisfied().Value());

  balloon.ReplaceFuel(0);
  FuelBurnerFilledCondition isOut(Game, 0);
  // No change of fuel will follow, so Configure itself has to look at the present value. Without
  // that a step that begins with an empty burner would wait forever.
  isOut.Configure();
  EXPECT_TRUE(isOut.Satisfied().Value());
}

TEST_F(ConditionsTest, LooksForThingsWithinEightyMetres) {
  Player();
  EXPECT_EQ(GetNearestObject(Game, IsTree), nullptr);
  const ecs::GameEntity& far = Thing(ObjectType::Tree, {0, 0, 79.9f}, 1);
  // The limit itself is outside: 79.9 metres are found, 80 are not.
  Thing(ObjectType::Tree, {80, 0, 0}, 1);
  EXPECT_EQ(GetNearestObject(Game, IsTree), &far);
  const ecs::GameEntity& near = Thing(ObjectType::Tree, {0, 0, 5}, 1);
  // Nearer than any tree, but the filter rejects it.
  Thing(ObjectType::PalmTree, {0, 0, 1}, 1);
  EXPECT_EQ(GetNearestObject(Game, IsTree), &near);
  // The tree at 80 metres is missing here too. The order is that of creation, not of distance: the
  // far tree comes first.
  EXPECT_THAT(GetAllObjects(Game, IsTree), ElementsAre(&far, &near));
}

TEST_F(ConditionsTest, AnyOfSeveralTreesCanBeUsedUp) {
  Player();
  Thing(ObjectType::Tree, {0, 0, 5}, 3);
  // The farther of the two, so that a condition which watched just the nearest tree would fail the
  // test.
  ecs::GameEntity& tree = Thing(ObjectType::Tree, {0, 0, 9}, 3);
  ManyItemsWithDurabilityChangedCondition felled(Game, IsTree);
  felled.Configure();
  // Almost used up isn't enough; the durability has to reach 0.
  ecs::TellDurability(tree, 0.001f);
  EXPECT_FALSE(felled.Satisfied().Value());
  ecs::TellDurability(tree, 0);
  EXPECT_TRUE(felled.Satisfied().Value());
}

TEST_F(ConditionsTest, DurabilityAndHealthReachACertainValue) {
  ecs::GameEntity& tool = Thing(ObjectType::Axe, {}, 30);
  // Durability is awaited from above and the limit counts: 10.001 is too much, 10 is enough.
  ItemWithDurabilityChangedCondition worn(tool, 10);
  worn.Configure();
  ecs::TellDurability(tool, 10.001f);
  EXPECT_FALSE(worn.Satisfied().Value());
  ecs::TellDurability(tool, 10);
  EXPECT_TRUE(worn.Satisfied().Value());

  // Health is awaited from below: 99 is too little. The second value lies a rounding error above
  // 100 and shows that the health needn't equal the limit.
  ItemWithHealthChangedCondition healed(tool, 100);
  healed.Configure();
  ecs::TellHealth(tool, 99);
  EXPECT_FALSE(healed.Satisfied().Value());
  ecs::TellHealth(tool, 100.00001f);
  EXPECT_TRUE(healed.Satisfied().Value());
}

TEST_F(ConditionsTest, NearnessIsTestedOnlyWhileThePlayerMoves) {
  ecs::GameEntity& player = Player();
  PlayerNearbyPointCondition isThere({3, 0, 0}, Game, 4);
  isThere.Configure();
  // The point is 3 metres away, within the 4 allowed, and yet Configure doesn't satisfy the
  // condition. It takes news of the player's velocity to have the distance tested.
  EXPECT_FALSE(isThere.Satisfied().Value());
  ecs::TellVelocity(player, {1, 0, 0});
  EXPECT_TRUE(isThere.Satisfied().Value());

  ecs::GameEntity& station = Thing(ObjectType::Workbench, {9, 0, 0}, 1);
  station.AddStation(ecs::StationType::Workbench);
  PlayerNearbyStationCondition isAtStation(ecs::StationType::Workbench, Game, 4);
  isAtStation.Configure();
  ecs::TellVelocity(player, {1, 0, 0});
  EXPECT_FALSE(isAtStation.Satisfied().Value());
  // From 5.1 to 9 leaves 3.9 metres, just within 4. From the origin it was 9, which was too far
  // even while moving.
  player.ReplacePosition(engine::Vector3{5.1f, 0, 0});
  ecs::TellVelocity(player, {1, 0, 0});
  EXPECT_TRUE(isAtStation.Satisfied().Value());
}

TEST_F(ConditionsTest, ACraftBeginsAndEndsInItsSlot) {
  ecs::GameEntity& station = game::CreateStation(Game, Uids, ecs::Uid::Empty, ecs::StationType::Workbench);
  ecs::GameEntity* slot = nullptr;
  // The slots of a station are entities that have the station's uid as their container; the index
  // tells them apart.
  for (ecs::GameEntity& each : Game.GetEntitiesWithInContainer(station.uid().Value))
    if (each.index().Value == 1) slot = &each;
  StartCraftItemCondition begins(Game, ObjectType::Rope, {ecs::StationType::Workbench, 1});
  SpeedUpCraftItemCondition ends(Game, ObjectType::Rope, {ecs::StationType::Workbench, 1});
  begins.Configure();
  ends.Configure();
  slot->AddObjectType(ObjectType::Rope);
  slot->isInProcessing(true);
  // The slot has its type and its flag by now, but news of the type must not count as the
  // beginning. That takes the news that processing has begun.
  ecs::TellObjectType(*slot, ObjectType::Rope);
  EXPECT_FALSE(begins.Satisfied().Value());
  ecs::TellInProcessing(*slot);
  EXPECT_TRUE(begins.Satisfied().Value());
  // The beginning must not pass for the end. The end is the news that processing is over.
  EXPECT_FALSE(ends.Satisfied().Value());
  ecs::TellInProcessingRemoved(*slot);
  EXPECT_TRUE(ends.Satisfied().Value());

  // The craft is over before the condition exists, so Configure has to recognise a completed slot.
  slot->isCompleted(true);
  SpeedUpCraftItemCondition hasEnded(Game, ObjectType::Rope, {ecs::StationType::Workbench, 1});
  hasEnded.Configure();
  EXPECT_TRUE(hasEnded.Satisfied().Value());
  StartCraftItemCondition nowhere(Game, ObjectType::Rope, {ecs::StationType::Workbench, 9});
  // The station has no slot 9. This shows in Configure, which looks for the slot, and not in the
  // constructor.
  EXPECT_THROW(nowhere.Configure(), engine::ArgumentError);
}

TEST_F(ConditionsTest, EachConditionHearsOnlyWhatItWaitsFor) {
  using namespace signals;
  Signals.Declare<SignalAddItemInContainer>();
  Signals.Declare<SignalEquipItem>();
  Signals.Declare<SignalTakeAllItemsFromContainer>();
  const ecs::Uid crate = Uids.Next(), other = Uids.Next();
  ItemCraftedCondition crafted(ObjectType::Rope, Signals);
  EquipItemCondition equipped(ObjectType::Axe, Signals);
  TakeAllItemsFromContainerCondition emptied(crate, Signals);
  ecs::GameEntity& deck = game::CreateFurnitureContainer(Game, Uids);
  ecs::GameEntity& stack = Thing(ObjectType::Apple, {}, 1);
  OpenDiary diary;
  LandCondition landed(Game);
  SelectedItemCondition selected(stack);
  DiaryRewardCollectedCondition rewarded(*diary.Service);
  DelayCondition waited(1, Scheduler);
  // One round lasts at least 0.6 seconds and two at least 1.2, so the delay of 1 second ends
  // during the second round. The clock goes in fixed steps with an update of the scheduler after
  // each, as in a game.
  const auto wait = [this] {  // for more than half a second
    for (float passed = 0; passed < 0.6f; passed += engine::Clock::FixedStep) {
      Clock.Advance(engine::Clock::FixedStep);
      Scheduler.Update();
    }
  };
  // Each condition comes with two events: the first resembles what it waits for and must leave it
  // unsatisfied, the second must satisfy it. A new condition needs a near miss here, not just any
  // other event.
  const std::pair<ICondition*, std::vector<std::function<void()>>> cases[] = {
      {&landed,
       {[&] {
          // The flag is changed before the listeners are told, so that whoever reads it in a
          // handler finds the new state.
          deck.isOnGround(false);
          ecs::TellOnGroundRemoved(deck);
        },
        [&] {
          deck.isOnGround(true);
          ecs::TellOnGround(deck);
        }}},
      {&selected,
       {[&] { ecs::TellSelectedItemRemoved(stack); },
        [&] {
          stack.isSelectedItem(true);
          ecs::TellSelectedItem(stack);
        }}},
      {&rewarded, {[&] { diary.Collect(false); }, [&] { diary.Collect(true); }}},
      {&waited, {wait, wait}},
      {&crafted,
       {[&] { Signals.Fire(SignalAddItemInContainer{.ObjectType = ObjectType::Rope, .IsInventory = true}); },
        [&] {
          Signals.Fire(SignalAddItemInContainer{
              .ObjectType = ObjectType::Rope, .Source = ItemToContainerSource::Craft, .IsInventory = true});
        }}},
      {&equipped,
       {[&] { Signals.Fire(SignalEquipItem{.ItemType = ObjectType::Rifle}); },
        [&] { Signals.Fire(SignalEquipItem{.ItemType = ObjectType::Axe}); }}},
      {&emptied,
       {[&] { Signals.Fire(SignalTakeAllItemsFromContainer{.ContainerUid = other}); },
        [&] { Signals.Fire(SignalTakeAllItemsFromContainer{.ContainerUid = crate}); }}},
  };
  for (const auto& [condition, fires] : cases) {
    // Names the condition in a failure message, since all cases share the same two checks.
    SCOPED_TRACE(typeid(*condition).name());
    // Configured one at a time, so a condition further down hasn't begun to listen while the
    // events of an earlier one fire.
    condition->Configure();
    fires[0]();
    EXPECT_FALSE(condition->Satisfied().Value());
    fires[1]();
    EXPECT_TRUE(condition->Satisfied().Value());
  }
}

TEST_F(ConditionsTest, AContainerMustBeEmptyWhenTheStepBegins) {
  const ecs::Uid crate = Uids.Next();
  ecs::GameEntity& apple = Thing(ObjectType::Apple, {}, 1);
  apple.AddInContainer(crate);
  EmptyContainerCondition wasFull(crate, Game);
  wasFull.Configure();
  // Emptying the container after Configure comes too late for this condition, which judges the
  // moment when the step begins. The second one begins with the crate empty and is satisfied at
  // once.
  apple.RemoveInContainer();
  EXPECT_FALSE(wasFull.Satisfied().Value());
  EmptyContainerCondition isEmpty(crate, Game);
  isEmpty.Configure();
  EXPECT_TRUE(isEmpty.Satisfied().Value());
}

TEST_F(ConditionsTest, ItemsCanBeCountedSomeFramesLater) {
  Signals.Declare<SignalAddItemInContainer>();
  engine::Clock clock;
  // A scheduler of its own, so that the calls of Update below are exactly the frames that pass.
  // The clock isn't advanced: the delay counts frames, not time.
  engine::streams::Scheduler scheduler(clock);
  AddItemToInventoryCondition rope(Signals, {.ObjectType = ObjectType::Rope});
  rope.SetDelayFrames(2, scheduler);
  rope.Configure();
  Signals.Fire(
      SignalAddItemInContainer{.ObjectType = ObjectType::Rope, .AddedCount = 1, .IsInventory = true});
  // The rope is there, but this is the first of two frames. The second lets it count.
  scheduler.Update();
  EXPECT_FALSE(rope.Satisfied().Value());
  scheduler.Update();
  EXPECT_TRUE(rope.Satisfied().Value());
}

}  // namespace
}  // namespace tutorial
