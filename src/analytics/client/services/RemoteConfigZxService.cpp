/*
 * Fetches the remote configuration and falls back on the stored one. An answer that can be read
 * becomes the current configuration and replaces the stored text; a failed request or unreadable
 * JSON leads to LoadStored instead.
 */
#include "analytics/client/services/RemoteConfigZxService.h"

#include "engine/base/Log.h"
#include "engine/base/NumberText.h"
#include "engine/describe/Json.h"

namespace analytics::client {

void RemoteConfigZxService::InitConfig() {
  const std::string address =
      _utils.ServerUrl() + "o/sdk?&device_id=" + engine::web::EscapeSegment(_utils.DeviceId().value_or("")) +
      "&method=fetch_remote_config";
  _web.Send({.Address = address, .Stop = _gone.get_token()}, [this](const engine::web::Answer& answer) {
    try {
      // A JsonError from Take lands in the catch below and goes on to LoadStored, just as an
      // unsuccessful answer does.
      if (answer.IsSuccess()) return Take(answer.Body);
    } catch (const engine::describe::JsonError&) {
      engine::LogDetail("The remote configuration makes no sense");
    }
    LoadStored();
  });
}

// Read first: what cannot be read must not replace what can.
void RemoteConfigZxService::Take(const std::string& json) {
  _configs = engine::describe::FromJson<SegmentModel>(json);
  // Grouped, because between the two steps the table holds no configuration at all.
  _database.Together([&] {
    _configurations.RemoveAll();
    _configurations.Save({_configurations.GenerateNewId(), json});
  });
}

void RemoteConfigZxService::LoadStored() {
  // The first row that can be read is used and ends the search; unreadable ones before it are
  // deleted. If none is left, _configs stays as it was.
  for (const ConfigEntity& stored : _configurations.LoadAll()) {
    try {
      _configs = engine::describe::FromJson<SegmentModel>(stored.Json);
      return engine::LogDetail("Configs: " + engine::ToText(static_cast<std::int64_t>(_configs->size())));
    } catch (const engine::describe::JsonError&) {
      engine::LogWarning("The stored remote configuration cannot be read and is deleted");
      _configurations.Remove(stored.Id);
    }
  }
}

}  // namespace analytics::client
