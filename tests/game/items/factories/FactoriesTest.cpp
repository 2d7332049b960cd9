/*
 * Checks what the item factories build from settings and what the spawn service picks from its
 * lists. No systems run here: a test fills the settings tables, calls a factory or the service,
 * and reads the entity or name that comes back. The service builds its objects through the object
 * factory, which in turn uses the item factory, and all of them look into the tables at the time
 * of the call. The current place in the queue of oases is kept in the match context, outside the
 * service.
 */
#include <gmock/gmock.h>

#include "core/services/EngineRandomProvider.h"
#include "core/settings/Databases.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/ObjectSettingVo.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/WeaponBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Owner.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/Equippable.h"
#include "ecs/model/game/Health.h"
#include "ecs/model/game/Hunger.h"
#include "ecs/model/game/MaxDurability.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/Weapon.h"
#include "ecs/model/match/OasisSpawnIndex.h"
#include "engine/base/Errors.h"
#include "game/items/factories/ItemFactory.h"
#include "game/items/factories/ObjectFactory.h"
#include "game/items/factories/ObjectService.h"

namespace game::items {
namespace {

using namespace core::settings;
using ecs::GameEntity;
using ecs::ObjectType;

// Members are built in the order of declaration, and each factory takes the ones above it, so
// contexts and settings must stay before Items, Items before Factory and Factory before Service.
struct FactoriesTest : testing::Test {
  ecs::GameContext Game;
  ecs::MatchContext Match;
  ecs::UidGenerator Uids;
  ObjectsSettingBase Objects;
  WeaponBase Weapons;
  ObjectSpawnSettingsBase Spawn;
  OasisBaseScriptable Oases;
  engine::Random Chance;
  core::EngineRandomProvider Random{Chance};
  ItemFactory Items{Game, Uids, Objects, Objects};
  ObjectFactory Factory{Items, Objects, Weapons};
  ObjectService Service{Spawn, Oases, Factory, Match, Random};

