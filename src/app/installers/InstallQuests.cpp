/*
 * Binds the missions and quests of a game, and separately the panels that show them. Two stores
 * lie at the bottom, one for missions and one for quests, with the persistence services and models
 * bound after them. The panels need the canvas as well, because their controllers are bound
 * together with views on it.
 */
#include "app/Installers.h"

#include "core/storage/LocalStorageDao.h"
#include "quests/QuestToDo.h"
#include "quests/WantedItems.h"
#include "quests/builders/MissionModels.h"
#include "quests/records/MissionPersistenceService.h"
#include "quests/records/QuestPersistenceService.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/quests/QuestClaimer.h"
#include "ui/quests/QuestViewController.h"
#include "ui/quests/QuestsCongratulationsViewController.h"

namespace app {

using namespace engine::compose;
using namespace quests;
using core::IDao;
using core::LocalStorageDao;
using engine::files::FileName;

void InstallQuests(Container& game, const ResourceSubstitute& substitutes) {
  // Either store can be replaced without the other: a substitute for missions alone leaves the
  // quests in "questsdata". A changed file name would leave a player's earlier progress unread.
  if (!substitutes.BindObject<IDao<MissionFile>>(game))
    game.Single<LocalStorageDao<MissionFile>>(FileName("missionsdata")).As<IDao<MissionFile>>();
  if (!substitutes.BindObject<IDao<QuestFile>>(game))
    game.Single<LocalStorageDao<QuestFile>>(FileName("questsdata")).As<IDao<QuestFile>>();
  game.Single<MissionPersistenceService>().As<IMissionPersistenceService>();
  game.Single<QuestPersistenceService>().As<IQuestPersistenceService>();
  game.Single<QuestToDo>();
  // The parameter game does not hide the namespace here, since a lookup before :: ignores
  // variables.
  game.Single<WantedItems>().As<game::items::IWantedItems>();
  game.Single<MissionModels>().As<IMissionModels>();
}

void InstallQuestPanels(Container& game, engine::scene::Object& canvas) {
  ui::BindUiView<ui::quests::QuestViewController, ui::quests::QuestView>(game, canvas)
      .As<ui::quests::QuestViewController, IInitializable>();
  ui::BindUiView<ui::quests::QuestsCongratulationsViewController, ui::quests::QuestsCongratulationsView>(
      game, canvas)
      .As<ui::quests::QuestsCongratulationsViewController, IInitializable, IDisposable>();
  game.Single<ui::quests::QuestClaimer>().As<IInitializable, IDisposable>().Eager();
}

}  // namespace app
