/*
 * Adds the balloon's systems to the catalog, those for flight and fuel ahead of those for usable
 * parts. BalloonOutOfFuelSystem, which can take a handle out of use, stands before
 * CompleteUseSystem, which reacts to that.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/balloon/BalloonOutOfFuelSystem.h"
#include "game/world/balloon/CompleteUseSystem.h"
#include "game/world/balloon/CreateUsableSystem.h"
#include "game/world/balloon/DestroyUsableSystem.h"
#include "game/world/balloon/MoveBalloonSystem.h"
#include "game/world/balloon/UpdateUsableSystem.h"

namespace game::world {

void AddBalloonSystems(ecs::SystemCatalog& systems) {
  systems.Add<MoveBalloonSystem>();
  systems.Add<BalloonOutOfFuelSystem>();
  systems.Add<CreateUsableSystem>();
  systems.Add<UpdateUsableSystem>();
  systems.Add<CompleteUseSystem>();
  systems.Add<DestroyUsableSystem>();
}

}  // namespace game::world
