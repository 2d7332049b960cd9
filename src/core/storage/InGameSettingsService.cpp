/*
 * Takes the settings from stored JSON, or the game's defaults when none can be loaded, and writes
 * them back as JSON.
 */
#include "core/storage/InGameSettingsService.h"

#include "core/storage/StoredJson.h"

namespace core {

using settings::InGameSettingsVo;

void InGameSettingsService::Initialize() {
  const auto stored = LoadJson<InGameSettingsVo>(_playerPrefsManager, InGameSettingsKey);
  _inGameSettingsVo = stored ? *stored : _defaultInGameSettingsBase.GetDefaultSettings();
}

void InGameSettingsService::SaveSettings(const InGameSettingsVo& settings) {
  // The copy in use is replaced too, so Settings agrees with what is stored.
  _inGameSettingsVo = settings;
  _playerPrefsManager.SetValue(InGameSettingsKey, engine::describe::ToJson(settings));
  _playerPrefsManager.Save();
}

}  // namespace core
