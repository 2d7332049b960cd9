/*
 * Adds up the noises in the world, or silences them all at once.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "game/world/INoiseService.h"

namespace ecs {
class SignalContext;
}

namespace game::world {

class NoiseService : public INoiseService {
 public:
  NoiseService(ecs::GameContext& game, ecs::SignalContext& signal);

  // LastNoiseEntity is the loudest noise, not the newest. The first one found wins a tie.
  NoiseResult GetTotalNoise() override;
  void DestroyAllNoise() override;

 private:
  ecs::SignalContext& _signal;
  ecs::EntitySet<ecs::GameEntity> _noises;
};

}  // namespace game::world
