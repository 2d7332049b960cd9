/*
 * Binds all that saves, loads, patches and restarts the world of a game. RefuseNewerSave works on
 * the project's container, while InstallSavedGame fills the container of a game with the store,
 * the savers, the patches and the service that begins anew.
 */
#include "app/Installers.h"

#include "app/loading/GameStateService.h"
#include "persistence/state/GameAccess.h"
#include "persistence/state/PersistenceService.h"
#include "persistence/state/SaveAfterAdvert.h"
#include "persistence/state/SaveOnLeaving.h"
#include "persistence/state/SaveWarnings.h"
#include "persistence/state/ThreadedLocalStorageDao.h"
#include "persistence/state/patches/Patches.h"
#include "persistence/state/patches/PersistencePatcher.h"

namespace app {

using namespace persistence;

namespace {

// The store, the warnings and the check for a newer save share this name, so that they look at the
// same file.
constexpr engine::files::FileName SavedGame = "gameState";

}  // namespace

void RefuseNewerSave(engine::compose::Container& project) {
  // Qualified, because the unqualified name would find this function and not the one in
  // persistence. IAppVersionService must be bound already, which InstallStores does.
  persistence::RefuseNewerSave(project.Get<engine::files::DataFolder>(), SavedGame,
                               project.Get<core::IAppVersionService>().GetVersion());
}

void InstallSavedGame(engine::compose::Container& game, const ResourceSubstitute& substitutes) {
  if (!substitutes.BindObject<core::IDao<GameState>>(game))
    game.Single<ThreadedLocalStorageDao<GameState>>(SavedGame).As<core::IDao<GameState>>();
  game.Single<PersistenceService<GameState>>(std::string("GameState"))
      .As<PersistenceService<GameState>, core::IPersistenceService>();
  game.Single<EntityCompletion>();
  game.Single<GameAccess>().As<IAccess<GameState>>();
  game.Single<GameSaver>();
  // After the main loop, so that it never saves a world whose start has failed half-way.
  game.Single<SaveOnLeaving>().As<engine::compose::IInitializable>().Eager().Order(1000);
  game.Single<SaveAfterAdvert>().As<engine::compose::IInitializable>().Eager();
  game.Single<SaveWarnings>(SavedGame).As<engine::compose::IInitializable>().Eager();

  using Version = std::string_view;
  game.Single<PersistencePatcher>();
  // Each patch carries the version it belongs to. Three share 1.17.0, so the version alone does
  // not order them among themselves.
  game.Single<MakeBalloonAsFuelBurner>(Version("1.15.0")).As<IPersistencePatch>();
  game.Single<ReplaceHealthWithDurabilityForResources>(Version("1.17.0")).As<IPersistencePatch>();
  game.Single<persistence::CreateEquipment>(Version("1.17.0")).As<IPersistencePatch>();
  game.Single<CreateWeapons>(Version("1.17.0")).As<IPersistencePatch>();
  game.Single<AddPlayerExperience>(Version("1.20.0")).As<IPersistencePatch>();

  // It is handed the store and the persistence services, and clears both for a new game. A service
  // that is not bound as IPersistenceService would keep its old data.
  game.Single<GameStateService>().As<engine::compose::IInitializable, engine::compose::IDisposable>().Eager();
}

}  // namespace app
