/*
 * Binds the services that create, store and find the objects on the map, together with the
 * handlers that move them, the sky and the frame rate service. InstallMap ends with
 * InstallMapScene, which looks into the open scenes and binds what it finds there. The map scene
 * should therefore be open before InstallMap is called, because the search is made once, during
 * the call.
 */
#include "app/Installers.h"

#include "engine/scene/World.h"
#include "game/interaction/ItemRepository.h"
#include "game/interaction/binding/LinkedEntityRepository.h"
#include "game/interaction/binding/SpawnService.h"
#include "game/items/factories/ItemFactory.h"
#include "game/items/factories/ObjectFactory.h"
#include "game/items/factories/ObjectService.h"
#include "game/world/map/InterestPoints.h"
#include "game/world/map/Map.h"
#include "game/world/map/MapGroundView.h"
#include "game/world/map/MapTileView.h"
#include "game/world/map/NavMeshPointValidator.h"
#include "game/world/map/NavMeshesMapMoveHandler.h"
#include "game/world/map/Scenery.h"
#include "game/world/map/SpawnPoints.h"
#include "game/world/map/TransformsMapMoveHandler.h"
#include "game/world/match/FpsService.h"
#include "game/world/match/SkyService.h"

namespace app {

using namespace game;

// Map and SpawnerBehaviour, which InstallMapScene searches for, are registered by AddPlayerScripts
// and not here.
void AddMapScripts(engine::scene::ScriptCatalog& scripts) {
  scripts.Add<interaction::ObjectView>("ObjectView");
  scripts.Add<world::MapGroundView>("MapGroundView");
  scripts.Add<world::MapTileView>("MapTileView");
}

namespace {

// What the scene of the map says of itself. It is open by now, unless the game has begun without one.
void InstallMapScene(engine::compose::Container& game) {
  const auto& scenes = game.Get<engine::scene::World>();
  // FindFirst gives a null pointer when no scene has such an object. The binding is then left out
  // and the installation goes on.
  if (auto* map = scenes.FindFirst<world::Map>()) game.Instance(*map);
  if (auto* spawner = scenes.FindFirst<world::SpawnerBehaviour>()) {
    game.Instance(spawner->Settings);
    // The validator is bound only together with the spawner's settings. In a game without a
    // spawner there is no ISpawnPointValidator from here, so whatever needs one must allow for
    // that.
    game.Single<world::NavMeshPointValidator>().As<world::ISpawnPointValidator>();
  }
}

}  // namespace

void InstallMap(engine::compose::Container& game) {
  game.Single<interaction::ItemRepository>().As<interaction::IItemRepository>();
  game.Single<interaction::SpawnService>().As<interaction::ISpawnService>();
  game.Single<interaction::LinkedEntityRepository>().As<interaction::ILinkedEntityRepository>();

  game.Single<items::ObjectFactory>().As<items::IObjectFactory>();
  game.Single<items::ItemFactory>().As<items::IItemFactory>();
  game.Single<items::ObjectService>().As<items::IObjectService>();

  // The ground moves its things in this order.
  game.Cached<world::TransformsMapMoveHandler>().As<world::IMapMoveHandler>();
  // Both handlers are bound as IMapMoveHandler, and the order of these two lines is the order in
  // which they run. Swapping them would move the navigation meshes before the transforms.
  game.Cached<world::NavMeshesMapMoveHandler>().As<world::IMapMoveHandler>();
  game.Single<world::Scenery>();
  game.Single<world::InterestPoints>();

  game.Single<world::SkyService>().As<world::ISkyService>();
  game.Single<world::FpsService>().As<world::IFpsService>();
  InstallMapScene(game);
}

}  // namespace app
