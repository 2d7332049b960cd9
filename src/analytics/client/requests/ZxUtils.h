#pragma once

#include <cstdint>
#include <mutex>
#include <optional>
#include <string>
#include <string_view>

#include "engine/describe/Describe.h"

namespace analytics::client {

// The player's identity on the server, from its answer to the start of a session.
struct UserParams {
  std::optional<std::int64_t> UserUid;
  std::optional<std::int64_t> LocationUid;
  bool operator==(const UserParams&) const = default;
};
MARKS(UserParams, {.Of = "UserUid", .Key = "user_uid"}, {.Of = "LocationUid", .Key = "location_uid"})
DESCRIBE(UserParams, UserUid, LocationUid)

// Throws an ArgumentError when nothing may be sent to this address: it is empty, or holds a password and does
// not begin with https.
void RequireAddress(std::string_view address);

// Whether the address ends as that of a picture does. None at all is right, too.
bool IsPictureValid(std::string_view pictureUrl);
// Two hexadecimal digits for each byte.
std::string GetStringFromBytes(std::string_view bytes);

// Where requests go, and in whose name. For any thread.
class ZxUtils {
 public:
  // "https://host/events/<device>/<user>/<location>", with "-" for what the server has not told yet. Without
  // a device it is the current one.
  std::string AddressOf(std::string_view endpoint, std::string_view deviceId = {}) const;
  // The same segments behind an address that is not the server's.
  std::string WithIdentity(std::string_view address, std::string_view deviceId = {}) const;
  std::string ServerUrl() const;  // ends with a slash
  void SetServerUrl(std::string_view url);

  std::optional<std::string> DeviceId() const;
  void SetDeviceId(std::string_view id);
  client::UserParams UserParams() const;
  void SetUserParams(const client::UserParams& params);

 private:
  mutable std::mutex _lock;
  std::string _serverUrl;
  std::optional<std::string> _deviceId;
  client::UserParams _userParams;
};

}  // namespace analytics::client
