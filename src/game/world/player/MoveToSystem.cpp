/*
 * Sets the velocity of the entity named in a move request, from the direction, its speed and the
 * frame time.
 */
#include "game/world/player/MoveToSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/game/Speed.h"
#include "ecs/model/game/Velocity.h"

namespace game::world {

MoveToSystem::MoveToSystem(ecs::ActionContext& action, ecs::GameContext& game,
                           core::ITimeProvider& timeProvider)
    : RequestSystem(action, ecs::ActionMatcher::MoveTo()), _game(game), _timeProvider(timeProvider) {}

void MoveToSystem::CarryOut(const Request& request) {
  ecs::GameEntity* moved = _game.GetEntityWithUid(request.Uid);
  // Speed is not checked here, so an entity that can be moved must have it.
  if (!moved || !moved->hasPosition() || !moved->hasLink() || moved->isDestroyed()) return;
  // This is a way per frame, not per second: speed 5 at 0.02 s gives 0.1. A second request
  // replaces the first rather than adding to it.
  moved->ReplaceVelocity(request.Direction * (moved->speed().Value * _timeProvider.DeltaTime()));
}

}  // namespace game::world
