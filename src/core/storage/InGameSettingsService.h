/*
 * Keeps one copy of the settings in memory, between the store and the code that uses them.
 * Initialize has to run before Settings is read, since it fills that copy.
 */
#pragma once

#include "core/settings/IDefaultInGameSettingsBase.h"
#include "core/storage/IInGameSettingsService.h"
#include "core/storage/IPlayerPrefsManager.h"
#include "engine/compose/Driven.h"

namespace core {

// The player's own sound and camera settings, or the game's until there are any.
class InGameSettingsService final : public IInGameSettingsService, public engine::compose::IInitializable {
 public:
  static constexpr std::string_view InGameSettingsKey = "InGameSettings";

  InGameSettingsService(IPlayerPrefsManager& playerPrefsManager,
                        const settings::IDefaultInGameSettingsBase& defaultInGameSettingsBase)
      : _playerPrefsManager(playerPrefsManager), _defaultInGameSettingsBase(defaultInGameSettingsBase) {}

  void Initialize() override;
  void SaveSettings(const settings::InGameSettingsVo& settings) override;
  // Initialize and SaveSettings assign into this same member, so a reference obtained earlier
  // stays valid and shows the new values.
  settings::InGameSettingsVo& Settings() override { return _inGameSettingsVo; }

 private:
  // Both sources are held by reference and must outlive the service.
  IPlayerPrefsManager& _playerPrefsManager;
  const settings::IDefaultInGameSettingsBase& _defaultInGameSettingsBase;
  settings::InGameSettingsVo _inGameSettingsVo;
};

}  // namespace core
