/*
 * Puts the program together: it makes the machine, binds its parts and the project's services into
 * one container, registers the installers that scenes may name, and opens the first scene. The
 * project's container is started before that scene is opened, since scene containers build on it.
 * When a scene fails to load, its message is kept in _problem and the frames are told to quit; Run
 * throws it after the machine has finished.
 */
#include "app/composition/Application.h"

#include "app/Installers.h"
#include "app/Machine.h"
#include "app/develop/DevelopScenes.h"
#include "content/Check.h"
#include "core/settings/IDailyQuestsBase.h"
#include "engine/base/Errors.h"
#include "engine/render/Renderer.h"
#include "engine/scene/SceneLoader.h"
#include "engine/scene/Templates.h"
#include "game/TutorialState.h"

namespace app {

Application::Application(const Options& options, const ResourceSubstitute& substitutes)
    : _machine(std::make_unique<Machine>(options)) {
  content::ReadSettings(_databases);

  _machine->Bind(_project);
  _project.Instance(_identifiers);
  _project.Instance(_scripts);
  _project.Instance(_installers);
  AddScripts(_scripts);
  InstallProject(_project, _databases, substitutes);

  AddSystems(_systems);
  _systems.RequireAll();
  _installers.Add("Splash", [](engine::compose::Container& scene) { InstallSplash(scene); });
  _installers.Add("Menu", [](engine::compose::Container& scene) { InstallMenu(scene); });
  // --fly has no effect without --debug.
  const bool startsFlight = options.IsDebug && options.StartsFlight;
  // Runs whenever a game scene is installed, long after the constructor has returned. It holds
  // substitutes by reference, so they must outlive the application, while the two flags are
  // copied.
  const auto installGame = [this, &substitutes, startsFlight,
                            hasTutorial = options.HasTutorial()](engine::compose::Container& scene) {
    InstallGame(scene, substitutes, _contexts, _systems);
    if (substitutes.BindObject<core::settings::IDailyQuestsBase>(scene)) InstallDailyQuests(scene);
    // Must follow the installers above, because asking for a substitute is what marks it as used.
    substitutes.RequireAllBound();
    scene.Get<game::TutorialState>().CanBeStarted = hasTutorial;
    if (startsFlight) InstallDebugFlight(scene);
  };
  _installers.Add("Game", installGame);
  _installers.Add("DailyQuests", [installGame](engine::compose::Container& scene) {
    PrepareDailyQuests(scene);
    installGame(scene);
    InstallDailyQuests(scene);
  });
  develop::AddDevelopScenes(_installers, _contexts);

  // Done before the project's container is started.
  RefuseNewerSave(_project);
  _project.Start();
  _calls = std::make_unique<engine::frame::ServiceCalls>(_machine->Frames(), _project);
  content::CheckLooks(_project.Get<engine::scene::Templates>(),
                      _project.Get<engine::render::Renderer>().Looks());
  _machine->World().SetActiveScene(_project.Get<engine::scene::Templates>().OpenScene(options.Scene));
  _failure = _project.Get<engine::scene::SceneLoader>().Failed().On([this](const std::string& problem) {
    // Only notes the problem and ends the loop, so that the exception leaves from Run and not from
    // within this callback.
    _problem = problem;
    _machine->Frames().Quit();
  });
}

void Application::Run() {
  _machine->Run();
  if (!_problem.empty()) throw engine::Error(_problem);
}

void Application::RunFrame() {
  _machine->Frames().RunFrame();
}
engine::scene::World& Application::World() {
  return _machine->World();
}

// Closes the scenes first, because their services use those of the process.
Application::~Application() {
  _machine->World().CloseAllScenes();
  // No further frame will come, so the world's end of frame is called by hand after the scenes are
  // closed. Then the calls go before the project's services that they reach.
  _machine->World().EndFrame();
  _calls.reset();
  _project.End();
}

}  // namespace app
