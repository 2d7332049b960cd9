#include <gmock/gmock.h>

#include "ecs/model/game/MaxFuel.h"
#include "ecs/model/game/ObjectType.h"
#include "game/world/SmallWorld.h"
#include "tutorial/conditions/AddItemToInventoryCondition.h"
#include "tutorial/conditions/WorldConditions.h"

namespace tutorial {
namespace {

using ecs::ItemToContainerSource;
using ecs::ObjectType;
using signals::SignalAddItemInContainer;
using testing::ElementsAre;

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
    return thing.hasObjectType() && thing.objectType().Value == ObjectType::Tree;
  }
  ecs::GameEntity& Player() {
    ecs::GameEntity& player = Game.CreateEntity();
    player.isPlayer(true);
    player.AddPosition(engine::Vector3{});
    player.AddRotation(engine::Quaternion{});
    return player;
  }
};

TEST_F(ConditionsTest, OnlyWhatWasPickedUpCounts) {
  Signals.Declare<SignalAddItemInContainer>();
  AddItemToInventoryCondition planks(Signals, {ObjectType::Plank, 3, ItemToContainerSource::Loot});
  std::vector<int> totals;
  planks.SetCollectAction([&totals](int total) { totals.push_back(total); });
  planks.Configure();
  planks.Configure();  // twice is once
  const auto add = [this](ObjectType type, int count, std::optional<ItemToContainerSource> source,
                          bool isInventory = true) {
    Signals.Fire(SignalAddItemInContainer{
        .ObjectType = type, .AddedCount = count, .Source = source, .IsInventory = isInventory});
  };
  add(ObjectType::Plank, 2, ItemToContainerSource::Loot);
  add(ObjectType::Plank, 5, ItemToContainerSource::OtherContainer);
  add(ObjectType::Plank, 5, {});
  add(ObjectType::Plank, 5, ItemToContainerSource::Loot, false);
  add(ObjectType::Ore, 5, ItemToContainerSource::Loot);
  EXPECT_FALSE(planks.Satisfied().Value());
  add(ObjectType::Plank, 1, ItemToContainerSource::Loot);
  EXPECT_TRUE(planks.Satisfied().Value());
  add(ObjectType::Plank, 1, ItemToContainerSource::Loot);
  EXPECT_THAT(totals, ElementsAre(2, 3));
}

TEST_F(ConditionsTest, TwentyDegreesAreALookAbout) {
  ecs::GameEntity& player = Player();
  PlayerRotateCondition turned(Game);
  bool wasToldFirst = false;
  turned.SetSuccessAction([&] { wasToldFirst = !turned.Satisfied().Value(); });
  turned.Configure();
  turned.OnRotation(player, engine::Quaternion::Euler(0, 19.5f, 0));
  EXPECT_FALSE(turned.Satisfied().Value());
  turned.OnRotation(player, engine::Quaternion::Euler(0, -20.1f, 0));
  EXPECT_TRUE(turned.Satisfied().Value());
  EXPECT_TRUE(wasToldFirst);
}

TEST_F(ConditionsTest, TheBurnerMayBeEmptyFromTheStart) {
  ecs::GameEntity& balloon = game::CreateBalloon(Game, Uids, {}, {});
  balloon.ReplaceMaxFuel(100);
  balloon.ReplaceFuel(1);
  FuelBurnerFilledCondition burns(Game, 0);
  burns.Configure();
  EXPECT_FALSE(burns.Satisfied().Value());
  burns.OnFuel(balloon, 0);
  EXPECT_TRUE(burns.Satisfied().Value());

  balloon.ReplaceFuel(0);
  FuelBurnerFilledCondition isOut(Game, 0);
  isOut.Configure();
  EXPECT_TRUE(isOut.Satisfied().Value());
}

TEST_F(ConditionsTest, NobodyIsSentFartherThanEightyMetres) {
  Player();
  EXPECT_EQ(GetNearestObject(Game, IsTree), nullptr);
  const ecs::GameEntity& far = Thing(ObjectType::Tree, {0, 0, 79.9f}, 1);
  Thing(ObjectType::Tree, {80, 0, 0}, 1);
  EXPECT_EQ(GetNearestObject(Game, IsTree), &far);
  const ecs::GameEntity& near = Thing(ObjectType::Tree, {0, 0, 5}, 1);
  Thing(ObjectType::PalmTree, {0, 0, 1}, 1);
  EXPECT_EQ(GetNearestObject(Game, IsTree), &near);
  EXPECT_THAT(GetAllObjects(Game, IsTree), ElementsAre(&far, &near));
}

TEST_F(ConditionsTest, AnyOfTheTreesMayFall) {
  Player();
  Thing(ObjectType::Tree, {0, 0, 5}, 3);
  ecs::GameEntity& tree = Thing(ObjectType::Tree, {0, 0, 9}, 3);
  ManyItemsWithDurabilityChangedCondition felled(Game, IsTree);
  felled.Configure();
  ecs::TellDurability(tree, 0.001f);
  EXPECT_FALSE(felled.Satisfied().Value());
  ecs::TellDurability(tree, 0);
  EXPECT_TRUE(felled.Satisfied().Value());
}

}  // namespace
}  // namespace tutorial
