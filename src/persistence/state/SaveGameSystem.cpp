#include "persistence/state/SaveGameSystem.h"

#include "ecs/model/ActionMatcher.h"
#include "game/world/GameSignals.h"

namespace persistence {

SaveGameSystem::SaveGameSystem(ecs::ActionContext& action, core::IDao<GameState>& store,
                               IAccess<GameState>& access, engine::compose::SignalBus& signals)
    : ReactiveSystem(action, {ecs::ActionMatcher::SaveGame().Added()}),
      _store(store),
      _access(access),
      _signals(signals) {}

void SaveGameSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    request.isDestroyed(true);
    GameState state;
    _access.WriteState(state);
    if (const char* gap = FindGap(state))
      throw engine::Error(std::string("[SaveGameSystem] The game is not saved, it lacks ") + gap);
    _store.Save(state);
    _signals.Fire(signals::SignalGameStored{});
  }
}

}  // namespace persistence
