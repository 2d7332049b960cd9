/*
 * Checks that a crate and its content survive a restart of the game. The test walks to the crate,
 * opens it, waits for the save, then loads again and looks for the same state both times through
 * HasDropContainer(), which asks the entities and not the window.
 */
#include "core/settings/DefaultItemsBase.h"
#include "core/settings/OasisBaseScriptable.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "core/settings/TileLootSpawnScriptable.h"
#include "ecs/model/game/ParentTransform.h"
#include "framework/GameplayUtils.h"
#include "framework/MockServices.h"
#include "ui/containers/DropContainerView.h"

namespace scenarios {

// The game begins in an oasis where only a crate lies.
struct ReloadGamePersistencePlayableTests : GameplayUtils {
  void SubstituteResources() override {
    SubstituteStores();
    SubstituteWorld({});
    MakeTutorialCompleted();
    _spawnSettings.Data.SpawnSettings.OasisObjects = 1;
    Substitutes.AddSubstitute<core::settings::IObjectSpawnSettingsBase>(_spawnSettings);
    Substitutes.AddSubstitute<core::settings::ITileLootSpawn>(_tileLoot);
    Substitutes.AddSubstitute<core::settings::IOasisBase>(_oases);
    Substitutes.AddSubstitute<core::settings::IDefaultItemsBase>(_defaultItemBase);
    _dropContainer.Items = {{ObjectType::Wood, 2}};
    Substitutes.AddSubstitute<game::items::IDropContainerService>(_dropContainer);
  }
  void HasDropContainer() {
    AssertEntityMatch({"Has drop container",
                       [](const ecs::GameEntity& entity) {
                         return entity.isDropContainer() && entity.hasParentTransform();
                       },
                       [this](const ecs::GameEntity& crate) {
                         // The two pieces of wood are one stack and so one entity in the crate:
                         // the count to expect is 1, not 2.
                         return GameWorld().GetEntitiesWithInContainer(crate.uid().Value).Count() == 1;
                       }},
                      5);
  }

  Mock::SpawnSettingsBase _spawnSettings;
  Mock::TileLootSpawnSub _tileLoot;
  Mock::OasisBase _oases = Read<Mock::OasisBase>("ReloadGamePersistence/OasisBaseTest");
  Mock::DefaultItemBase _defaultItemBase;
  Mock::DropContainer _dropContainer;
};

TEST_F(ReloadGamePersistencePlayableTests, ReloadGame_Oasis_DropContainer_Test) {
  Load();
  // The length of the step and of the look decide whether Interact() meets the crate, so they
  // depend on where it lies.
  FakeMoveBackward();
  Wait(0.2f);
  FakeMoveStop();
  FakeTouchDown(350);
  FakeTouchLeft(100);
  Wait(1);
  Interact();
  AssertUiViewActive<ui::containers::DropContainerView>();
  Wait(9);  // the game saves itself
  HasDropContainer();
  // If the list stayed filled, a newly made crate would pass the second check as well; with it
  // emptied, the content has to come from the save.
  _dropContainer.Items.clear();  // of a new crate
  Load();
  HasDropContainer();
}

}  // namespace scenarios
