#include "app/SceneContext.h"

#include "engine/base/Errors.h"

namespace app {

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
  _calls.reset();
  _services.reset();
}

}  // namespace app
