/*
 * Puts the device's vibration behind a switch that is kept in the player prefs. Callers may ask
 * for a vibration at any time, and the request is dropped while the switch is off.
 */
#pragma once

#include "core/storage/StoredSwitch.h"
#include "engine/device/Device.h"

namespace core::device {

class IVibrationService {
 public:
  virtual ~IVibrationService() = default;
  virtual bool Enabled() const = 0;
  virtual void SetEnabled(bool value) = 0;
  virtual void Vibrate() = 0;
};

class VibrationService final : public IVibrationService {
 public:
  VibrationService(core::IPlayerPrefsManager& playerPrefsManager, engine::device::IDevice& device)
      : _enabled(playerPrefsManager, core::PlayerPrefsKeys::VibrationOn), _device(device) {}

  bool Enabled() const override { return _enabled.IsOn(); }
  void SetEnabled(bool value) override { _enabled.Set(value); }
  void Vibrate() override {
    // Asks the switch at each call, so a change by SetEnabled counts from the next Vibrate on.
    if (Enabled()) _device.Vibrate();
  }

 private:
  core::StoredSwitch _enabled;
  engine::device::IDevice& _device;
};

}  // namespace core::device
