/*
 * Looks up crafting recipes by station and object in a small table whose order matters. Price,
 * time, count and advert lookups want a recipe that yields nothing besides the object, while the
 * ingredient and outcome lookups also accept recipes with by-products. A changed process time
 * lives in the service and leaves the table as it was.
 */
#include "game/items/receipts/ReceiptService.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include "core/settings/ReceiptsBase.h"
#include "engine/base/Errors.h"

namespace game::items {
namespace {

using ecs::ItemVo;
using ecs::ObjectType;
using ecs::StationType;
using testing::ElementsAre;

struct ReceiptServiceTest : testing::Test {
  ReceiptServiceTest() {
    // The order of rows is part of the tests. The first one yields Coal and Fiber together, so
    // number lookups must pass over it, and of the two plain Bonfire recipes for Coal the one with
    // price 7 must come before the one with price 9.
    Recipes.Data = {{.Name = "Both at once",
                     .StationType = StationType::Bonfire,
                     .ProcessTimeS = 5,
                     .Price = 1,
                     .Income = {{ObjectType::Wood, 1}},
                     .Outcome = {{ObjectType::Coal, 1}, {ObjectType::Fiber, 2}}},
                    {.Name = "Coal",
                     .StationType = StationType::Bonfire,
                     .ProcessTimeS = 20,
                     .Price = 7,
                     .WatchAdToCountEquivalent = 4,
                     .Income = {{ObjectType::Plank, 3}},
                     .Outcome = {{ObjectType::Coal, 2}}},
                    {.Name = "More coal",
                     .StationType = StationType::Bonfire,
                     .ProcessTimeS = 40,
                     .Price = 9,
                     .Income = {{ObjectType::Plank, 5}},
                     .Outcome = {{ObjectType::Coal, 6}}},
                    {.Name = "Coal elsewhere",
                     .StationType = StationType::Furnace,
                     .ProcessTimeS = 60,
                     .Income = {{ObjectType::Wood, 2}},
                     .Outcome = {{ObjectType::Coal, 3}}}};
  }

  // Writes items as Type:Count in their given order, so a failed match shows reordering and
  // duplicates.
  std::vector<std::string> Names(const std::vector<ItemVo>& items) {
    std::vector<std::string> names;
    for (const ItemVo& item : items)
      names.push_back(std::string(engine::NameOf(item.Type)) + ":" + std::to_string(item.Count));
    return names;
  }

  // Must stay above Service, which is built from it. Data is still empty at that moment and is
  // filled in the constructor body, so the service has to read the table when it is asked, not
  // when it is built.
  core::settings::ReceiptsBase Recipes;
  ReceiptService Service{Recipes};
};

TEST_F(ReceiptServiceTest, TheFirstRecipeForNothingElseCounts) {
  EXPECT_EQ(Service.GetPrice(StationType::Bonfire, ObjectType::Coal), 7);
  EXPECT_EQ(Service.GetProcessTimeS(ObjectType::Coal, StationType::Bonfire), 20);
  EXPECT_EQ(Service.GetCount(ObjectType::Coal, StationType::Bonfire), 2);
  EXPECT_EQ(Service.GetWatchAdToEquivalent(ObjectType::Coal, StationType::Bonfire), 4);
  // Fiber comes only as a by-product.
  EXPECT_EQ(Service.GetPrice(StationType::Bonfire, ObjectType::Fiber), -1);
  EXPECT_EQ(Service.GetProcessTimeS(ObjectType::Fiber, StationType::Bonfire), -1);
  EXPECT_EQ(Service.GetCount(ObjectType::Fiber, StationType::Bonfire), -1);
  EXPECT_EQ(Service.GetWatchAdToEquivalent(ObjectType::Fiber, StationType::Bonfire), -1);
}

TEST_F(ReceiptServiceTest, ShortensACraftForThisGameOnly) {
  Service.SetProcessTimeS(ObjectType::Coal, 1, StationType::Bonfire);
  // No plain recipe for Fiber exists, so setting its time is quietly ignored and the lookup below
  // still gives -1.
  Service.SetProcessTimeS(ObjectType::Fiber, 1, StationType::Bonfire);
  EXPECT_EQ(Service.GetProcessTimeS(ObjectType::Coal, StationType::Bonfire), 1);
  EXPECT_EQ(Service.GetProcessTimeS(ObjectType::Coal, StationType::Furnace), 60);
  EXPECT_EQ(Service.GetProcessTimeS(ObjectType::Fiber, StationType::Bonfire), -1);
  // A second service over the same table still sees 20, which shows that the 1 was not written
  // into Recipes.
  EXPECT_EQ(ReceiptService(Recipes).GetProcessTimeS(ObjectType::Coal, StationType::Bonfire), 20);
}

TEST_F(ReceiptServiceTest, KnowsWhatGoesInAndWhatComesOut) {
  // Coal finds the first row here, by-product or not, hence Wood:1 and not Plank:3. Fiber stands
  // second in that row's outcome and is not found, which throws instead of giving -1.
  EXPECT_THAT(Names(Service.GetIncomeObjects(StationType::Bonfire, ObjectType::Coal)), ElementsAre("Wood:1"));
  EXPECT_THAT([&] { Service.GetIncomeObjects(StationType::Bonfire, ObjectType::Fiber); },
              testing::ThrowsMessage<engine::Error>(
                  "[ReceiptService] Can not find receipt in station Bonfire for object Fiber"));
  EXPECT_THAT(Names(Service.GetOutcomeObjects(ObjectType::Wood, StationType::Bonfire)),
              ElementsAre("Coal:1", "Fiber:2"));
  // An ingredient that no recipe uses gives an empty list, not an error.
  EXPECT_THAT(Names(Service.GetOutcomeObjects(ObjectType::Stone, StationType::Bonfire)), ElementsAre());

  // Outcomes come in table order and are not merged, so Coal appears three times.
  EXPECT_THAT(Names(Service.GetAllItemsForStation(StationType::Bonfire)),
              ElementsAre("Coal:1", "Fiber:2", "Coal:2", "Coal:6"));
  EXPECT_TRUE(Service.CanStationCraftItem(StationType::Bonfire, ObjectType::Fiber));
  EXPECT_FALSE(Service.CanStationCraftItem(StationType::Furnace, ObjectType::Fiber));
}

}  // namespace
}  // namespace game::items
