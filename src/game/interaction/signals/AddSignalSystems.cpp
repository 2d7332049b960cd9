#include "game/interaction/signals/AddSignalSystems.h"

#include "ecs/runtime/SystemCatalog.h"
#include "game/interaction/signals/SignalEnterLocationSystem.h"
#include "game/interaction/signals/SignalGameStartSystem.h"
#include "game/interaction/signals/SignalReviveSystem.h"

namespace game::interaction {

void AddSignalSystems(ecs::SystemCatalog& systems) {
  systems.Add<SignalGameStartSystem>("SignalGameStartSystem");
  systems.Add<SignalReviveSystem>("SignalReviveSystem");
  systems.Add<SignalEnterLocationSystem>("SignalEnterLocationSystem");
}

}  // namespace game::interaction
