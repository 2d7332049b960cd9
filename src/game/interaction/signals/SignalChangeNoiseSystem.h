#pragma once

#include "core/settings/IAiSettingsBase.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/world/INoiseService.h"
#include "ui/hud/INoiseIndicatorViewController.h"

namespace game::interaction {

// Keeps the noise meter up to date.
class SignalChangeNoiseSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalChangeNoiseSystem(ecs::SignalContext& signal, world::INoiseService& noiseService,
                          const core::settings::IAiSettingsBase& aiSettings,
                          ui::hud::INoiseIndicatorViewController& noiseIndicator)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalChangeNoise().Added()}),
        _noiseService(noiseService),
        _aiSettings(aiSettings),
        _noiseIndicator(noiseIndicator) {}

 protected:
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.isSignalChangeNoise() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> changes) override {
    for (ecs::SignalEntity& change : changes) {
      change.isDestroyed(true);
      _noiseIndicator.SetNoiseLevel(_noiseService.GetTotalNoise().NoiseValue,
                                    _aiSettings.Get(ecs::EEnemyType::Seeker).AppearNoise);
    }
  }

 private:
  world::INoiseService& _noiseService;
  const core::settings::IAiSettingsBase& _aiSettings;
  ui::hud::INoiseIndicatorViewController& _noiseIndicator;
};

}  // namespace game::interaction
