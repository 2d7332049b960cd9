/*
 * Links the names of the develop scenes to the functions that install them, and the name of a
 * script to its type.
 */
#include "app/develop/DevelopScenes.h"

#include "app/Installers.h"
#include "app/develop/CameraRotation.h"

namespace app::develop {

void AddDevelopScenes(Installers& installers, ecs::Contexts& contexts) {
  // An installer is called with a container alone, so this lambda supplies the second argument. It
  // holds contexts by reference, and contexts must therefore outlive the installers; the function
  // itself is copied.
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
