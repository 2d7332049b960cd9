/*
 * Gives a scene its own container of services with the project's as its parent, and finds the
 * scene files that can run by themselves. Run fills the container through the installer named in
 * Installs, starts it, and then joins its services to the frames. OnStart does so only with
 * RunsByItself; other contexts wait until Run is called.
 */
#include "app/SceneContext.h"

#include <algorithm>
#include <filesystem>

#include "engine/base/Assets.h"
#include "engine/base/Errors.h"
#include "engine/describe/Content.h"
#include "engine/scene/Template.h"

namespace app {
namespace {

// Looks at the object and then at its children, at any depth. A missing context, settings that are
// not a map, or a missing field count as false.
bool RunsByItself(const engine::scene::Template& object) {
  if (const auto* context = object.Scripts.Find("SceneContext"))
    if (const auto* settings = context->As<engine::describe::Value::Map>())
      if (const auto* runs = settings->Find("RunsByItself"); runs && *runs == true) return true;
  return std::ranges::any_of(object.Children, [](const auto& child) { return RunsByItself(child.second); });
}

}  // namespace

std::vector<std::string> FirstScenes() {
  std::vector<std::string> names;
  for (const auto& file : std::filesystem::directory_iterator(engine::AssetPath("Scenes"))) {
    const std::string name = file.path().stem();
    if (RunsByItself(engine::describe::ReadContent<engine::scene::Template>("Scenes/" + name + ".json")))
      names.push_back(name);
  }
  // The order of a directory's files is unspecified, so sorting keeps the list the same
  // everywhere.
  std::ranges::sort(names);
  return names;
}

const Installers::Installer& Installers::Get(const std::string& name) const {
  const auto at = _installers.find(name);
  if (at == _installers.end()) throw engine::Error("There is no installer called " + name);
  return at->second;
}

void SceneContext::Run() {
  _services = std::make_unique<engine::compose::Container>(Owner().Name(), &_project);
  _installers.Get(Installs)(*_services);
  _services->Start();
  _calls = std::make_unique<engine::frame::ServiceCalls>(_frames, *_services);
}

void SceneContext::OnStart() {
  if (RunsByItself) Run();
}

void SceneContext::OnDestroyed() {
  // The calls were made with a reference to the container, so they must go before it.
  _calls.reset();
  _services.reset();
}

}  // namespace app
