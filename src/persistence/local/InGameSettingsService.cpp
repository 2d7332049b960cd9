/*
 * Loads the settings from the player prefs when initialized and writes them back as JSON when they
 * are saved, falling back on the defaults if nothing could be loaded.
 */
#include "persistence/local/InGameSettingsService.h"

#include "persistence/local/StoredJson.h"

namespace persistence {

using core::settings::InGameSettingsVo;

void InGameSettingsService::Initialize() {
  const auto stored = LoadJson<InGameSettingsVo>(_playerPrefsManager, InGameSettingsKey);
  _inGameSettingsVo = stored ? *stored : _defaultInGameSettingsBase.GetDefaultSettings();
}

void InGameSettingsService::SaveSettings(const InGameSettingsVo& settings) {
  _inGameSettingsVo = settings;
  _playerPrefsManager.SetValue(InGameSettingsKey, engine::describe::ToJson(settings));
  _playerPrefsManager.Save();
}

}  // namespace persistence
