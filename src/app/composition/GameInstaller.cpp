#include "app/composition/Installers.h"
#include "app/installers/InstallAudio.h"
#include "app/installers/InstallProfile.h"
#include "app/installers/InstallProxies.h"
#include "app/installers/InstallStores.h"
#include "ecs/runtime/EcsInstaller.h"
#include "engine/canvas/panels/Panels.h"
#include "engine/scene/Templates.h"
#include "ui/framework/UiBindExtensions.h"

namespace app {
namespace {

using engine::compose::Container;

void InstallScene(Container& scene) {
  scene.Instance(scene);
  scene.Single<engine::scene::Templates>();
  engine::canvas::panels::TeachPanels(scene.Get<engine::scene::Templates>(),
                                      scene.Get<engine::canvas::panels::Theme>());
}

}  // namespace

// The order matters: pools, state accesses, window stack, audio, tutorial, helpers, panels, game, diary, and
// the systems last.
void InstallGame(Container& scene, const ResourceSubstitute&, ecs::Contexts& contexts,
                 const ecs::SystemCatalog& systems) {
  InstallScene(scene);
  ui::BindWindowsController(scene);
  InstallAudio(scene);
  ui::BindUiCanvas(scene);
  InstallEventBus(scene);
  InstallGameStores(scene);
  InstallOpponents(scene);
  ecs::InstallEcs(scene, contexts, systems, "Ecs");
}

}  // namespace app
