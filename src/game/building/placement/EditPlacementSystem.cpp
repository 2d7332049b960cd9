/*
 * Confirms the move of an object that already stands somewhere. Each request is used up, whether
 * or not the move succeeds. After a failure the mode stays on, so the player can try another
 * place.
 */
#include "game/building/placement/EditPlacementSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/InputContext.h"

namespace game::building {

EditPlacementSystem::EditPlacementSystem(ecs::ActionContext& action, ecs::InputContext& input,
                                         IPlacementService& placementService)
    : ReactiveSystem(action, {ecs::ActionMatcher::EditPlacement().Added()}),
      _input(input),
      _placementService(placementService) {}

void EditPlacementSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    request.isDestroyed(true);
    // Success removes the mode, so a second request in the same frame fails the first check and
    // doesn't move the object again.
    if (_input.hasPlacementMode() && _placementService.CanPlace() && _placementService.DoPlacement().Success)
      _input.RemovePlacementMode();
  }
}

}  // namespace game::building
