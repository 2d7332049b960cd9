/*
 * Passes each new request to interact through the filter of a derived class. The request names a
 * thing by uid; if Recognize accepts the thing, the request is destroyed, and systems that run
 * later skip it.
 */
#include "game/interaction/aim/InteractingFilterSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/InteractingWithItem.h"
#include "ecs/model/game/GameMode.h"
#include "ecs/model/game/InteractInfo.h"

namespace game::interaction {

InteractingFilterSystem::InteractingFilterSystem(ecs::ActionContext& action, ecs::GameContext& game)
    : ReactiveSystem(action, {ecs::ActionMatcher::InteractingWithItem().Added()}), _game(game) {}

bool InteractingFilterSystem::Filter(ecs::ActionEntity& request) {
  return request.hasInteractingWithItem() && !request.isDestroyed();
}

void InteractingFilterSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    ecs::GameEntity* thing = _game.GetEntityWithUid(request.interactingWithItem().ItemUid);
    // A request whose thing is gone or not recognised stays alive for the next filter. Destroying
    // it here is what makes the first answer final.
    if (thing && Recognize(*thing)) request.isDestroyed(true);
  }
}

void InteractingFilterSystem::Show(ecs::InteractType type, ecs::InteractParameters parameters, bool success) {
  // There is one info for the whole game, so a later call replaces the earlier answer.
  _game.ReplaceInteractInfo(ecs::InteractInfo{type, std::move(parameters), success});
}

// False for any mode while the game has none.
bool InteractingFilterSystem::IsMode(ecs::GameMode mode) const {
  return _game.hasGameMode() && _game.gameMode().Value == mode;
}

}  // namespace game::interaction
