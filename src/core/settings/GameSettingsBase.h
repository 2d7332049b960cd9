/*
 * Groups the player's and the map's settings in one record that can be patched. Take replaces both
 * parts at once, so nothing of the old values remains, even where the patch holds only defaults.
 */
#pragma once

#include "core/settings/IGameSettingsBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

struct GameSettings {
  PlayerSettingsVo PlayerSettings;
  MapSettingsVo MapSettings;
};
DESCRIBE(GameSettings, PlayerSettings, MapSettings)

class GameSettingsBase : public Patchable<GameSettingsBase, IGameSettingsBase, RemoteConfigParameter::Game> {
 public:
  GameSettings Data;

  const PlayerSettingsVo& PlayerSettings() const override { return Data.PlayerSettings; }
  const MapSettingsVo& MapSettings() const override { return Data.MapSettings; }
  void Take(const GameSettingsBase& patch) { Data = patch.Data; }
};

}  // namespace core::settings
