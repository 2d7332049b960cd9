#include "app/loading/SceneLoadingManager.h"

#include "app/loading/Processes.h"

namespace app {

void SceneLoadingManager::LoadGame() {
  using engine::scene::LoadMode;
  const std::string& map = _maps.Get("Default").Scene;
  _processor.AddProcess(std::make_unique<LoadingProcess>(_scenes, "Game", LoadMode::Additive))
      .AddProcess(std::make_unique<LoadingProcess>(_scenes, map, LoadMode::Additive))
      .AddProcess(std::make_unique<SetActiveSceneProcess>(_world, "Game"))
      .AddProcess(std::make_unique<RunContextProcess>(_world, "GameContext"))
      .AddProcess(std::make_unique<WaitFramesProcessor>(_scheduler, 4))
      .AddProcess(std::make_unique<UnloadProcess>(_scenes, "Splash"))
      .DoProcess();
}

}  // namespace app
