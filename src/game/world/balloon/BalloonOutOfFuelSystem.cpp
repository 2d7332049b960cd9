/*
 * Ends the flight when a balloon in process has no fuel left. Filter picks such balloons after a
 * fuel change, and React stops them, resets the handle and creates one signal entity for the whole
 * batch.
 */
#include "game/world/balloon/BalloonOutOfFuelSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/UseHandle.h"
#include "game/GameExtensions.h"
#include "game/items/IUseHandler.h"

namespace game::world {

BalloonOutOfFuelSystem::BalloonOutOfFuelSystem(ecs::GameContext& game, ecs::MatchContext& match,
                                               ecs::SignalContext& signal)
    : ReactiveSystem(game, {ecs::GameMatcher::Fuel().Added()}), _game(game), _match(match), _signal(signal) {}

bool BalloonOutOfFuelSystem::Filter(ecs::GameEntity& entity) {
  // Exactly 0 counts as empty. React clears the process flag, so further fuel changes do not pass
  // here until the balloon is in process again.
  return entity.isBalloon() && entity.isInProcessing() && entity.hasFuel() && entity.fuel().Value <= 0 &&
         !entity.isDestroyed();
}

void BalloonOutOfFuelSystem::React(engine::entities::EntitySpan<ecs::GameEntity> balloons) {
  for (ecs::GameEntity& balloon : balloons) balloon.isInProcessing(false);

  // The handle may be missing while a balloon is being set up. The flight ends all the same.
  ecs::GameEntity* handle = game::GetBalloonHandle(_game);
  // Where BalloonUseHandler serves the handle, Reset takes the used mark off an unlocked one, and
  // CompleteUseSystem then ends the flight.
  if (handle && handle->hasUseHandle())
    handle->useHandle().Value->Reset(*handle);
  else
    _match.isPlayerFly(false);
  _signal.CreateEntity().isSignalBalloonOutOfFuel(true);
}

}  // namespace game::world
