/*
 * Reacts to the balloon running out of fuel by updating counters in the player's profile and,
 * while the hint count is below a threshold, creating a second signal entity that asks for the
 * hint. The hint itself is shown by whichever system reacts to that entity. The profile is stored
 * once for each signal handled.
 */
#pragma once

#include "core/profile/IPlayerService.h"
#include "core/settings/IBalloonSettingBase.h"
#include "ecs/model/SignalContext.h"
#include "ecs/model/SignalMatcher.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::interaction {

// Offers help when the fuel runs out in flight, but not each time: the profile counts how often.
class SignalBalloonOutOfFuelSystem : public engine::entities::ReactiveSystem<ecs::SignalEntity> {
 public:
  SignalBalloonOutOfFuelSystem(ecs::SignalContext& signal, core::profile::IPlayerService& profile,
                               const core::settings::IBalloonSettingBase& settings)
      : ReactiveSystem(signal, {ecs::SignalMatcher::SignalBalloonOutOfFuel().Added()}),
        _signal(signal),
        _profile(profile),
        _settings(settings) {}

 protected:
  // Skips a signal that is already marked as destroyed, so it is not counted twice.
  bool Filter(ecs::SignalEntity& entity) override {
    return entity.isSignalBalloonOutOfFuel() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::SignalEntity> ends) override {
    for (ecs::SignalEntity& end : ends) {
      end.isDestroyed(true);
      _profile.IncrementGasolinePurchaseDisplayed();
      // The comparison is strict: with a threshold of 3, hint counts of 0, 1 and 2 ask for the
      // hint, while 3 asks for none and resets the count.
      if (_profile.GasolineHintDisplayed() < _settings.DisplayGasolinePurchaseThreshold())
        _signal.CreateEntity().isSignalDisplayOutOfFuelHint(true);
      else
        _profile.ResetGasolineHintDisplayed();
      // Comes after both branches, so that a reset is stored as well.
      _profile.StorePlayer();
    }
  }

 private:
  ecs::SignalContext& _signal;
  core::profile::IPlayerService& _profile;
  const core::settings::IBalloonSettingBase& _settings;
};

}  // namespace game::interaction
