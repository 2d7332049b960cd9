#pragma once

#include "engine/device/Device.h"
#include "persistence/local/StoredSwitch.h"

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
  VibrationService(persistence::IPlayerPrefsManager& playerPrefsManager, engine::device::IDevice& device)
      : _enabled(playerPrefsManager, persistence::PlayerPrefsKeys::VibrationOn), _device(device) {}

  bool Enabled() const override { return _enabled.IsOn(); }
  void SetEnabled(bool value) override { _enabled.Set(value); }
  void Vibrate() override {
    if (Enabled()) _device.Vibrate();
  }

 private:
  persistence::StoredSwitch _enabled;
  engine::device::IDevice& _device;
};

}  // namespace core::device
