#include "game/world/balloon/AddBalloonSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/balloon/BalloonOutOfFuelSystem.h"
#include "game/world/balloon/CompleteUseSystem.h"
#include "game/world/balloon/CreateUsableSystem.h"
#include "game/world/balloon/DestroyUsableSystem.h"
#include "game/world/balloon/MoveBalloonSystem.h"
#include "game/world/balloon/UpdateUsableSystem.h"

namespace game::world {

void AddBalloonSystems(ecs::SystemCatalog& systems) {
  systems.Add<MoveBalloonSystem>("MoveBalloonSystem");
  systems.Add<BalloonOutOfFuelSystem>("BalloonOutOfFuelSystem");
  systems.Add<CreateUsableSystem>("CreateUsableSystem");
  systems.Add<UpdateUsableSystem>("UpdateUsableSystem");
  systems.Add<CompleteUseSystem>("CompleteUseSystem");
  systems.Add<DestroyUsableSystem>("DestroyUsableSystem");
}

}  // namespace game::world
