/*
 * Makes the view classes known to the script catalog under the names by which templates ask for
 * them. It only fills the catalog; no view is created here. Some of the types have no include of
 * their own and come in through the headers of others, as UsableView does through that of the
 * balloon's handle.
 */
#include "game/interaction/views/AddViewScripts.h"

#include "engine/scene/ScriptCatalog.h"
#include "game/interaction/InteractableView.h"
#include "game/interaction/views/BalloonView.h"
#include "game/interaction/views/BuildingTriggerView.h"
#include "game/interaction/views/EnvironmentCompositeView.h"
#include "game/interaction/views/FurnitureContainerView.h"
#include "game/interaction/views/GroundPress.h"
#include "game/interaction/views/LockView.h"
#include "game/interaction/views/ModelBoxCollider.h"
#include "game/interaction/views/NavMeshAreaView.h"
#include "game/interaction/views/OasisMarkers.h"
#include "game/interaction/views/OasisView.h"
#include "game/interaction/views/PlayerCameraView.h"
#include "game/interaction/views/PlayerView.h"
#include "game/interaction/views/StationView.h"

namespace game::interaction {

void AddViewScripts(engine::scene::ScriptCatalog& scripts) {
  // The string is what a template has to match, so changing it breaks the templates that use it,
  // while renaming only the class does not.
  scripts.Add<InteractableView>("InteractableView");
  scripts.Add<ModelBoxCollider>("ModelBoxCollider");
  scripts.Add<LockView>("LockView");

  scripts.Add<FurnitureContainerView>("FurnitureContainerView");
  scripts.Add<GroundPress>("GroundPress");
  // Base and derived views are entered separately, so a template can name the plain one or the
  // special one.
  scripts.Add<FurnitureView>("FurnitureView");
  scripts.Add<InteractableFurnitureView>("InteractableFurnitureView");
  scripts.Add<StationView>("StationView");
  scripts.Add<BalloonView>("BalloonView");
  // Needed beside BalloonView, which throws on creation when its link to a handle is empty.
  scripts.Add<BalloonHandleView>("BalloonHandleView");
  scripts.Add<UsableView>("UsableView");
  scripts.Add<BuildingTriggerView>("BuildingTriggerView");

  scripts.Add<PlayerView>("PlayerView");
  scripts.Add<PlayerCameraView>("PlayerCameraView");
  scripts.Add<NavMeshAreaView>("NavMeshAreaView");

  // From here on come the oasis and the points that mark places in it, together with the composite
  // view of the environment.
  scripts.Add<OasisView>("OasisView");
  scripts.Add<WayPointView>("WayPointView");
  scripts.Add<EnemySpawnPointView>("EnemySpawnPointView");
  scripts.Add<ModulePointView>("ModulePointView");
  scripts.Add<EnvironmentCompositeView>("EnvironmentCompositeView");
  scripts.Add<ObjectPoint>("ObjectPoint");
}

}  // namespace game::interaction
