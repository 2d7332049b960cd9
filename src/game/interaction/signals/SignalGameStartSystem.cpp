/*
 * Prepares the tutorial, and the first oasis on a first start, before announcing the game.
 */
#include "game/interaction/signals/SignalGameStartSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/TutorialContext.h"
#include "game/world/GameSignals.h"

namespace game::interaction {

void SignalGameStartSystem::CarryOut(const Request& start) {
  const bool isFirstStart = start.FirstStart;
  _tutorial.CreateEntity().isInitTutorial(true);
  if (isFirstStart) _action.CreateEntity().isSpawnFirstOasisModuleWithNote(true);
  // Fired last, so that listeners find the requests above already created.
  _signals.Fire(signals::SignalGameStart{});
}

}  // namespace game::interaction
