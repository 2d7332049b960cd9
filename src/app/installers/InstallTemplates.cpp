/*
 * Binds a scene's container to itself and its templates, then teaches them the panels; the Theme
 * must be bound before.
 */
#include "app/Installers.h"

#include "engine/canvas/panels/Panels.h"
#include "engine/scene/Templates.h"

namespace app {

void InstallTemplates(engine::compose::Container& scene) {
  scene.Instance(scene);
  scene.Single<engine::scene::Templates>();
  engine::canvas::panels::TeachPanels(scene.Get<engine::scene::Templates>(),
                                      scene.Get<engine::canvas::panels::Theme>());
}

}  // namespace app
