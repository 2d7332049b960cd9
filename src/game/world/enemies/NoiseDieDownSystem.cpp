/*
 * Takes a fixed budget off the noises, one after another, until it is used up. Noises that it
 * covers lose their component, the next one is lowered by the rest, and those after it stay as
 * they are.
 */
#include "game/world/enemies/NoiseDieDownSystem.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/game/Noise.h"

namespace game::world {

using M = ecs::GameMatcher;

NoiseDieDownSystem::NoiseDieDownSystem(ecs::GameContext& game, ecs::SignalContext& signal,
                                       const core::settings::INoiseSettingsBase& noiseSettingsBase,
                                       core::ITimeProvider& timeProvider)
    : IntervalExecuteSystem(timeProvider, 1),
      _game(game),
      _signal(signal),
      _noiseSettingsBase(noiseSettingsBase),
      _noises(game.GetGroup(M::AllOf(M::Noise()).NoneOf(M::Oasis()))) {}

void NoiseDieDownSystem::UpdateInterval() {
  const ecs::GameEntity* player = _game.playerEntity();
  if (!player || player->isOnGround() || _noises.IsEmpty()) return;

  float budget = _noiseSettingsBase.NoiseDieDown();
  for (ecs::GameEntity& noise : _noises) {
    budget -= noise.noise().Value;
    if (budget < 0) {
      // With a budget of 5 and noises of 2 and 4, the first is removed and leaves 3. The second
      // brings the budget to -1, so it stays with a value of 1.
      noise.ReplaceNoise(-budget);
      break;
    }
    // A noise that DestroyAllNoise has set to 0 ends here too and costs no budget.
    noise.RemoveNoise();
  }
  _signal.CreateEntity().isSignalChangeNoise(true);
}

}  // namespace game::world
