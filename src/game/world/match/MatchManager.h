/*
 * Chooses the map of a match by writing it into the shared match settings; nothing is loaded or
 * created here. Systems that hold the same settings read the choice from there.
 */
#pragma once

#include "core/settings/IMapsBase.h"
#include "core/settings/MatchSettings.h"
#include "game/world/IMatchManager.h"

namespace game::world {

class MatchManager : public IMatchManager {
 public:
  MatchManager(core::settings::MatchSettings& matchSettings, const core::settings::IMapsBase& mapsBase)
      : _matchSettings(matchSettings), _mapsBase(mapsBase) {}

  void StartTutorialMatch() override { StartMatch("Default"); }
  void StartMatch(const std::string& mapName) override {
    // Keeps a pointer to the entry of the maps base, not a copy, so that entry must stay where it
    // is while the settings are used.
    _matchSettings.MapSettings = &_mapsBase.Get(mapName);
    _matchSettings.MapName = mapName;
  }

 private:
  core::settings::MatchSettings& _matchSettings;
  const core::settings::IMapsBase& _mapsBase;
};

}  // namespace game::world
