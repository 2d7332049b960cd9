/*
 * Declares the starting point of the splash scene. The constructor only stores what it is given;
 * the work waits for Initialize, which ends by handing over to the scene loading.
 */
#pragma once

#include "app/loading/SceneLoadingManager.h"
#include "core/settings/MatchSettings.h"
#include "core/storage/FirstStartService.h"
#include "engine/compose/Driven.h"
#include "engine/compose/Named.h"
#include "engine/device/EventReporter.h"

namespace app {

// Records the launch, fills in the match settings and loads the game.
class SplashManager : public engine::compose::IInitializable {
 public:
  using AppMetrica = engine::compose::Named<"AppMetrica", engine::device::IEventReporter>;

  SplashManager(core::IFirstStartService& firstStart, ISceneLoadingManager& sceneLoading,
                core::settings::MatchSettings& matchSettings, core::settings::IMapsBase& maps,
                AppMetrica appMetrica)
      : _firstStart(firstStart),
        _sceneLoading(sceneLoading),
        _matchSettings(matchSettings),
        _maps(maps),
        _appMetrica(appMetrica) {}

  void Initialize() override;

 private:
  core::IFirstStartService& _firstStart;
  ISceneLoadingManager& _sceneLoading;
  core::settings::MatchSettings& _matchSettings;
  core::settings::IMapsBase& _maps;
  // The callback that Initialize gives to SaveFirstStart reaches this member through the manager,
  // which must therefore still exist when the callback runs.
  AppMetrica _appMetrica;
};

}  // namespace app
