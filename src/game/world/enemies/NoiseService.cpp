#include "game/world/enemies/NoiseService.h"

#include "ecs/model/GameMatcher.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/game/Noise.h"

namespace game::world {

using M = ecs::GameMatcher;

// For oases the same component is the factor for noises made there.
NoiseService::NoiseService(ecs::GameContext& game, ecs::SignalContext& signal)
    : _signal(signal), _noises(game.GetGroup(M::AllOf(M::Noise()).NoneOf(M::Oasis()))) {}

NoiseResult NoiseService::GetTotalNoise() {
  NoiseResult total;
  for (ecs::GameEntity& noise : _noises) {
    const float value = noise.noise().Value;
    total.NoiseValue += value;
    if (!total.LastNoiseEntity || value > total.LastNoiseEntity->noise().Value)
      total.LastNoiseEntity = &noise;
  }
  return total;
}

// Only sets the values to 0. NoiseDieDownSystem removes the entities later.
void NoiseService::DestroyAllNoise() {
  for (ecs::GameEntity& noise : _noises) noise.ReplaceNoise(0.0f);
  _signal.CreateEntity().isSignalChangeNoise(true);
}

}  // namespace game::world
