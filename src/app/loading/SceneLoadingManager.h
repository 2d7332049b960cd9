#pragma once

#include "app/loading/LoadingProcessor.h"
#include "core/settings/IMapsBase.h"
#include "engine/compose/SignalBus.h"
#include "engine/scene/SceneLoader.h"

namespace app {

class ISceneLoadingManager {
 public:
  virtual ~ISceneLoadingManager() = default;
  virtual void LoadGame() = 0;
  // Closes the splash scene before the game starts; LoadGame does so some frames later.
  virtual void FromSplashToGame(const std::string& mapName) = 0;
  virtual void FromGameToMenu() = 0;
  virtual void FromMenuToGame(const std::string& mapName) = 0;
  virtual float GetProgress() const = 0;
};

// Never keeps the services of the menu and of a game at the same time, because both listen to the same
// signals.
class SceneLoadingManager : public ISceneLoadingManager {
 public:
  SceneLoadingManager(ILoadingProcessor& processor, core::settings::IMapsBase& maps,
                      engine::scene::World& world, engine::scene::SceneLoader& scenes,
                      engine::streams::Scheduler& scheduler, engine::compose::SignalBus& signals)
      : _processor(processor),
        _maps(maps),
        _world(world),
        _scenes(scenes),
        _scheduler(scheduler),
        _signals(signals) {}

  void LoadGame() override;
  void FromSplashToGame(const std::string& mapName) override;
  void FromGameToMenu() override;
  void FromMenuToGame(const std::string& mapName) override;
  float GetProgress() const override { return _processor.Progress(); }

 private:
  void ChangeToGame(const std::string& mapName, const std::string& from);

  ILoadingProcessor& _processor;
  core::settings::IMapsBase& _maps;
  engine::scene::World& _world;
  engine::scene::SceneLoader& _scenes;
  engine::streams::Scheduler& _scheduler;
  engine::compose::SignalBus& _signals;
};

}  // namespace app
