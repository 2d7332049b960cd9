/*
 * Puts scene changes off to the end of the frame through Later, so a request returns before its
 * work is done. The actions then run against the world and the templates and call onComplete last.
 */
#include "engine/scene/SceneLoader.h"

#include "engine/scene/World.h"

namespace engine::scene {

void SceneLoader::Later(std::function<void()> action) {
  _waiting.Add(_scheduler.AtEndOfFrame(std::move(action)));
}

SceneLoader::Progress SceneLoader::Load(std::string name, LoadMode mode, std::function<void()> onComplete) {
  // Shared with the caller; it jumps from 0 to 1 and stays 0 when opening fails.
  auto progress = std::make_shared<float>(0.0f);
  Later([this, name = std::move(name), mode, progress, onComplete = std::move(onComplete)] {
    try {
      // The old scenes are closed first, so a failed load does not bring them back.
      if (mode == LoadMode::Single) _world.CloseAllScenes();
      Scene& scene = _templates.OpenScene(name);
      if (mode == LoadMode::Single) _world.SetActiveScene(scene);
      *progress = 1;
      // Inside the try, so an exception from onComplete is told through Failed as well.
      onComplete();
    } catch (const std::exception& error) {
      _failed.Fire(error.what());
      throw;
    }
  });
  return progress;
}

void SceneLoader::Unload(std::string name, std::function<void()> onComplete) {
  Later([this, name = std::move(name), onComplete = std::move(onComplete)] {
    // An unknown name closes nothing, yet onComplete still runs.
    if (Scene* scene = _world.FindScene(name)) _world.CloseScene(*scene);
    onComplete();
  });
}

void SceneLoader::UnloadUnusedAssets(std::function<void()> onComplete) {
  Later([this, onComplete = std::move(onComplete)] {
    _templates.Forget();
    onComplete();
  });
}

}  // namespace engine::scene
