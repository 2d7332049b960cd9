/*
 * Decides under which name this installation reports, and keeps the name in use and the one in the
 * preferences the same. UpdateDeviceId writes both, and the other functions go through it whenever
 * the name changes.
 */
#include "analytics/client/services/DeviceIdZxService.h"

#include "engine/base/Text.h"

namespace analytics::client {
namespace {

constexpr std::string_view DeviceIdKey = "DeviceID";

bool IsBlank(std::string_view text) {
  return engine::Trimmed(text).empty();
}

}  // namespace

void DeviceIdZxService::InitDeviceId(std::string_view deviceId) {
  const std::string stored = _preferences.Get<std::string>(DeviceIdKey).value_or("");
  if (!IsBlank(stored)) return _utils.SetDeviceId(stored);
  // A name that was set before this call wins over the argument, and is stored so that the next
  // start finds it.
  if (const auto current = DeviceId(); current && !IsBlank(*current)) return UpdateDeviceId(*current);
  UpdateDeviceId(IsBlank(deviceId) ? engine::device::InstallationId(_preferences) : deviceId);
}

void DeviceIdZxService::UpdateDeviceId(std::string_view newDeviceId) {
  _utils.SetDeviceId(newDeviceId);
  _preferences.Set(DeviceIdKey, std::string(newDeviceId));
  _preferences.Save();
}

// What still waits for the server goes out under the old name.
void DeviceIdZxService::ChangeDeviceIdAndEndCurrentSessionAsync(std::string_view deviceId) {
  // The end must come before the change and the start after it, so that no session is spread over
  // two names.
  _session.ExecuteEndSession();
  UpdateDeviceId(deviceId);
  _session.ExecuteBeginSession();
}

}  // namespace analytics::client
