/*
 * Registers the systems that turn the player's input into actions.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/input/AttackTargetSystem.h"
#include "game/input/DisableBuildingSystem.h"
#include "game/input/EnableBuildingSystem.h"
#include "game/input/InteractNoToolSystem.h"
#include "game/input/InteractTooFarSystem.h"
#include "game/input/InteractWithDropContainerSystem.h"
#include "game/input/InteractWithItemSystem.h"
#include "game/input/OpenCraftSystem.h"
#include "game/input/PlayerInputSystem.h"
#include "game/input/PlayerJumpSystem.h"

namespace game::input {

void AddInputSystems(ecs::SystemCatalog& systems) {
  systems.Add<PlayerInputSystem>();
  systems.Add<PlayerJumpSystem>();
  systems.Add<InteractNoToolSystem>();
  systems.Add<InteractTooFarSystem>();
  systems.Add<InteractWithDropContainerSystem>();
  systems.Add<AttackTargetSystem>();
  systems.Add<InteractWithItemSystem>();
  systems.Add<OpenCraftSystem>();
  // These two belong together: one starts building when PlacementMode is added, the other ends it
  // when the mode is removed. Without the second, the game mode would stay at Placement, and an
  // object whose move was given up would stay hidden.
  systems.Add<EnableBuildingSystem>();
  systems.Add<DisableBuildingSystem>();
}

}  // namespace game::input
