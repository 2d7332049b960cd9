#pragma once

#include <functional>
#include <memory>
#include <string>

#include "engine/scene/Templates.h"
#include "engine/streams/Scheduler.h"
#include "engine/streams/Subject.h"
#include "engine/streams/Subscriptions.h"

namespace engine::scene {

enum class LoadMode {
  Single,   // in place of all other scenes
  Additive  // beside them
};

// Opens and closes scenes between frames, so that no script sees half of one.
class SceneLoader {
 public:
  // How far a load has come, from 0 to 1.
  using Progress = std::shared_ptr<const float>;

  SceneLoader(World& world, Templates& templates, streams::Scheduler& scheduler)
      : _world(world), _templates(templates), _scheduler(scheduler) {}

  Progress Load(std::string name, LoadMode mode, std::function<void()> onComplete);
  // Tells why, when a scene could not be opened or what was to come next could not be done. The log says it,
  // too.
  const streams::Subject<std::string>& Failed() const { return _failed; }

  void Unload(std::string name, std::function<void()> onComplete);
  // Frees everything that no object uses any more.
  void UnloadUnusedAssets(std::function<void()> onComplete);

 private:
  void Later(std::function<void()> action);

  World& _world;
  Templates& _templates;
  streams::Scheduler& _scheduler;
  streams::Subject<std::string> _failed;
  streams::Subscriptions _waiting;
};

}  // namespace engine::scene
