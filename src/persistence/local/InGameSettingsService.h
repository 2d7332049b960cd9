/*
 * Holds one copy of the in-game settings in memory and keeps it under a single key of the player
 * prefs. Initialize fills the copy, so it has to run before Settings gives anything useful;
 * SaveSettings replaces both the copy and the stored text.
 */
#pragma once

#include "core/settings/IDefaultInGameSettingsBase.h"
#include "engine/compose/Driven.h"
#include "persistence/local/IInGameSettingsService.h"
#include "persistence/local/IPlayerPrefsManager.h"

namespace persistence {

// The player's own sound and camera settings, or the game's until there are any.
class InGameSettingsService final : public IInGameSettingsService, public engine::compose::IInitializable {
 public:
  // Settings already stored are found by this name, so another one would leave them unread and
  // bring back the defaults.
  static constexpr std::string_view InGameSettingsKey = "InGameSettings";

  InGameSettingsService(IPlayerPrefsManager& playerPrefsManager,
                        const core::settings::IDefaultInGameSettingsBase& defaultInGameSettingsBase)
      : _playerPrefsManager(playerPrefsManager), _defaultInGameSettingsBase(defaultInGameSettingsBase) {}

  void Initialize() override;
  void SaveSettings(const core::settings::InGameSettingsVo& settings) override;
  core::settings::InGameSettingsVo& Settings() override { return _inGameSettingsVo; }

 private:
  IPlayerPrefsManager& _playerPrefsManager;
  const core::settings::IDefaultInGameSettingsBase& _defaultInGameSettingsBase;
  core::settings::InGameSettingsVo _inGameSettingsVo;
};

}  // namespace persistence
