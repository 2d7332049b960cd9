/*
 * Turns player actions into temporary noise at the player's position. React uses up the requests,
 * multiplies three factors for each, and creates a noise and a signal if the result is above 0.
 * LoudnessOfPlace gives the factor for where he stands.
 */
#include "game/world/player/CreateNoiseSystem.h"

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/game/Location.h"
#include "ecs/model/game/Noise.h"
#include "ecs/model/game/Position.h"
#include "game/GameExtensions.h"

namespace game::world {

CreateNoiseSystem::CreateNoiseSystem(ecs::ActionContext& action, ecs::GameContext& game,
                                     ecs::SignalContext& signal,
                                     const core::settings::INoiseSettingsBase& noiseSettingsBase)
    : ReactiveSystem(action, {ecs::ActionMatcher::PlayerAction().Added()}),
      _game(game),
      _signal(signal),
      _noiseSettingsBase(noiseSettingsBase) {}

void CreateNoiseSystem::React(engine::entities::EntitySpan<ecs::ActionEntity> requests) {
  // Done ahead of the player check, so requests made while there is no player don't pile up. Their
  // data is still read below.
  for (ecs::ActionEntity& request : requests) request.isDestroyed(true);

  const ecs::GameEntity* player = _game.playerEntity();
  if (!player) return;
  for (ecs::ActionEntity& request : requests) {
    const auto& action = request.playerAction();
    // An action of 10 in a place of 0.5 with a coefficient of 2 gives 10. Any factor of 0 silences
    // it, and then no signal is sent either.
    const float noise =
        _noiseSettingsBase.GetNoise(action.Action) * LoudnessOfPlace(*player) * action.NoiseCoeff;
    if (noise <= 0) continue;
    game::CreateTempNoise(_game, player->position().Value, noise);
    _signal.CreateEntity().isSignalChangeNoise(true);
  }
}

// Off the ground the factor is 0, and outside any location it is the regular one. Inside, the
// location's own noise counts, or 0 if the location is gone or has none.
float CreateNoiseSystem::LoudnessOfPlace(const ecs::GameEntity& player) const {
  if (!player.isOnGround()) return 0;
  if (!player.hasLocation()) return _noiseSettingsBase.RegularNoise();
  const ecs::GameEntity* location = _game.GetEntityWithUid(player.location().Uid);
  return location && location->hasNoise() ? location->noise().Value : 0;
}

}  // namespace game::world
