/*
 * Builds the world in which map tests run: the game's map systems on top of a small world, fed
 * with settings that belong to the test. The constructor binds settings and services first and
 * adds the systems after them. Fly and Thing are for the test itself, to set the ground going and
 * to put entities on the map.
 */
#include "game/world/map/MapWorld.h"

#include "core/services/EngineRandomProvider.h"
#include "core/settings/IGameSettingsBase.h"
#include "core/settings/IObjectSpawnSettingsBase.h"
#include "core/settings/MapSettingsVo.h"
#include "core/settings/ObjectSpawnSettingsVo.h"
#include "ecs/model/game/LocalPosition.h"
#include "ecs/model/game/Prefab.h"
#include "game/AddSystems.h"
#include "game/items/factories/ItemFactory.h"
#include "game/items/factories/ObjectFactory.h"
#include "game/items/factories/ObjectService.h"
#include "game/world/map/InterestPoints.h"
#include "game/world/map/MapTileView.h"
#include "game/world/map/NavMeshesMapMoveHandler.h"
#include "game/world/map/RayCastProvider.h"
#include "game/world/map/Scenery.h"
#include "game/world/map/TransformsMapMoveHandler.h"
#include "game/world/player/PlayerCameraHolder.h"
#include "game/world/start/ParentSystem.h"

namespace game::world {

MapWorld::MapWorld() {
  using namespace core::settings;
  // The bindings are swapped for this object's own copies, so a test can change Map or Spawn
  // without touching the settings that other worlds start from.
  Scene.Unbind<IGameSettingsBase>();
  Scene.Instance<IGameSettingsBase>(MapBase);
  Scene.Unbind<IObjectSpawnSettingsBase>();
  Scene.Instance<IObjectSpawnSettingsBase>(SpawnBase);

  Scene.Single<core::EngineRandomProvider>().As<core::IRandomProvider>();
  Scene.Single<PlayerCameraHolder>().As<IPlayerCameraHolder>();
  Scene.Single<RayCastProvider>().As<IRayCastProvider>();
  Scene.Single<items::ItemFactory>().As<items::IItemFactory>();
  Scene.Single<items::ObjectFactory>().As<items::IObjectFactory>();
  Scene.Single<items::ObjectService>().As<items::IObjectService>();
  Scene.Cached<TransformsMapMoveHandler>().As<IMapMoveHandler>();
  Scene.Cached<NavMeshesMapMoveHandler>().As<IMapMoveHandler>();
  Scene.Single<Scenery>();
  Scene.Single<InterestPoints>();
  AddMapSystems(Systems);
  Systems.Add<ParentSystem>();
  // Objects of the prefab TileGround get their MapTileView from this function.
  Show("TileGround",
       [](engine::scene::Object& tile) -> interaction::LinkableView& { return tile.Add<MapTileView>(); });
}

void MapWorld::Fly(float speed) {
  Match.isPlayerFly(true);
  Match.ReplaceGroundSpeed(speed);
}

ecs::GameEntity& MapWorld::Thing(engine::Vector3 at, const std::string& prefab) {
  ecs::GameEntity& thing = Game.CreateEntity();
  thing.AddUid(Uids.Next());
  thing.AddPrefab(prefab);
  thing.AddPosition(at);
  // Set last, when the uid, prefab and position that describe the new object are already there.
  thing.isInstantiate(true);
  return thing;
}

}  // namespace game::world
