/*
 * Plays a round of crafting by hand: the test puts ingredients into the bag, opens the window with
 * a key, clicks the start button and then compares the bag with the text on the ingredient cells.
 * The steps share one stock, so their order decides the numbers: the planks from the first click
 * are what the spear uses up later.
 */
#include "app/composition/PlayedWindows.h"
#include "core/settings/IStationsSettingBase.h"
#include "ecs/model/common/Index.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/game/Coins.h"
#include "ecs/model/game/InContainer.h"
#include "engine/streams/Subscriptions.h"
#include "game/building/IFurnitureFactory.h"
#include "game/items/IContainerService.h"
#include "ui/crafting/CraftContainerView.h"
#include "ui/crafting/CraftSlotsView.h"
#include "ui/crafting/CraftStartView.h"
#include "ui/crafting/FrictionlessCraftView.h"
#include "ui/framework/IWindowsController.h"

namespace app {
namespace {

using namespace ui::crafting;

struct CraftTest : PlayedWindows {
  static constexpr std::string_view Make = "[CraftStartView] - ButtonStart";

  std::string Window() { return Get<ui::IWindowsController>().Windows().front()->Name(); }
  template <class View>
  void Choose(ObjectType product) {
    // Leaves at the first cell that shows the product. If none does, the loop runs out and the
    // throw below stops the test before a wrong recipe can be started.
    for (const ui::containers::ContainerItemView* cell : Get<View>().Items.GetItems())
      if (cell->ObjectType == product) return Click(cell->Owner());
    throw engine::Error("There is no such recipe");
  }
  int InBag(ObjectType type) {
    const ecs::Uid bag = Get<ecs::GameContext>().inventoryEntity()->uid().Value;
    return Get<game::items::IContainerService>().GetCurrentItemCountInContainerByType(type, bag);
  }
  // "Wood 3/1" for each ingredient.
  std::string Needs(const CraftStartView& view) {
    std::string text;
    for (const ui::containers::ContainerItemView* cell : view.Ingredients.GetItems())
      text += std::string(engine::NameOf(cell->ObjectType)) + " " + cell->TextCount->Text() + " ";
    return text;
  }
  const LinkableCraftSlotItemView& Slot(int index) {
    return *Get<CraftSlotsView>().CollectionCraftSlotItems.GetItems()[index];
  }
};

TEST_F(CraftTest, PlanksAreMadeByHandAtOnce) {
  Give(ObjectType::Wood, 2);
  Tap(Key::C);
  ASSERT_EQ(Window(), "FurnitureBuild");
  EXPECT_EQ(Needs(Get<FurnitureCraftStartView>()), "Wood <size=25>2</size>/1 ");
  // One wood makes two planks, so of the 2 given above 1 is left on the cell.
  Click(Make);
  EXPECT_EQ(InBag(ObjectType::Plank), 2);
  EXPECT_EQ(Needs(Get<FurnitureCraftStartView>()), "Wood <size=25>1</size>/1 ");

  // A spear is put on, since the player has none.
  Give(ObjectType::Fiber, 2);
  Choose<FurnitureCraftContainerView>(ObjectType::WoodenSpear);
  Click(Make);
  EXPECT_EQ(InBag(ObjectType::WoodenSpear), 0);
  // The spear took both planks with it; the wood of the first part doesn't matter here.
  EXPECT_EQ(InBag(ObjectType::Plank), 0);
}

}  // namespace
}  // namespace app
