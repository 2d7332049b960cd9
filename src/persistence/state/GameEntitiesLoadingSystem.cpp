#include "persistence/state/GameEntitiesLoadingSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/MatchContext.h"
#include "persistence/state/Checked.h"

namespace persistence {
namespace {

template <class Context>
void Empty(Context& context) {
  for (auto& entity : context.GetEntities()) entity.Destroy();
}

}  // namespace

void GameEntitiesLoadingSystem::Initialize() {
  if (LoadFrom(_files) || LoadFrom(_settings)) _game.isLoaded(true);
}

// Half a world is worse than an older one, or a new one.
template <class Store>
bool GameEntitiesLoadingSystem::LoadFrom(Store& store) {
  while (const auto state = store.Load()) try {
      if (!IsPlayable(*state)) throw engine::Error("the player or his things are missing");
      _access.ReadState(*state);
      return true;
    } catch (const engine::Error& error) {
      Empty(_game);
      Empty(_match);
      store.SetAside(FirstLine(error));
    }
  return false;
}

}  // namespace persistence
