/*
 * Binds the navigation, AI and noise services that enemies use, then lets BindTasks add their
 * tasks to the same container.
 */
#include "app/Installers.h"

#include "engine/navigation/Navigation.h"
#include "game/world/enemies/AiService.h"
#include "game/world/enemies/NavMeshService.h"
#include "game/world/enemies/NoiseService.h"
#include "game/world/enemies/tasks/BindTasks.h"

namespace app {

using namespace game::world;

void InstallEnemies(engine::compose::Container& game) {
  using engine::navigation::AreaNames, engine::navigation::Navigation;
  game.CachedFrom([](engine::compose::Container& scene) {
    // The area names are built from NavMeshService's own constants, so the prefix and the number
    // of zones stay in step with that service when either changes.
    return std::make_unique<Navigation>(
        scene.Get<engine::Clock>(),
        AreaNames::Numbered(NavMeshService::NAVIGATION_ZONE_NAME, NavMeshService::MAX_NAVIGATION_ZONES));
  });
  game.Single<NavMeshService>().As<INavMeshService, ecs::IResetable>();
  game.Single<AiService>().As<IAiService>();
  game.Single<NoiseService>().As<INoiseService>();
  BindTasks(game);
}

}  // namespace app
