/*
 * Turns a noise change in the entity world into a message on the signal bus. The signal entity
 * serves only as a trigger: the level is read from the noise service when the system reacts, and
 * is sent together with the noise at which a Seeker appears, so that a listener can set one
 * against the other.
 */
#pragma once

#include "core/settings/IAiSettingsBase.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/HudSignals.h"
#include "game/world/INoiseService.h"

namespace game::interaction {

// Tells how loud it is now.
class SignalChangeNoiseSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalChangeNoiseSystem(ecs::SignalContext& signal, world::INoiseService& noiseService,
                          const core::settings::IAiSettingsBase& aiSettings,
                          engine::compose::SignalBus& signals)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalChangeNoise().Added()}),
        _noiseService(noiseService),
        _aiSettings(aiSettings),
        _signals(signals) {}

 protected:
  // The flag may have been taken away, or the entity marked as destroyed, since it was collected.
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.isSignalChangeNoise() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> changes) override {
    for (ecs::SignalEntity& change : changes) {
      // Marked before firing, so that the entity is already spent while the listeners run.
      change.isDestroyed(true);
      // The total is read anew for each signal. Two changes in one batch therefore fire two
      // messages, each with the total of that moment and not with the level at the time of the
      // change.
      _signals.Fire(signals::SignalNoiseLevel{_noiseService.GetTotalNoise().NoiseValue,
                                              _aiSettings.Get(ecs::EEnemyType::Seeker).AppearNoise});
    }
  }

 private:
  world::INoiseService& _noiseService;
  const core::settings::IAiSettingsBase& _aiSettings;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
