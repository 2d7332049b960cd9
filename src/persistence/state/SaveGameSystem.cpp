/*
 * Turns each save request into a call to the saver, and fires SignalGameStored only when that call
 * reports success.
 */
#include "persistence/state/SaveGameSystem.h"

#include "ecs/model/ActionMatcher.h"
#include "game/world/GameSignals.h"

namespace persistence {

SaveGameSystem::SaveGameSystem(ecs::ActionContext& action, GameSaver& saver,
                               engine::compose::SignalBus& signals)
    : ReactiveSystem(action, {ecs::ActionMatcher::SaveGame().Added()}), _saver(saver), _signals(signals) {}

void SaveGameSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    // Marked before the save, so Filter turns it down from here on, even if Save fails.
    request.isDestroyed(true);
    if (_saver.Save()) _signals.Fire(signals::SignalGameStored{});
  }
}

}  // namespace persistence
