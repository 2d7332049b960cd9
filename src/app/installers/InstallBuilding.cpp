#include "app/installers/InstallBuilding.h"

#include "game/building/ConstructionsService.h"
#include "game/building/FurnitureFactory.h"
#include "game/building/constructors/BalloonConstructor.h"
#include "game/building/constructors/ChestConstructor.h"
#include "game/building/constructors/InteractableConstructor.h"
#include "game/building/constructors/StructureConstructor.h"

namespace app {

using namespace game::building;

void InstallBuilding(engine::compose::Container& game) {
  game.Single<ConstructionsService>().As<IConstructionsService, ecs::IResetable>();
  game.Single<FurnitureFactory>().As<IFurnitureFactory>();
  // The factory asks them in this order.
  game.Single<BalloonConstructor>().As<BalloonConstructor, IConstructor>();
  game.Single<ChestConstructor>().As<IConstructor>();
  game.Single<InteractableConstructor>().As<IConstructor>();
  game.Single<StructureConstructor>().As<IConstructor>();
}

}  // namespace app
