/*
 * Holds how much noise player actions make, with a switch that silences it. While the switch is
 * off, the noise of an action and the regular noise read as 0, though Data keeps its values. A
 * patch arrives through Take, which leaves the switch of this object as it is.
 */
#pragma once

#include "core/settings/INoiseSettingsBase.h"
#include "core/settings/Patch.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct NoiseVo {
  ecs::EPlayerAction Action{};
  float Value = 0;
};
DESCRIBE(NoiseVo, Action, Value)

struct NoiseSettings {
  std::vector<NoiseVo> Noises;
  float RegularNoise = 0;
  float NoiseDieDown = 0;
};
DESCRIBE(NoiseSettings, Noises, RegularNoise, NoiseDieDown)

class NoiseSettingsBase
    : public Patchable<NoiseSettingsBase, INoiseSettingsBase, RemoteConfigParameter::Noise> {
 public:
  NoiseSettings Data;

  float GetNoise(ecs::EPlayerAction action) const override {
    // Returns before the lookup, so with the switch off even an action without an entry gives 0.
    if (!_enableNoiseCreation) return 0;
    return GetFirst(Data.Noises, &NoiseVo::Action, action,
                    "[NoiseSettingsBase] Can't find noise by action: {0}")
        .Value;
  }
  float RegularNoise() const override { return _enableNoiseCreation ? Data.RegularNoise : 0; }
  float NoiseDieDown() const override { return Data.NoiseDieDown; }
  bool EnableNoiseCreation() const override { return _enableNoiseCreation; }
  void EnableNoiseCreation(bool enable) override { _enableNoiseCreation = enable; }

  void Take(const NoiseSettingsBase& patch) {
    // Matched by action: with entries A = 2 and B = 3, a patch that holds just B = 5 gives A = 2
    // and B = 5.
    ApplyPatchToList(Data.Noises, patch.Data.Noises, &NoiseVo::Action);
    Data.RegularNoise = patch.RegularNoise();
    Data.NoiseDieDown = patch.Data.NoiseDieDown;
  }

 private:
  bool _enableNoiseCreation = true;
};

}  // namespace core::settings
