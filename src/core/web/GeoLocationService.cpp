/*
 * Answers from the stored location while it is fresh, and otherwise asks the web service, stores
 * the new answer and passes it on. After a failed or empty answer only the log hears of it, and
 * the callback is not called.
 */
#include "core/web/GeoLocationService.h"

#include "engine/base/Log.h"

namespace core::web {

void GeoLocationService::RetrieveLocation(Callback callback) {
  if (const auto location = Remembered()) {
    if (callback) callback(*location);
    return;
  }
  _locationWebRequester.Get(_geoLocUrlApi, [this, callback](const WebResponse<LocationVo>& response) {
    if (!response.Value) {
      const std::string why = response.IsSuccess() ? "the answer is empty" : response.Error;
      return engine::LogError("[GeoLocationService] Retrieve location: " + why);
    }
    LocationVo location = *response.Value;
    // Stamped from the same clock that Remembered uses to work out the age, and before storing, so
    // that the saved copy carries it.
    location.TimestampSec = _dateTimeService.UtcNow().UnixSeconds();
    _playerPrefsManager.SetValue(GeoLocationKey, engine::describe::ToJson(location));
    _playerPrefsManager.Save();
    if (callback) callback(location);
  });
}

std::optional<LocationVo> GeoLocationService::Remembered() const {
  const auto text = _playerPrefsManager.GetValue<std::string>(GeoLocationKey, {});
  if (text.empty()) return {};
  try {
    const auto location = engine::describe::FromJson<LocationVo>(text);
    const auto age = _dateTimeService.UtcNow().UnixSeconds() - location.TimestampSec;
    // The limit itself still counts as fresh: with an interval of 2 hours, an age of 7200 seconds
    // passes and 7201 does not.
    return age <= _hoursUpdateInterval * 3600 ? std::optional(location) : std::nullopt;
  } catch (const engine::describe::JsonError&) {
    return {};  // not worth keeping: the next answer replaces it
  }
}

}  // namespace core::web
