#pragma once

#include <string>

#include "app/loading/LoadingProcessor.h"
#include "engine/compose/SignalBus.h"
#include "engine/scene/SceneLoader.h"
#include "engine/streams/Scheduler.h"

// The steps that loading a game is made of.
namespace app {

class LoadingProcess : public IProcess, public IProgressable {
 public:
  LoadingProcess(engine::scene::SceneLoader& scenes, std::string scene, engine::scene::LoadMode mode)
      : _scenes(scenes), _scene(std::move(scene)), _mode(mode) {}
  void Do(std::function<void()> onComplete) override {
    _progress = _scenes.Load(_scene, _mode, std::move(onComplete));
  }
  float Progress() const override { return _progress ? *_progress : 0; }

 private:
  engine::scene::SceneLoader& _scenes;
  const std::string _scene;
  const engine::scene::LoadMode _mode;
  engine::scene::SceneLoader::Progress _progress;
};

// The next step does not wait until unused assets have gone: the last picture, of the loading window, then
// stays until the next scene is there.
class UnloadProcess : public IProcess {
 public:
  UnloadProcess(engine::scene::SceneLoader& scenes, std::string scene)
      : _scenes(scenes), _scene(std::move(scene)) {}
  void Do(std::function<void()> onComplete) override {
    _scenes.Unload(_scene, [&scenes = _scenes, onComplete = std::move(onComplete)] {
      scenes.UnloadUnusedAssets([] {});
      onComplete();
    });
  }

 private:
  engine::scene::SceneLoader& _scenes;
  const std::string _scene;
};

class SetActiveSceneProcess : public IProcess, public IProgressable {
 public:
  SetActiveSceneProcess(engine::scene::World& world, std::string scene)
      : _world(world), _scene(std::move(scene)) {}
  void Do(std::function<void()> onComplete) override;
  float Progress() const override { return 0.5f; }

 private:
  engine::scene::World& _world;
  const std::string _scene;
};

// Opens the loading window, which covers the screen until the next scene is there.
class OpenLoadingWindowProcess : public IProcess {
 public:
  explicit OpenLoadingWindowProcess(engine::compose::SignalBus& signals) : _signals(signals) {}
  void Do(std::function<void()> onComplete) override;

 private:
  engine::compose::SignalBus& _signals;
};

// Stops the game's loop, which saves the game.
class EndGameProcess : public IProcess {
 public:
  explicit EndGameProcess(engine::compose::SignalBus& signals) : _signals(signals) {}
  void Do(std::function<void()> onComplete) override;

 private:
  engine::compose::SignalBus& _signals;
};

// Runs the scene context of this name, which makes the services of its scene.
class RunContextProcess : public IProcess {
 public:
  RunContextProcess(engine::scene::World& world, std::string context)
      : _world(world), _context(std::move(context)) {}
  void Do(std::function<void()> onComplete) override;

 private:
  engine::scene::World& _world;
  const std::string _context;
};

class WaitFramesProcessor : public IProcess {
 public:
  WaitFramesProcessor(engine::streams::Scheduler& scheduler, int frames)
      : _scheduler(scheduler), _frames(frames) {}
  void Do(std::function<void()> onComplete) override;

 private:
  engine::streams::Scheduler& _scheduler;
  const int _frames;
  engine::Subscription _waiting;
};

}  // namespace app
