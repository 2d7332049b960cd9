#include "app/composition/Installers.h"
#include "app/loading/SplashManager.h"
#include "app/loading/SplashView.h"
#include "engine/canvas/panels/Panels.h"
#include "engine/scene/Templates.h"
#include "ui/framework/UiBindExtensions.h"

namespace app {

void InstallTemplates(engine::compose::Container& scene) {
  scene.Instance(scene);
  scene.Single<engine::scene::Templates>();
  engine::canvas::panels::TeachPanels(scene.Get<engine::scene::Templates>(),
                                      scene.Get<engine::canvas::panels::Theme>());
}

void InstallSplash(engine::compose::Container& scene) {
  InstallTemplates(scene);
  engine::scene::Object& canvas = ui::BindUiCanvas(scene);
  scene.Get<ui::UiPanels>().Create<SplashView>(canvas).Show();
  scene.Single<SplashManager>().As<engine::compose::IInitializable, SplashManager>().Eager();
}

}  // namespace app
