#pragma once

#include "analytics/client/IZxServices.h"
#include "analytics/client/services/SessionZxService.h"

namespace analytics::client {

// The name of this installation, which every request carries.
class DeviceIdZxService final : public IDeviceIdZxService {
 public:
  DeviceIdZxService(ZxUtils& utils, SessionZxService& session, engine::files::Preferences& preferences)
      : _utils(utils), _session(session), _preferences(preferences) {}

  std::optional<std::string> DeviceId() const override { return _utils.DeviceId(); }
  // Goes on with the name of the last start; a new installation takes this one, or one by chance.
  void InitDeviceId(std::string_view deviceId) override;
  void ChangeDeviceIdAndEndCurrentSessionAsync(std::string_view deviceId) override;
  void ChangeDeviceIdAndMergeSessionDataAsync(std::string_view deviceId) override {
    UpdateDeviceId(deviceId);
  }
  void UpdateDeviceId(std::string_view newDeviceId) override;

 private:
  ZxUtils& _utils;
  SessionZxService& _session;
  engine::files::Preferences& _preferences;
};

}  // namespace analytics::client
