/*
 * Composes the menu scene: its stores, canvas, panels and windows, then the adverts, the spinner
 * and the service that starts a match. It shares many installers with the game scene but installs
 * neither the world nor the systems.
 */
#include "app/Installers.h"
#include "app/loading/LoadingWindow.h"
#include "app/loading/MatchStarter.h"
#include "core/logging/Logger.h"
#include "engine/render/Renderer.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/menu/MenuWindows.h"
#include "ui/windows/GameWindows.h"

namespace app {

using namespace engine::compose;

void InstallMenu(Container& scene) {
  InstallMenuReports(scene);
  InstallTemplates(scene);
  auto& renderer = scene.Get<engine::render::Renderer>();
  renderer.SetSky(renderer.Looks().GetMaterial("SandSky"));
  ui::BindWindowsController(scene);
  InstallLocalization(scene);
  InstallGameStores(scene);
  InstallAudio(scene);

  // The canvas comes first because each panel below is made on it.
  engine::scene::Object& canvas = ui::BindUiCanvas(scene);
  InstallMenuPanels(scene, canvas);
  InstallAlertPanel(scene, canvas);
  InstallAdvertPanel(scene, canvas);
  ui::BindUiView<LoadingController, LoadingView>(scene, canvas).As<LoadingController, ITickable>();
  InstallClicks(scene);
  using namespace ui::windows;
  // The loading window needs the LoadingController and its view, which are bound just above on the
  // same canvas.
  ui::BindUiWindows<AlertWindow, LoadAdWindow, ConsentWindow, LoadingWindow>(scene);

  InstallEventBus(scene);
  InstallAdverts(scene);
  InstallSpinner(scene);
  // Code of the menu that asks for IMatchManager gets this class.
  scene.Single<MatchStarter>().As<game::world::IMatchManager>();
  // Bound after the stores, panels and windows, and with no Order of its own, so that it is
  // initialised once they are.
  scene.Single<ui::menu::MenuWindowManager>().As<IInitializable>().Eager();
  scene.Get<core::logging::LoggerConfigurator>().ConfigureLogger();  // for services of the menu that use one
}

}  // namespace app
