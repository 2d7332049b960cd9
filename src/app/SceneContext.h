#pragma once

#include <functional>
#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/compose/Container.h"
#include "engine/describe/Describe.h"
#include "engine/frame/ServiceCalls.h"
#include "engine/scene/Object.h"

namespace app {

// The installers that scene files may name.
class Installers {
 public:
  using Installer = std::function<void(engine::compose::Container& scene)>;
  void Add(std::string name, Installer installer) { _installers[std::move(name)] = std::move(installer); }
  const Installer& Get(const std::string& name) const;

 private:
  std::unordered_map<std::string, Installer> _installers;
};

// Holds the services of a scene, and ends them when its object is destroyed.
class SceneContext : public engine::scene::Script {
 public:
  SceneContext(engine::compose::Container& project, engine::frame::FrameDriver& frames,
               const Installers& installers)
      : _project(project), _frames(frames), _installers(installers) {}

  std::string Installs;
  bool RunsByItself = false;

  // Composes the scene, makes its eager services and initialises them.
  void Run();
  engine::compose::Container& Services() { return *_services; }  // once it runs

  void OnStart() override;
  void OnDestroyed() override;

 private:
  engine::compose::Container& _project;
  engine::frame::FrameDriver& _frames;
  const Installers& _installers;
  std::unique_ptr<engine::compose::Container> _services;
  std::unique_ptr<engine::frame::ServiceCalls> _calls;
};
MARKS(SceneContext, {.Of = "RunsByItself", .MayMiss = true})
DESCRIBE_FIELDS(SceneContext, Installs, RunsByItself)

// The scenes that the program can begin with: those of assets/Scenes with a context that runs by itself.
std::vector<std::string> FirstScenes();

}  // namespace app
