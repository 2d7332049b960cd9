/*
 * Turns each change of scene into a row of steps, adds them to the loading processor and starts
 * them with one DoProcess. On the way into a game, the scene "Game" and the scene of the map are
 * loaded additively, "Game" is made active, and the scene that was left is unloaded.
 */
#include "app/loading/SceneLoadingManager.h"

#include "app/loading/Processes.h"

namespace app {

using engine::scene::LoadMode;

// The splash scene goes last here, after GameContext has run and four frames have passed, while
// ChangeToGame unloads the old scene before it runs GameContext.
void SceneLoadingManager::LoadGame() {
  const std::string& map = _maps.Get("Default").Scene;
  _processor.AddProcess(std::make_unique<LoadingProcess>(_scenes, "Game", LoadMode::Additive))
      .AddProcess(std::make_unique<LoadingProcess>(_scenes, map, LoadMode::Additive))
      .AddProcess(std::make_unique<SetActiveSceneProcess>(_world, "Game"))
      .AddProcess(std::make_unique<RunContextProcess>(_world, "GameContext"))
      .AddProcess(std::make_unique<WaitFramesProcessor>(_scheduler, 4))
      .AddProcess(std::make_unique<UnloadProcess>(_scenes, "Splash"))
      .DoProcess();
}

void SceneLoadingManager::FromSplashToGame(const std::string& mapName) {
  ChangeToGame(mapName, "Splash");
}

void SceneLoadingManager::FromGameToMenu() {
  // EndGameProcess stands before the load, so the game is told to stop while its scenes are still
  // there.
  _processor.AddProcess(std::make_unique<OpenLoadingWindowProcess>(_signals))
      .AddProcess(std::make_unique<EndGameProcess>(_signals))
      .AddProcess(std::make_unique<LoadingProcess>(_scenes, "Menu", LoadMode::Single))
      .DoProcess();
}

void SceneLoadingManager::FromMenuToGame(const std::string& mapName) {
  _processor.AddProcess(std::make_unique<OpenLoadingWindowProcess>(_signals));
  // ChangeToGame calls DoProcess itself, so the window has to be added before it to become the
  // first step.
  ChangeToGame(mapName, "Menu");
}

void SceneLoadingManager::ChangeToGame(const std::string& mapName, const std::string& from) {
  const std::string& map = _maps.Get(mapName).Scene;
  _processor.AddProcess(std::make_unique<LoadingProcess>(_scenes, "Game", LoadMode::Additive))
      .AddProcess(std::make_unique<LoadingProcess>(_scenes, map, LoadMode::Additive))
      .AddProcess(std::make_unique<SetActiveSceneProcess>(_world, "Game"))
      .AddProcess(std::make_unique<UnloadProcess>(_scenes, from))
      .AddProcess(std::make_unique<RunContextProcess>(_world, "GameContext"))
      .DoProcess();
}

}  // namespace app
