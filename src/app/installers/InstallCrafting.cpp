/*
 * Binds recipes and crafting on one side and the crafting panels on the other. InstallCrafting
 * needs only a container, while InstallCraftingPanels also takes the canvas for its views. The bag
 * scene installs the panels first and the services after them.
 */
#include "app/Installers.h"

#include "core/proxies/BindToProxy.h"
#include "game/items/crafting/CraftService.h"
#include "game/items/receipts/ReceiptService.h"
#include "proxies/CraftServiceProxy.h"
#include "ui/crafting/CraftWindows.h"
#include "ui/crafting/FrictionlessCraftViewController.h"
#include "ui/crafting/StationUpgradeView.h"
#include "ui/framework/UiBindExtensions.h"

namespace app {

using namespace engine::compose;
using namespace ui::crafting;
using ui::BindUiView;

void AddCraftingScripts(engine::scene::ScriptCatalog& scripts) {
  scripts.Add<ui::containers::ContainerItemView>("ContainerItemView");
}

void InstallCrafting(Container& game) {
  using namespace game::items;
  game.Single<ReceiptService>().As<IReceiptService>();
  // The added As also offers the concrete CraftService, for those who need it and not the
  // interface.
  core::proxies::BindToProxyAsSingle<ICraftService, CraftService, CraftServiceProxy>(game).As<CraftService>();
}

void InstallCraftingPanels(Container& game, engine::scene::Object& canvas) {
  BindUiView<CraftStartViewController, CraftStartView>(game, canvas)
      .As<CraftStartViewController, ICraftStartViewController, IInitializable, IDisposable>();
  // The second binding of ICraftStartViewController: whoever handles that interface has to reckon
  // with both this controller and the one above.
  BindUiView<FurnitureCraftStartViewController, FurnitureCraftStartView>(game, canvas)
      .As<FurnitureCraftStartViewController, ICraftStartViewController, IInitializable, IDisposable>();
  // Has no IInitializable, so a caller opens it with a station's uid and type, as the bag scene
  // does.
  BindUiView<CraftContainerViewController, CraftContainerView>(game, canvas)
      .As<CraftContainerViewController>();
  BindUiView<FurnitureCraftContainerViewController, FurnitureCraftContainerView>(game, canvas)
      .As<FurnitureCraftContainerViewController>();
  BindUiView<CraftSlotsViewController, CraftSlotsView>(game, canvas).As<CraftSlotsViewController>();
  BindUiView<FrictionlessCraftViewController, FrictionlessCraftView>(game, canvas)
      .As<FrictionlessCraftViewController, IInitializable, IDisposable>();
  BindUiView<StationUpgradeViewController, StationUpgradeView>(game, canvas);
  // Bound only as IInitializable, so nothing can ask for it by its own type.
  game.Single<CraftWindows>().As<IInitializable>();
}

}  // namespace app
