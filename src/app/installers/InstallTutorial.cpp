/*
 * Binds the tutorial of a game: its state, its storage, the steps, a factory for each lesson, and
 * the service that runs them. Only the storage can be substituted, so a test or a special start
 * can change what counts as done while the lessons stay the same. TutorialService is the one class
 * here that takes part in the start and end of the scene.
 */
#include "app/Installers.h"

#include "tutorial/course/TutorialService.h"
#include "tutorial/flow/TutorialPersistenceManager.h"
#include "tutorial/steps/ItemSteps.h"
#include "tutorial/steps/ScreenSteps.h"
#include "tutorial/steps/WorldSteps.h"

namespace app {

using namespace tutorial;

void InstallTutorial(engine::compose::Container& game, const ResourceSubstitute& substitutes) {
  // The menu binds a TutorialState of its own in InstallMenuReports.
  game.Single<game::TutorialState>();
  if (!substitutes.BindObject<ITutorialPersistenceManager>(game))
    game.Single<TutorialPersistenceManager>().As<ITutorialPersistenceManager>();
  game.Single<TutorialFlows>();
  game.Single<ScreenSteps>();
  game.Single<WorldSteps>();
  game.Single<ItemSteps>();
  game.Single<ItemEquipper>();
  game.Single<CameraControlTutorialFactory>();
  game.Single<CollectLootTutorialFactory>();
  game.Single<BalloonTutorialFactory>();
  game.Single<DiaryTutorialFactory>();
  game.Single<LandTutorialFactory>();
  game.Single<ShootAtFlyingBoxTutorialFactory>();
  game.Single<HarvestTutorialFactory>();
  game.Single<DropContainerTutorialFactory>();
  game.Single<CraftItemTutorialFactory>();
  game.Single<CraftAndPlaceTutorialFactory>();
  game.Single<CraftItemInStationTutorialFactory>();
  game.Single<Tutorials>();
  game.Single<TutorialWorld>();
  game.Single<Discoveries>();
  game.Single<TutorialService>()
      .As<ITutorialService, engine::compose::IInitializable, engine::compose::IDisposable>();
}

}  // namespace app
