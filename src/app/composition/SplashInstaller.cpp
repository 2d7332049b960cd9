#include "app/Installers.h"
#include "app/loading/SplashManager.h"
#include "app/loading/SplashView.h"
#include "ui/framework/UiBindExtensions.h"

namespace app {

void InstallSplash(engine::compose::Container& scene) {
  InstallTemplates(scene);
  engine::scene::Object& canvas = ui::BindUiCanvas(scene);
  scene.Get<ui::UiPanels>().Create<SplashView>(canvas).Show();
  scene.Single<SplashManager>().As<engine::compose::IInitializable, SplashManager>().Eager();
}

}  // namespace app
