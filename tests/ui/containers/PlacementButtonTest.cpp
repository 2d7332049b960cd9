/*
 * Checks the button that takes furniture from the inventory to place it in the world. The fixture
 * plays both the source of the selected slot and the slot itself, backed by the entity in
 * Selected. Activate decides whether the button shows, and a click writes the placement mode and
 * fires the signal to go back.
 */
#include "core/settings/Databases.h"
#include "core/signals/MessageSignals.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/input/PlacementMode.h"
#include "ui/UiFixture.h"
#include "ui/containers/ItemContainerHandlers.h"

namespace ui::containers {
namespace {

struct PlacementButtonTest : UiFixture, IItemSlotGetter, IItemSlot {
  PlacementButtonTest() {
    Scripts.Add<ItemNameInfoView>("ItemNameInfoView");
    Scene.Start();
  }
  // The other getters read Selected without a check, so they may be called just when this returns
  // a slot.
  const IItemSlot* ItemSlot() const override { return Selected ? this : nullptr; }
  ecs::Uid EntityUid() const override { return Selected->uid().Value; }
  ecs::ObjectType ObjectType() const override { return Selected->objectType().Value; }
  int Count() const override { return 1; }

  ecs::GameEntity& Make(int uid, ecs::ObjectType type) {
    ecs::GameEntity& stack = Game.CreateEntity();
    stack.AddUid(ecs::Uid(uid));
    stack.AddObjectType(type);
    return stack;
  }

  ecs::GameContext Game;
  // Hides the pointer input of the base class under the same name; the handler gets this one.
  ecs::InputContext Input;
  const ecs::GameEntity* Selected = nullptr;
};

TEST_F(PlacementButtonTest, FurnitureIsTakenOutOfTheBagToFindAPlaceForIt) {
  int closed = 0;
  const auto closing = Signals.On<signals::SignalBackWindow>([&](const auto&) { ++closed; });
  auto& view = Scene.Get<UiPanels>().Create<InventoryView>(Canvas);
  const engine::canvas::Button& button = *view.ButtonPlacement;
  PlacementContainerHandler handler(view, Game, Input, Signals);
  handler.Configure(*this);

  // Nothing is selected yet, so this click must not close the window.
  view.ButtonPlacement->Click();
  Selected = &Make(1, ecs::ObjectType::Apple);
  handler.Activate();
  EXPECT_FALSE(button.Owner().IsActiveItself());
  EXPECT_EQ(closed, 0);

  ecs::GameEntity& chest = Make(2, ecs::ObjectType::Chest);
  chest.isFurniture(true);
  Selected = &chest;
  handler.Activate();
  EXPECT_TRUE(button.Owner().IsActiveItself());
  view.ButtonPlacement->Click();
  EXPECT_EQ(Input.placementMode().PlaceObjectType, ecs::ObjectType::Chest);
  // The chest comes out of the bag and is not an object being moved, so no id is set.
  EXPECT_FALSE(Input.placementMode().ChangePlaceObjectUid);
  EXPECT_EQ(closed, 1);
}

}  // namespace
}  // namespace ui::containers
