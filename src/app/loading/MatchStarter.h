#pragma once

#include "app/loading/SceneLoadingManager.h"
#include "game/world/match/MatchManager.h"

namespace app {

// Starts a match from the menu: chooses the map and loads the game.
class MatchStarter : public game::world::MatchManager {
 public:
  MatchStarter(core::settings::MatchSettings& matchSettings, const core::settings::IMapsBase& maps,
               ISceneLoadingManager& sceneLoading)
      : MatchManager(matchSettings, maps), _sceneLoading(sceneLoading) {}

  void StartMatch(const std::string& mapName) override {
    MatchManager::StartMatch(mapName);
    _sceneLoading.FromMenuToGame(mapName);
  }

 private:
  ISceneLoadingManager& _sceneLoading;
};

}  // namespace app
