/*
 * Sets up a scene in which a construction can be previewed and placed: it binds the camera holder,
 * navigation, the map, the building services and a placement view on the UI canvas. Two entity
 * systems go into the catalog, in the order in which they are added. ConstructionBehaviour is
 * bound last, as an eager singleton that is initialized and ticked.
 */
#include "app/Installers.h"

#include "app/develop/ConstructionBehaviour.h"
#include "ecs/runtime/EcsInstaller.h"
#include "engine/navigation/Navigation.h"
#include "engine/scene/World.h"
#include "game/building/AddBuildingSystem.h"
#include "game/interaction/binding/InstantiateSystem.h"
#include "game/world/player/PlayerCameraHolder.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/placement/PlacementView.h"

namespace app::develop {

using namespace engine::compose;

void InstallConstructionScene(Container& scene, ecs::Contexts& contexts) {
  InstallTemplates(scene);
  scene.Single<game::world::PlayerCameraHolder>().As<game::world::IPlayerCameraHolder>();
  // Resolves the holder while the scene is still being installed, so the binding above has to come
  // first.
  scene.Get<game::world::IPlayerCameraHolder>().SetCamera(
      scene.Get<engine::scene::World>().FindFirst<engine::render::CameraView>());
  scene.Single<engine::navigation::Navigation>();
  InstallMap(scene);
  InstallBuilding(scene);
  ui::BindUiView<ui::placement::PlacementView>(scene, ui::BindUiCanvas(scene));

  ecs::SystemCatalog systems;
  systems.Add<game::interaction::InstantiateSystem>();
  systems.Add<game::building::AddBuildingSystem>();
  ecs::InstallEcs(scene, contexts, systems, "Ecs");
  scene.Single<ConstructionBehaviour>().As<IInitializable, ITickable>().Eager().Order(1000);
}

}  // namespace app::develop
