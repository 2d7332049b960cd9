/*
 * Shrinks the stored noises at an interval of 1 through UpdateInterval, then raises a signal that
 * the noise has changed. The amount for each pass comes from the settings and is shared by all
 * noises.
 */
#pragma once

#include "core/services/IntervalExecuteSystem.h"
#include "core/settings/INoiseSettingsBase.h"
#include "ecs/model/GameContext.h"

namespace ecs {
class SignalContext;
}

namespace game::world {

// Lowers all noise while the player is not on the sand.
class NoiseDieDownSystem : public core::IntervalExecuteSystem {
 public:
  NoiseDieDownSystem(ecs::GameContext& game, ecs::SignalContext& signal,
                     const core::settings::INoiseSettingsBase& noiseSettingsBase,
                     core::ITimeProvider& timeProvider);

 private:
  void UpdateInterval() override;

  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  const core::settings::INoiseSettingsBase& _noiseSettingsBase;
  // Without oases, since their noise component is a factor and must not be worn down.
  ecs::EntitySet<ecs::GameEntity> _noises;
};

}  // namespace game::world
