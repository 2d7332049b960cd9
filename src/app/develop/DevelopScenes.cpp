#include "app/develop/DevelopScenes.h"

#include "app/develop/AdsInstaller.h"
#include "app/develop/CameraRotation.h"
#include "app/develop/ConstructionSceneInstaller.h"
#include "app/develop/GameResultsInstaller.h"
#include "app/develop/UIDevelopSceneInstaller.h"
#include "app/develop/UIDevelopSceneInstallerNotificationTest.h"
#include "app/develop/UiDevelopSceneInstallerQuestsCongratulationsTest.h"

namespace app::develop {

void AddDevelopScenes(Installers& installers, ecs::Contexts& contexts) {
  const auto add = [&](const std::string& name, auto install) {
    installers.Add(name,
                   [&contexts, install](engine::compose::Container& scene) { install(scene, contexts); });
  };
  add("DevelopInventory", &InstallUIDevelopScene);
  add("DevelopNotifications", &InstallNotificationTestScene);
  add("DevelopCongratulations", &InstallQuestsCongratulationsTestScene);
  add("DevelopConstruction", &InstallConstructionScene);
  add("DevelopResults", &InstallGameResultsScene);
  add("TestAdScene", &InstallAdsScene);
}

void AddDevelopScripts(engine::scene::ScriptCatalog& scripts) {
  scripts.Add<CameraRotation>("CameraRotation");
}

}  // namespace app::develop
