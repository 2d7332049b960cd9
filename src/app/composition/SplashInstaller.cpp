#include "app/composition/Installers.h"
#include "app/loading/SplashManager.h"

namespace app {

void InstallSplash(engine::compose::Container& scene) {
  scene.Single<SplashManager>().As<engine::compose::IInitializable, SplashManager>().Eager();
}

}  // namespace app
