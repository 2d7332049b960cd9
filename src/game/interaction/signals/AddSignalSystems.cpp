/*
 * Enters the systems that react to signal entities into the catalog. Most of the work is left to
 * those systems, which are built from their own constructor arguments; no instance is made here by
 * hand.
 */
#include "game/AddSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/interaction/signals/SignalBalloonOutOfFuelSystem.h"
#include "game/interaction/signals/SignalChangeNoiseSystem.h"
#include "game/interaction/signals/SignalDamageSystem.h"
#include "game/interaction/signals/SignalDisplayOutOfFuelHintSystem.h"
#include "game/interaction/signals/SignalEnterLocationSystem.h"
#include "game/interaction/signals/SignalGameStartSystem.h"
#include "game/interaction/signals/SignalLeaveAreaSystem.h"
#include "game/interaction/signals/SignalNewGameSystem.h"
#include "game/interaction/signals/SignalReviveSystem.h"

namespace game::interaction {

void AddSignalSystems(ecs::SystemCatalog& systems) {
  // No name is passed here, unlike with the marker systems, which give one for each type.
  systems.Add<SignalDamageSystem>();
  systems.Add<SignalLeaveAreaSystem>();
  systems.Add<SignalChangeNoiseSystem>();
  // This system may create the entity that the next one reacts to, so dropping either of the two
  // silences the fuel hint.
  systems.Add<SignalBalloonOutOfFuelSystem>();
  systems.Add<SignalDisplayOutOfFuelHintSystem>();
  systems.Add<SignalGameStartSystem>();
  systems.Add<SignalReviveSystem>();
  systems.Add<SignalNewGameSystem>();
  systems.Add<SignalEnterLocationSystem>();
}

}  // namespace game::interaction
