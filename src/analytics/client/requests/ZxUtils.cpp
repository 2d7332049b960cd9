/*
 * Builds the addresses that requests go to and checks what may be used as one. The server's URL,
 * the device and the user's numbers are shared state behind one lock; the getters and setters hold
 * it while they copy, so callers get values that a later change cannot touch.
 */
#include "analytics/client/requests/ZxUtils.h"

#include "engine/base/Errors.h"
#include "engine/base/NumberText.h"
#include "engine/web/Web.h"

namespace analytics::client {

void RequireAddress(std::string_view address) {
  if (address.empty()) throw engine::ArgumentError("Server URL is required.");
  const auto host = address.find("://") == address.npos ? 0 : address.find("://") + 3;
  // Only the part before the next slash is searched, so an @ in the path does not count: of
  // u:p@host/a@b it looks at u:p@host.
  const bool hasPassword = address.substr(host, address.find('/', host) - host).find('@') != address.npos;
  if (hasPassword && engine::web::OthersCanRead(address))
    throw engine::ArgumentError("An address with a password must begin with https.");
}

bool IsPictureValid(std::string_view pictureUrl) {
  const std::string_view path = pictureUrl.substr(0, pictureUrl.find('?'));
  return path.empty() || path.ends_with(".png") || path.ends_with(".jpg") || path.ends_with(".jpeg") ||
         path.ends_with(".gif");
}

std::string GetStringFromBytes(std::string_view bytes) {
  constexpr std::string_view digits = "0123456789abcdef";
  std::string text;
  // Read as unsigned, since a negative char would give an index outside the digits. 175 becomes
  // "af": 175 / 16 is 10, and 15 remains.
  for (const unsigned char byte : bytes) {
    text += digits[byte / 16];
    text += digits[byte % 16];
  }
  return text;
}

std::string ZxUtils::AddressOf(std::string_view endpoint, std::string_view deviceId) const {
  // ServerUrl has released the lock before WithIdentity takes it. The mutex is not recursive, so
  // it must not be held across both calls.
  return WithIdentity(ServerUrl().append(endpoint), deviceId);
}

std::string ZxUtils::WithIdentity(std::string_view address, std::string_view deviceId) const {
  const std::lock_guard lock(_lock);
  const auto segment = [](const std::optional<std::int64_t>& uid) {
    return uid ? engine::ToText(*uid) : "-";
  };
  std::string whole(address);
  if (whole.ends_with('/')) whole.pop_back();
  // From here the view may point into _deviceId, so the lock has to stay held until the text is
  // built.
  if (deviceId.empty() && _deviceId) deviceId = *_deviceId;
  return whole + '/' + engine::web::EscapeSegment(deviceId) + '/' + segment(_userParams.UserUid) + '/' +
         segment(_userParams.LocationUid);
}

std::string ZxUtils::ServerUrl() const {
  const std::lock_guard lock(_lock);
  return _serverUrl;
}

void ZxUtils::SetServerUrl(std::string_view url) {
  const std::lock_guard lock(_lock);
  _serverUrl = url;
  // AddressOf appends the endpoint directly and relies on this slash.
  if (!_serverUrl.ends_with('/')) _serverUrl += '/';
}

std::optional<std::string> ZxUtils::DeviceId() const {
  const std::lock_guard lock(_lock);
  return _deviceId;
}

void ZxUtils::SetDeviceId(std::string_view id) {
  const std::lock_guard lock(_lock);
  _deviceId = id;
}

client::UserParams ZxUtils::UserParams() const {
  const std::lock_guard lock(_lock);
  return _userParams;
}

void ZxUtils::SetUserParams(const client::UserParams& params) {
  const std::lock_guard lock(_lock);
  _userParams = params;
}

}  // namespace analytics::client
