#include "game/interaction/signals/SignalGameStartSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "ecs/model/TutorialContext.h"
#include "ecs/model/signal/SignalGameStart.h"
#include "game/world/GameSignals.h"

namespace game::interaction {

SignalGameStartSystem::SignalGameStartSystem(ecs::SignalContext& signal, ecs::ActionContext& action,
                                             ecs::TutorialContext& tutorial,
                                             std::vector<ui::IUiInitializable*> uiInitializables,
                                             engine::compose::SignalBus& signals)
    : ReactiveSystem(signal, {ecs::SignalMatcher::SignalGameStart().Added()}),
      _action(action),
      _tutorial(tutorial),
      _uiInitializables(std::move(uiInitializables)),
      _signals(signals) {}

void SignalGameStartSystem::React(engine::entities::EntitySpan<ecs::SignalEntity> starts) {
  for (ecs::SignalEntity& start : starts) {
    start.isDestroyed(true);
    const bool isFirstStart = start.signalGameStart().FirstStart;
    _tutorial.CreateEntity().isInitTutorial(true);
    for (ui::IUiInitializable* panel : _uiInitializables) panel->Initialize();
    if (isFirstStart) _action.CreateEntity().isSpawnFirstOasisModuleWithNote(true);
    _signals.Fire(signals::SignalGameStart{});
  }
}

}  // namespace game::interaction
