#include "game/world/player/MoveToSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/MoveTo.h"
#include "ecs/model/game/Speed.h"
#include "ecs/model/game/Velocity.h"

namespace game::world {

MoveToSystem::MoveToSystem(ecs::ActionContext& action, ecs::GameContext& game,
                           core::ITimeProvider& timeProvider)
    : ReactiveSystem(action, {ecs::ActionMatcher::MoveTo().Added()}),
      _game(game),
      _timeProvider(timeProvider) {}

void MoveToSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  for (ecs::ActionEntity& request : requests) {
    request.isDestroyed(true);
    const auto& moveTo = request.moveTo();
    ecs::GameEntity* moved = _game.GetEntityWithUid(moveTo.Uid);
    if (!moved || !moved->hasPosition() || !moved->hasLink() || moved->isDestroyed()) continue;
    moved->ReplaceVelocity(moveTo.Direction * (moved->speed().Value * _timeProvider.DeltaTime()));
  }
}

}  // namespace game::world
