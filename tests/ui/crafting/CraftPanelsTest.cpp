/*
 * Checks what the crafting panels show for a station and for a running craft, with fake services
 * supplying recipes and containers. The fixture binds the fakes and three views to the scene and
 * starts it; a test then opens the container panel or drives one slot directly, and reads the
 * views. The scene works on the fixture's own objects, so a change to Known.Products is seen the
 * next time the panel opens.
 */
#include "core/settings/SteadySettings.h"
#include "core/signals/MessageSignals.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/ContainerSignals.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "game/items/IReceiptService.h"
#include "ui/UiFixture.h"
#include "ui/crafting/CraftContainerViewController.h"
#include "ui/crafting/CraftSlotsViewController.h"

namespace ui::crafting {
namespace {

using ecs::ItemVo;
using ecs::ObjectType;
using ecs::StationType;

struct Recipes : game::items::IReceiptService {
  int GetPrice(StationType, ObjectType) const override { return 0; }
  int GetProcessTimeS(ObjectType, StationType) const override { return 20; }
  void SetProcessTimeS(ObjectType, int, StationType) override {}
  int GetCount(ObjectType type, StationType) const override { return type == ObjectType::Rope ? 1 : -1; }
  // Outcome, income and the station's list share Products, so one assignment changes what is
  // offered, what it needs and what comes out.
  const std::vector<ItemVo>& GetOutcomeObjects(ObjectType, StationType) const override { return Products; }
  const std::vector<ItemVo>& GetIncomeObjects(StationType, ObjectType) const override { return Products; }
  int GetWatchAdToEquivalent(ObjectType, StationType) const override { return 1; }
  std::vector<ItemVo> GetAllItemsForStation(StationType) const override { return Products; }
  bool CanStationCraftItem(StationType, ObjectType) const override { return true; }
  std::vector<ItemVo> Products;
};

// A bag that is empty to whoever asks: lookups give null and counts give 0. CanAddItem still says
// yes, so lack of room is not what decides a result here.
struct EmptyBag : game::items::IContainerService {
  using Uid = ecs::Uid;
  game::items::AddItemResponse AddItem(ObjectType, int, int, Uid, std::optional<int>) override { return {}; }
  ecs::GameEntity* GetFirstItemByTypeFromContainer(ObjectType, Uid) override { return nullptr; }
  void RemoveItem(ObjectType, int, Uid, ecs::ItemFromContainerSource) override {}
  int GetFreeSlotIndex(Uid) override { return 0; }
  bool CanAddItem(ObjectType, int, Uid) override { return true; }
  bool CanEquipItemOrAddToInventory(ObjectType, int) override { return true; }
  int AddNewSlots(Uid, int) override { return 0; }
  int GetCurrentItemCountInContainerByType(ObjectType, Uid) override { return 0; }
  void MoveItemsFromOneContainerToAnother(Uid, Uid, ecs::ItemToContainerSource, int) override {}
};

struct CraftPanelsTest : UiFixture {
  CraftPanelsTest() {
    Signals.Declare<signals::SignalShowItemInfo>(engine::compose::Listeners::Optional);
    Signals.Declare<signals::SignalAddItemInContainer>();
    Signals.Declare<signals::SignalRemoveItemFromContainer>();
    Scripts.Add<containers::ItemNameInfoView>("ItemNameInfoView");
    Scripts.Add<containers::ContainerItemView>("ContainerItemView");
    core::settings::SteadySettings().BindTo(Scene);
    // The inventory is created before Scene.Start, so it is already there when controllers
    // initialise.
    Game.CreateEntity().AddUid(ecs::Uid{1});
    Game.GetEntityWithUid(ecs::Uid{1})->isInventory(true);
    Scene.Instance(Game);
    Scene.Instance(Action);
    Scene.Instance<game::items::IReceiptService>(Known);
    Scene.Instance<game::items::IContainerService>(_bag);
    Scene.Single<containers::ItemIcons>();
    Scene.Fresh<containers::ItemNameInfoViewHandler>();
    BindUiView<CraftStartViewController, CraftStartView>(Scene, Canvas)
        .As<CraftStartViewController, engine::compose::IInitializable, engine::compose::IDisposable>();
    BindUiView<CraftContainerViewController, CraftContainerView>(Scene, Canvas)
        .As<CraftContainerViewController>();
    BindUiView<CraftSlotsView>(Scene, Canvas);
    Scene.Start();
  }

  ecs::GameContext Game;
  ecs::ActionContext Action;
  Recipes Known;

 private:
  EmptyBag _bag;
};

TEST_F(CraftPanelsTest, TheFirstRecipeIsChosen) {
  // Opens the panel for a station and returns how many cells it then has. Uid 2 belongs to no
  // entity in Game, where only uid 1 was created.
  const auto cells = [this](StationType station) {
    Scene.Get<CraftContainerViewController>().Open(ecs::Uid{2}, station);
    return Scene.Get<CraftContainerView>().Items.Count();
  };
  const auto& start = Scene.Get<CraftStartView>();
  // With no products a Bonfire still has 5 cells, and the 3 products assigned below fit into them,
  // so the number stays 5.
  EXPECT_EQ(cells(StationType::Bonfire), 5);
  EXPECT_FALSE(start.CraftPanelRoot->IsActiveItself()) << "there is nothing to make";

  Known.Products.assign(3, {ObjectType::Rope, 1});
  EXPECT_EQ(cells(StationType::Bonfire), 5);
  EXPECT_EQ(cells(StationType::Regular), 10);
  EXPECT_TRUE(start.CraftPanelRoot->IsActiveItself());
  EXPECT_EQ(start.ItemResult->ObjectType, ObjectType::Rope);
  EXPECT_EQ(start.TextRemainingTime->Text(), "20");
  // 12 products are more than the 10 cells a Regular station had for 3, so the grid grows to 12.
  Known.Products.assign(12, {ObjectType::Rope, 1});
  EXPECT_EQ(cells(StationType::Regular), 12);
}

TEST_F(CraftPanelsTest, ASlotSaysHowLongItTakes) {
  auto& slots = Scene.Get<CraftSlotsView>().CollectionCraftSlotItems;
  slots.Resize(1);
  LinkableCraftSlotItemView& slot = *slots.GetItems()[0];
  ecs::GameEntity& entity = *Game.GetEntityWithUid(ecs::Uid{1});
  // Feeds one countdown value to the slot and returns its text, or "nothing" when the timer's
  // object is switched off. The slot keeps its state between calls, so the order of the
  // expectations below matters.
  const auto shown = [&](float seconds) {
    slot.OnCountdown(entity, seconds);
    return slot.TextTimer->Owner().IsActiveItself() ? slot.TextTimer->Text() : "nothing";
  };
  EXPECT_EQ(shown(75), "01:15");
  // The fraction is dropped, not rounded, and below a minute the seconds stand alone.
  EXPECT_EQ(shown(9.7f), "09");
  // A countdown of 0 leaves the text as it was, so the "09" of the call before is still there.
  EXPECT_EQ(shown(0), "09") << "the end is told otherwise";
  EXPECT_EQ(shown(31'000'000), "nothing") << "only coins end this one";
  // 3700 s are 1 h, 1 min and 40 s. Coming after the hidden timer, this also shows that an
  // ordinary value switches it on again.
  EXPECT_EQ(shown(3700), "01:01:40");
}

}  // namespace
}  // namespace ui::crafting
