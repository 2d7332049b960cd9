/*
 * Turns requests from the action context into Interacted flags on game entities. One ray cast
 * serves all the things that are Interacting at that moment.
 */
#include "game/interaction/interacted/InteractedWithItemSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/InteractedInfo.h"

namespace game::interaction {

InteractedWithItemSystem::InteractedWithItemSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                                   world::IRayCastProvider& rayCastProvider,
                                                   const engine::scene::World& world)
    : ReactiveSystem(action, {ecs::ActionMatcher::InteractedWithItem().Added()}),
      _rayCastProvider(rayCastProvider),
      _interactable(core::LayerMasks(world.Layers()).Interactable),
      _interacting(game.GetGroup(ecs::GameMatcher::Interacting())) {}

void InteractedWithItemSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  // Requests are used up even if nothing is being aimed at. Several in one frame still mark each
  // thing just once.
  for (ecs::ActionEntity& request : requests) request.isDestroyed(true);
  const ecs::InteractedInfo hit = _rayCastProvider.GetHitPoint(_interactable);
  for (ecs::GameEntity& thing : _interacting) {
    // The hit point goes on before the flag, so a thing marked here already has it.
    thing.ReplaceInteractedInfo(std::vector{hit});
    thing.isInteracted(true);
  }
}

}  // namespace game::interaction
