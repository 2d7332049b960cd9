#include "game/world/player/AddPlayerSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/world/player/CameraAttachPlayerSystem.h"
#include "game/world/player/CameraTargetSystem.h"
#include "game/world/player/CreateNoiseSystem.h"
#include "game/world/player/LookToGameTargetSystem.h"
#include "game/world/player/MoveToSystem.h"
#include "game/world/player/NearbyPlayerSystem.h"
#include "game/world/player/PlayerLookInputSystem.h"
#include "game/world/player/PlayerLookSystem.h"
#include "game/world/player/PlayerMoveFixedSystem.h"
#include "game/world/player/PlayerStayOnGroundFixedSystem.h"
#include "game/world/player/UpdatePhysicsLateFixedSystem.h"
#include "game/world/player/VelocityCleanupSystem.h"

namespace game::world {

void AddPlayerSystems(ecs::SystemCatalog& systems) {
  systems.Add<PlayerStayOnGroundFixedSystem>("PlayerStayOnGroundFixedSystem");
  systems.Add<PlayerMoveFixedSystem>("PlayerMoveFixedSystem");
  systems.Add<UpdatePhysicsLateFixedSystem>("UpdatePhysicsLateFixedSystem");
  systems.Add<VelocityCleanupSystem>("VelocityCleanupSystem");
  systems.Add<MoveToSystem>("MoveToSystem");

  systems.Add<PlayerLookInputSystem>("PlayerLookInputSystem");
  systems.Add<PlayerLookSystem>("PlayerLookSystem");
  systems.Add<LookToGameTargetSystem>("LookToGameTargetSystem");
  systems.Add<CameraAttachPlayerSystem>("CameraAttachPlayerSystem");
  systems.Add<CameraTargetSystem>("CameraTargetSystem");

  systems.Add<CreateNoiseSystem>("CreateNoiseSystem");
  systems.Add<NearbyPlayerSystem>("NearbyPlayerSystem");
}

}  // namespace game::world
