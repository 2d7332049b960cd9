/*
 * Binds the panels for everything that holds items: the bag, equipment, chests, dropped crates and
 * fuel burners, along with dragging and item details. AddContainerScripts registers the view types
 * by name, and InstallContainerPanels binds views and controllers on a canvas that the caller has
 * already created. The character preview is not bound like the other views but created from a
 * template when it is asked for.
 */
#include "app/Installers.h"

#include "ui/containers/ChestViewController.h"
#include "ui/containers/DropContainerViewController.h"
#include "ui/containers/EquipmentViewController.h"
#include "ui/containers/InventoryViewController.h"
#include "ui/containers/ItemContainerHandlers.h"
#include "ui/containers/slots/DragViewController.h"
#include "ui/containers/slots/ItemInfoViewController.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/fuel/FuelBurnerViewController.h"

namespace app {

using namespace engine::compose;
using namespace ui::containers;
using namespace ui::fuel;
using ui::BindUiView;

// The strings are the names under which the scripts are looked up, so renaming a type must not
// change them by accident.
void AddContainerScripts(engine::scene::ScriptCatalog& scripts) {
  scripts.Add<EquipmentItemSlot>("EquipmentItemSlot");
  scripts.Add<ItemNameInfoView>("ItemNameInfoView");
  scripts.Add<SlotView>("SlotView");
  scripts.Add<CharacterEquipmentItem>("CharacterEquipmentItem");
  scripts.Add<CharacterEquipmentView>("CharacterEquipmentView");
}

namespace {

// The buttons below the bag, in the order in which they stand there.
void BindItemButtons(Container& game) {
  // All five share one type, and their order is the order of the bindings: a new line between
  // Split and Drop puts its button between those two.
  game.Single<UseItemContainerHandler>().As<AItemContainerHandler>();
  game.Single<PlacementContainerHandler>().As<AItemContainerHandler>();
  game.Single<EquipContainerHandler>().As<AItemContainerHandler>();
  game.Single<SplitContainerHandler>().As<AItemContainerHandler>();
  game.Single<DropContainerHandler>().As<AItemContainerHandler>();
}

}  // namespace

void InstallContainerPanels(Container& game, engine::scene::Object& canvas) {
  game.Single<ItemIcons>();
  game.Fresh<ItemNameInfoViewHandler>();
  // The lambda runs after this function has returned, so it captures a pointer to the canvas by
  // value; the canvas must still exist then. The template has to carry a CharacterEquipmentView,
  // since the result of Get is dereferenced without a check.
  game.CachedFrom([parent = &canvas](Container& services) -> CharacterEquipmentView& {
    return *services.Get<engine::scene::Templates>()
                .Create("CharacterPreview", parent)
                .Get<CharacterEquipmentView>();
  });

  BindUiView<DragViewController, DragView>(game, canvas).As<DragViewController, IInitializable>();
  BindUiView<ItemInfoViewController, ItemInfoView>(game, canvas)
      .As<ItemInfoViewController, IInitializable, IDisposable>();
  // Here the view is bound by itself and its controller on the next line, while the other panels
  // bind both in one call.
  BindUiView<EquipmentView>(game, canvas).As<EquipmentView, IEquipmentView>();
  game.Single<EquipmentViewController>().As<EquipmentViewController, IInitializable>();
  BindItemButtons(game);
  // Offered only through its interface, not under its own type, so others have to ask for
  // IInventoryViewController.
  BindUiView<InventoryViewController, InventoryView>(game, canvas)
      .As<IInventoryViewController, IInitializable>();
  BindUiView<ChestViewController, ChestView>(game, canvas).As<ChestViewController, IInitializable>();
  BindUiView<DropContainerViewController, DropContainerView>(game, canvas)
      .As<DropContainerViewController, IInitializable, IDisposable>();
  BindUiView<FuelBurnerViewController, FuelBurnerView>(game, canvas)
      .As<FuelBurnerViewController, IInitializable>();
}

}  // namespace app
