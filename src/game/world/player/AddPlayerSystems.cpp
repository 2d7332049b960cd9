/*
 * Registers the systems of the player and his camera in the catalog: movement first, then looking
 * and the camera, then noise and nearby things.
 */
#include "game/AddSystems.h"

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
  // MoveToSystem turns move requests into a velocity on the entity.
  systems.Add<PlayerStayOnGroundFixedSystem>();
  systems.Add<PlayerMoveFixedSystem>();
  systems.Add<UpdatePhysicsLateFixedSystem>();
  systems.Add<VelocityCleanupSystem>();
  systems.Add<MoveToSystem>();

  // LookToGameTargetSystem doesn't turn the camera itself but requests a player look.
  // CameraAttachPlayerSystem sets the target and offset that CameraTargetSystem then follows in
  // the late phase.
  systems.Add<PlayerLookInputSystem>();
  systems.Add<PlayerLookSystem>();
  systems.Add<LookToGameTargetSystem>();
  systems.Add<CameraAttachPlayerSystem>();
  systems.Add<CameraTargetSystem>();

  systems.Add<CreateNoiseSystem>();
  systems.Add<NearbyPlayerSystem>();
}

}  // namespace game::world
