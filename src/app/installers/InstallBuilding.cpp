/*
 * Binds the services that build things and those that preview and place them, and separately the
 * panel that belongs to placement. The constructors share one interface, and the order in which
 * they are bound decides which of them gets a thing.
 */
#include "app/Installers.h"

#include "core/proxies/BindToProxy.h"
#include "game/building/ConstructionsService.h"
#include "game/building/FurnitureFactory.h"
#include "game/building/constructors/BalloonConstructor.h"
#include "game/building/constructors/ChestConstructor.h"
#include "game/building/constructors/InteractableConstructor.h"
#include "game/building/constructors/StructureConstructor.h"
#include "game/building/placement/ConstructionPreviewFactory.h"
#include "game/building/placement/ConstructionPreviewService.h"
#include "game/building/placement/PlacementService.h"
#include "proxies/PlacementServiceProxy.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/placement/PlacementViewController.h"

namespace app {

using namespace game::building;
using namespace ui::placement;

// Kept apart from the services, so a scene can have these without the panel's controller: the
// construction scene calls InstallBuilding but binds PlacementView on its own.
void InstallBuildingPanel(engine::compose::Container& game, engine::scene::Object& canvas) {
  ui::BindUiView<PlacementViewController, PlacementView>(game, canvas)
      .As<PlacementViewController, engine::compose::IInitializable>();
}

void InstallBuilding(engine::compose::Container& game) {
  game.Single<ConstructionsService>().As<IConstructionsService, ecs::IResetable>();
  game.Single<FurnitureFactory>().As<IFurnitureFactory>();
  // The factory uses the first of these constructors that fits.
  game.Single<BalloonConstructor>().As<BalloonConstructor, IConstructor>();
  // A thing that would suit both this constructor and the next goes to this one, so moving these
  // lines changes what gets built.
  game.Single<ChestConstructor>().As<IConstructor>();
  game.Single<InteractableConstructor>().As<IConstructor>();
  game.Single<StructureConstructor>().As<IConstructor>();

  game.Single<ConstructionPreviewFactory>().As<IConstructionPreviewFactory>();
  game.Single<ConstructionPreviewService>().As<IConstructionPreviewService>();
  // Others ask for IPlacementService; the service and its proxy are both named only here.
  core::proxies::BindToProxyAsSingle<IPlacementService, PlacementService, PlacementServiceProxy>(game);
}

}  // namespace app
