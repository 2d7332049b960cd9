#pragma once

#include <memory>

#include "app/Options.h"
#include "app/ResourceSubstitute.h"
#include "app/SceneContext.h"
#include "core/settings/Databases.h"
#include "ecs/model/Contexts.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/runtime/SystemCatalog.h"
#include "engine/scene/ScriptCatalog.h"
#include "engine/scene/World.h"

namespace app {

class Machine;

// The whole game, with everything that lives as long as the process. Tests and scenarios make a new one each.
class Application {
 public:
  // The substitutes are used again when the game scene starts, so they must outlive this object.
  explicit Application(const Options& options, const ResourceSubstitute& substitutes = NoSubstitutes);
  ~Application();

  // Throws an Error that says why, when the game could not begin.
  void Run();
  // One frame of 1/30 s, for tests.
  void RunFrame();

  engine::scene::World& World();
  engine::compose::Container& Project() { return _project; }

 private:
  static inline const ResourceSubstitute NoSubstitutes;

  std::unique_ptr<Machine> _machine;
  core::settings::Databases _databases;
  ecs::Contexts _contexts;
  ecs::UidGenerator _identifiers;
  ecs::SystemCatalog _systems;
  engine::scene::ScriptCatalog _scripts;
  Installers _installers;
  engine::compose::Container _project{"the whole process"};
  std::unique_ptr<engine::frame::ServiceCalls> _calls;
  std::string _problem;
  engine::Subscription _failure;
};

}  // namespace app