  // Adds one entry to the general table. The group given here decides what Create builds when it
  // is called with a type alone.
  void Set(ObjectType type, ObjectGroupType group, int durability = 0, ecs::EEquipmentType worn = {}) {
    Objects.Data.ObjectSettings.push_back(
        {.Type = type, .ObjectGroup = group, .EquipmentType = worn, .Durability = durability});
  }
  // Lists every component that the entity has, so a test also fails on a component too many, which
  // single checks would miss.
  std::string KindsOf(const GameEntity& entity) {
    std::string kinds;
    for (int number = 0; number < ecs::GameComponentsLookup::TotalComponents; ++number)
      if (entity.Has(number)) kinds += std::string(ecs::GameComponentsLookup::componentNames[number]) + " ";
    return kinds;
  }
};

TEST_F(FactoriesTest, EachGroupHasItsOwnKinds) {
  // Some groups need a second table besides the general one: the hunger of a consumable and the
  // kind of a station come from here.
  Objects.Data.ConsumableSettings.push_back({.Type = ObjectType::Apple, .Hunger = 20});
  Objects.Data.StationSettings.push_back(
      {.Type = ObjectType::Bonfire, .StationType = ecs::StationType::FuelBurner});
  const std::tuple<ObjectType, ObjectGroupType, const char*> groups[] = {
      {ObjectType::Wood, ObjectGroupType::Item, "CanBeInteracted Capacity Item ObjectType Uid "},
      {ObjectType::Tree, ObjectGroupType::Resource, "CanBeInteracted ObjectType Resource Uid "},
      {ObjectType::Apple, ObjectGroupType::Consumable,
       "CanBeInteracted Capacity Consumable Hunger ObjectType Uid "},
      {ObjectType::Bed, ObjectGroupType::Structure, "Capacity Furniture ObjectType Uid "},
      {ObjectType::Chest, ObjectGroupType::Container, "CanBeInteracted DropContainer ObjectType Owner Uid "},
      {ObjectType::Bonfire, ObjectGroupType::Station, "Furniture ObjectType Station Uid "},
      {ObjectType::Axe, ObjectGroupType::Tool, "Capacity ObjectType Tool Uid "},
      {ObjectType::Note, ObjectGroupType::FlyingBox,
       "Aimable FlyingBox Health InAir MaxHealth ObjectType Uid "}};
  for (const auto& [type, group, kinds] : groups) {
    Set(type, group);
    GameEntity& made = Factory.Create(type);
    // Components are listed by number, which need not be alphabetical order. Splitting into words
    // and sorting both sides makes the comparison independent of order and of the trailing space.
    auto sorted = [](std::string text) {
      std::vector<std::string> words;
      std::stringstream stream(text);
      for (std::string word; stream >> word;) words.push_back(word);
      std::ranges::sort(words);
      return words;
    };
    EXPECT_EQ(sorted(KindsOf(made)), sorted(kinds)) << kinds;
  }
  EXPECT_EQ(Factory.Create(ObjectType::Apple).hunger().Value, 20);
  EXPECT_EQ(Factory.Create(ObjectType::Bonfire).station().Type, ecs::StationType::FuelBurner);
  const GameEntity& crate = Factory.Create(ObjectType::Chest);
  // The type asked for was Chest, but an object of the Container group carries the type
  // DropContainer. The empty owner exists from the start, so it can be replaced later.
  EXPECT_EQ(crate.objectType().Value, ObjectType::DropContainer);
  EXPECT_EQ(crate.owner().Uid, ecs::Uid::Empty);
}

TEST_F(FactoriesTest, SettingsOfATypeHoldInEveryGroup) {
  Set(ObjectType::Axe, ObjectGroupType::Tool, 50, ecs::EEquipmentType::Weapon);
  Weapons.Data.push_back({.Type = ObjectType::Axe});
  // The group passed here wins over the Tool group in the settings. Equipment slot, durability and
  // weapon depend on the type and are added all the same.
  const GameEntity& axe = Factory.Create(ObjectType::Axe, ObjectGroupType::Item);
  EXPECT_TRUE(axe.isItem());
  EXPECT_FALSE(axe.isTool());
  EXPECT_EQ(axe.equippable().Value, ecs::EEquipmentType::Weapon);
  EXPECT_EQ(axe.durability().Value, 50);
  EXPECT_EQ(axe.maxDurability().Value, 50);
  // The component points at the entry in the table and is no copy, so the table has to outlive the
  // entity and keep its entries in place.
  EXPECT_EQ(axe.weapon().Value, &Weapons.Data[0]);
}

TEST_F(FactoriesTest, UnknownTypesThrow) {
  // Two different failures: Wood has settings but a group that the factory cannot build, while
  // Stone has no settings at all.
  Set(ObjectType::Wood, ObjectGroupType{2});
  EXPECT_THROW(Factory.Create(ObjectType::Wood), engine::OutOfRangeError);
  EXPECT_THROW(Factory.Create(ObjectType::Stone), engine::Error);
  // Neither failure may leave a half-built entity behind.
  EXPECT_EQ(Game.Count(), 0);
}

TEST_F(FactoriesTest, ChanceListsMayBeEmpty) {
  // An empty list is a valid setting and gives None or an empty name, not an error.
  EXPECT_EQ(Service.GetLootByChance(), ObjectType::None);
  EXPECT_EQ(Service.GetEnvironmentByChance(), "");
  EXPECT_EQ(Service.GetOasisByChance(), "");
  EXPECT_EQ(Service.GetOasisByQueue(), "");
  EXPECT_EQ(Service.GetTutorialOasis(), "");
  Spawn.Data.LootChances = {{ObjectType::Wood, 3}};
  // Weights of 0 and 1 make the result certain without fixing the random numbers: Cairn cannot be
  // drawn.
  Spawn.Data.InterestPointObjectChance = {{"Cairn", 0}, {"Grove", 1}};
  EXPECT_EQ(Service.GetLootByChance(), ObjectType::Wood);
  EXPECT_EQ(Service.GetInterestPointByChance(), "Grove");
}

TEST_F(FactoriesTest, OasesComeInTurn) {
  Oases.Data.OasisSpawnQueue = {"A", "B", "C"};
  std::string names;
  for (int i = 0; i < 5; ++i) names += Service.GetOasisByQueue();
  EXPECT_EQ(names, "ABCAB");
  // The index names the oasis that comes next. After A, B, C, A, B that is C, at index 2.
  EXPECT_EQ(Match.oasisSpawnIndex().Value, 2);
  // A saved index may not match the queue: 5 and 3 lie past its end, and -1 lies before it. Each
  // starts again at A and is not wrapped round; 5 modulo 3 would have given C.
  for (const int saved : {5, 3, -1}) {
    Match.ReplaceOasisSpawnIndex(saved);
    EXPECT_EQ(Service.GetOasisByQueue(), "A") << saved;
    EXPECT_EQ(Match.oasisSpawnIndex().Value, 1);
  }
}

TEST_F(FactoriesTest, LootLiesOnTheGroundAndBoxesFly) {
  Set(ObjectType::Wood, ObjectGroupType::Item);
  Set(ObjectType::FlyingBox, ObjectGroupType::FlyingBox);
  // None is what an empty chance list returns, so spawning it must do nothing.
  Service.SpawnLoot(ObjectType::None, {});
  EXPECT_EQ(Game.Count(), 0);
  Service.SpawnLoot(ObjectType::Wood, {1, 2, 3});
  const GameEntity& wood = *Game.GetGroup(ecs::GameMatcher::Item()).Single();
  EXPECT_TRUE(wood.isOnGround() && wood.isInstantiate());
  EXPECT_EQ(wood.position().Value, (engine::Vector3{1, 2, 3}));
  const GameEntity& box = Service.SpawnFlyingBox({0, 15, 0});
  EXPECT_TRUE(box.isInAir() && box.isInstantiate() && !box.isOnGround());
}

}  // namespace
}  // namespace game::items
