/*
 * Loads JSON data sets into their database types and checks the few values that scenarios build
 * on, such as how full a bag is or what a receipt makes. A path is formed from the name of a set,
 * the file is parsed into the requested type, and its getters are compared with the expected
 * figures. The larger groups are driven by tables, so another set of the same kind needs just
 * another row.
 */
#include <gtest/gtest.h>

#include "core/settings/BalloonSettingBase.h"
#include "core/settings/DailyQuestsBase.h"
#include "core/settings/DatabaseFile.h"
#include "core/settings/DefaultItemsBase.h"
#include "core/settings/DiaryDatabase.h"
#include "core/settings/DiaryLevelRewardVo.h"
#include "core/settings/DiaryQuestVo.h"
#include "core/settings/InitialPlayerParametersBase.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "core/settings/ObjectsSettingBase.h"
#include "core/settings/ReceiptsBase.h"
#include "core/settings/SteadySettings.h"
#include "core/settings/ToolForHarvestBase.h"

// What scenarios put in the place of the game's own settings.
namespace core::settings {
namespace {

template <class Database>
Database Read(const std::string& name) {
  // The path climbs one level to reach the tests, so it depends on the folder from which reading
  // starts.
  return ReadDatabase<Database>("../tests/scenarios/BaseGameLoop/" + name + ".json");
}

TEST(DataSets, FillABagOfTenSlots) {
  // Slot sizes come from the ordinary object settings, so a change there can alter the counts
  // below without an edit to any of these sets.
  const auto& objects = SteadySettings().Get<ObjectsSettingBase>();
  const std::pair<const char*, int> sets[] = {
      {"Collect/DefaultItemsBase", 0},
      {"BuildFurniture/DefaultItemsBase", 1},
      {"Harvest/DefaultItemsBase", 2},
      {"Collect/DefaultItemsBase_InventoryFull", 10},
      {"BuildFurniture/DefaultItemsBase_InventoryFull", 10},
      {"DropContainer/DefaultItemsBase_InventoryFull", 10},
      {"DropContainer/DefaultItemsBase_Inventory_One_Slot_Empty", 9},
      {"Diary/DefaultItemsBase_InventoryOneSlotFree", 9},
      {"DropContainer/DefaultItemsBase_OneSlotNotFull", 10},
      {"DropContainer/DropContainerItems", 6},
      {"InventoryActions/DefaultItemsBase", 3},
      {"InventoryActions/Split_Full_DefaultItemsBase", 10},
  };
  for (const auto& [name, expected] : sets) {
    int slots = 0;
    const auto items = Read<DefaultItemsBase>(name);
    for (const ecs::ItemVo& item : items.Items()) {
      const int perSlot = objects.GetObject(item.Type).MaxItemCountInSlot;
      // Rounds up to whole slots: 11 pieces at 10 per slot give (11 + 9) / 10 = 2. The slot size
      // must not be zero, and two entries of one type do not share a slot.
      slots += (item.Count + perSlot - 1) / perSlot;
    }
    EXPECT_EQ(slots, expected) << name;
  }
}

TEST(DataSets, OfferWhatAScenarioCrafts) {
  const struct {
    const char* Name;
    ecs::ObjectType Product;
    int Count;
    int Seconds;
  } sets[] = {
      {"Craft/ReceiptsBase", ecs::ObjectType::Coal, 2, 0},
      {"Craft/ReceiptsBase_WaitProcessing", ecs::ObjectType::Coal, 2, 4},
      {"Craft/ReceiptsBase_ProcessTime", ecs::ObjectType::Coal, 2, 600},
      {"Craft/ReceiptsBaseNoCoins", ecs::ObjectType::Coal, 2, 600},
      {"Craft/ReceiptsBase_Hat", ecs::ObjectType::Hat, 1, 0},
      {"Craft/ReceiptsBaseCoinsCraft", ecs::ObjectType::Coin, 5, 0},
      {"BuildFurniture/ReceiptsBase", ecs::ObjectType::WoodenFloor, 1, 0},
      {"BuildFurniture/LackingItemsReceiptsBase", ecs::ObjectType::WoodenFloor, 1, 0},
  };
  for (const auto& [name, product, count, seconds] : sets) {
    auto receipts = Read<ReceiptsBase>(name);
    // Just the first outcome of the first receipt is compared, so the order within a set matters.
    // The inner parentheses keep the comma between the braces from splitting the macro's
    // arguments.
    EXPECT_EQ(receipts.Receipts().at(0).Outcome.at(0), (ecs::ItemVo{product, count})) << name;
    EXPECT_EQ(receipts.Receipts().at(0).ProcessTimeS, seconds) << name;
  }
}

TEST(DataSets, SpawnOneThingOnly) {
  // Only the first loot chance is looked at, and a set without one makes at() throw.
  EXPECT_EQ(Read<ObjectSpawnSettingsBase>("Collect/ObjectSpawnSettings").GetLootChances().at(0).Type,
            ecs::ObjectType::Stone);
  EXPECT_EQ(Read<ObjectSpawnSettingsBase>("Harvest/ObjectSpawnSettings").GetLootChances().at(0).Type,
            ecs::ObjectType::StoneBoulder);
  EXPECT_EQ(Read<ObjectSpawnSettingsBase>("DropContainer/ObjectSpawnSettings").GetLootChances().at(0).Type,
            ecs::ObjectType::DropContainer);
  EXPECT_TRUE(Read<ObjectSpawnSettingsBase>("InventoryActions/ObjectSpawnSettings").GetLootChances().empty());
  // The harvest set spawns boulders, so its tools have to offer the pickaxe for them.
  EXPECT_EQ(Read<ToolForHarvestBase>("Harvest/ToolForHarvestBase")
                .GetToolTypeByResource(ecs::ObjectType::StoneBoulder),
            ecs::ObjectType::Pickaxe);
}

TEST(DataSets, ChangeOneValueOfTheGamesOwn) {
  const auto objects = Read<ObjectsSettingBase>("Harvest/ObjectsSettingBase");
  EXPECT_EQ(objects.GetObject(ecs::ObjectType::Pickaxe).Durability, 1);
  // A set that held nothing but the changed durability would fail here: the pickaxe still needs a
  // title and the axe its 30.
  EXPECT_FALSE(objects.GetObject(ecs::ObjectType::Pickaxe).Title.empty());
  EXPECT_EQ(objects.GetObject(ecs::ObjectType::Axe).Durability, 30);
  EXPECT_EQ(Read<BalloonSettingBase>("BalloonFuelBurner/BalloonSettingBase").FuelSlots().size(), 4u);
  EXPECT_GT(Read<InitialPlayerParametersBase>("InventoryActions/InitialPlayerParametersBase").Speed(), 0);
}

TEST(DataSets, KeepADiaryOfAFewDays) {
  // The first entry is written out as a pair to settle the type of the list; the braced ones take
  // it over.
  for (const auto& [name, days] : {std::pair("Diary/DiaryDatabaseTest", 2),
                                   {"Diary/DiaryDatabase3RecordsTest", 3},
                                   {"Diary/DiaryDatabase4RecordsTest", 4}}) {
    const auto diary = Read<DiaryDatabase>(name);
    diary.Validate();
    EXPECT_EQ(diary.GetLastRecordDay(), days);
    EXPECT_EQ(diary.GetQuestsByRecordDay(1).size(), 5u);
    EXPECT_EQ(diary.GetQuestsByRecordDay(2).size(), 5u);
    EXPECT_EQ(diary.GetQuests().at(0).Index, 1);
    EXPECT_EQ(diary.GetQuests().at(0).Target(), 10);

    // Regular and full rewards are added up over the levels, so 12 is their sum, however they are
    // split.
    std::size_t rewards = 0;
    for (const DiaryLevelRewardVo& level : diary.GetLevelRewards())
      rewards += level.RegularRewards.size() + level.FullRewards.size();
    EXPECT_EQ(rewards, 12u);
  }
  std::vector<int> targets;
  // This path lies outside the scenario folder, so it does not go through Read. The targets are
  // compared in the order of the quests, so moving a quest breaks the check as well.
  const auto daily = ReadDatabase<DailyQuestsBase>("Settings/DailyQuestsBase.json");
  for (const DiaryQuestVo& quest : daily.Quests()) targets.push_back(quest.Target());
  EXPECT_EQ(targets, (std::vector{10, 3, 2, 3, 8, 2, 2}));
}

}  // namespace
}  // namespace core::settings
