/*
 * Puts the default map into the match settings before LoadGame starts the steps that load the
 * game.
 */
#include "app/loading/SplashManager.h"

namespace app {

void SplashManager::Initialize() {
  _firstStart.SaveFirstStart([this] { _appMetrica->ReportEvent("FirstAppLaunch"); });
  _matchSettings.MapName = "Default";
  _matchSettings.MapSettings = &_maps.Get(_matchSettings.MapName);
  _sceneLoading.LoadGame();
}

}  // namespace app
