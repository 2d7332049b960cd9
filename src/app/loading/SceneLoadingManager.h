#pragma once

#include "app/loading/LoadingProcessor.h"
#include "core/settings/IMapsBase.h"
#include "engine/scene/SceneLoader.h"

namespace app {

class ISceneLoadingManager {
 public:
  virtual ~ISceneLoadingManager() = default;
  virtual void LoadGame() = 0;
  virtual float GetProgress() const = 0;
};

class SceneLoadingManager : public ISceneLoadingManager {
 public:
  SceneLoadingManager(ILoadingProcessor& processor, core::settings::IMapsBase& maps,
                      engine::scene::World& world, engine::scene::SceneLoader& scenes,
                      engine::streams::Scheduler& scheduler)
      : _processor(processor), _maps(maps), _world(world), _scenes(scenes), _scheduler(scheduler) {}

  void LoadGame() override;
  float GetProgress() const override { return _processor.Progress(); }

 private:
  ILoadingProcessor& _processor;
  core::settings::IMapsBase& _maps;
  engine::scene::World& _world;
  engine::scene::SceneLoader& _scenes;
  engine::streams::Scheduler& _scheduler;
};

}  // namespace app
