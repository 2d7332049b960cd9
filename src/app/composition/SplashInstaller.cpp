#include "app/Installers.h"
#include "app/loading/SplashManager.h"
#include "app/loading/SplashView.h"
#include "engine/canvas/Canvas.h"
#include "ui/framework/UiBindExtensions.h"

namespace app {

void InstallSplash(engine::compose::Container& scene) {
  InstallTemplates(scene);
  engine::scene::Object& canvas = ui::BindUiCanvas(scene);
  canvas.Get<engine::canvas::Canvas>()->Order = 1;  // over the game's panels, which are made under it
  scene.Get<ui::UiPanels>().Create<SplashView>(canvas).Show();
  scene.Single<SplashManager>().As<engine::compose::IInitializable, SplashManager>().Eager();
}

}  // namespace app
