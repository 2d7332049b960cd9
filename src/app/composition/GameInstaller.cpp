#include "app/Installers.h"
#include "app/installers/ReportedControls.h"
#include "app/loading/LoadingWindow.h"
#include "ecs/runtime/EcsInstaller.h"
#include "ui/framework/GameStartController.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/hud/CloseViewController.h"
#include "ui/hud/GameEndedOnlyLabelViewController.h"
#include "ui/hud/InGameSettingsViewController.h"
#include "ui/hud/interact/InteractView.h"
#include "ui/placement/PlacementView.h"
#include "ui/windows/BindWindows.h"

namespace app {
namespace {

using engine::compose::Container;

// All panels of the game, in the order in which they are made.
void InstallPanels(Container& scene) {
  engine::scene::Object& canvas = ui::BindUiCanvas(scene);
  ui::BindUiView<ui::hud::CloseViewController, ui::hud::CloseView>(scene, canvas)
      .As<ui::hud::CloseViewController, engine::compose::IInitializable>();
  ui::BindUiView<LoadingController, LoadingView>(scene, canvas)
      .As<LoadingController, engine::compose::ITickable>();
  ui::BindUiView<ui::hud::GameEndedOnlyLabelViewController, ui::hud::GameEndedOnlyLabelView>(scene, canvas);
  ui::BindUiView<ui::hud::InGameSettingsViewController, ui::hud::InGameSettingsView>(scene, canvas)
      .As<ui::hud::InGameSettingsViewController, engine::compose::IInitializable>();
  InstallInteractionPanel(scene, canvas);
  InstallControls(scene, canvas);
  InstallBuildingPanel(scene, canvas);
  InstallIndicators(scene, canvas);
  InstallContainerPanels(scene, canvas);
  InstallCraftingPanels(scene, canvas);
  InstallMessagePanels(scene, canvas);
  InstallNewsPanels(scene, canvas);
  InstallQuestPanels(scene, canvas);
  InstallDiaryPanels(scene, canvas);
  InstallAdvertPanel(scene, canvas);
  ReportControls<ui::hud::InteractView, ui::placement::PlacementView>(scene);
}

}  // namespace

void InstallWorld(Container& scene, const ResourceSubstitute& substitutes) {
  InstallEventBus(scene);
  InstallGameStores(scene);
  InstallSavedGame(scene, substitutes);
  InstallOpponents(scene);

  InstallMap(scene);
  InstallPlayer(scene);
  InstallInteraction(scene);
  InstallHands(scene);
  InstallEnemies(scene);
  InstallOases(scene, substitutes);
  InstallBuilding(scene);
  InstallItems(scene);
  InstallCrafting(scene);
  InstallQuests(scene, substitutes);
  InstallDiary(scene, substitutes);
}

// Services are initialised, and called each frame, in the order of their bindings. A new subject has an
// installer file of its own in app/installers, and a line here among its like.
void InstallGame(Container& scene, const ResourceSubstitute& substitutes, ecs::Contexts& contexts,
                 const ecs::SystemCatalog& systems) {
  InstallGameReports(scene);
  InstallTemplates(scene);
  DrawIcons(scene);
  InstallViews(scene);
  ui::BindWindowsController(scene);
  InstallLocalization(scene);
  // Before the other services start, since they may open panels, which must be ready then.
  scene.Single<ui::GameStartController>().As<engine::compose::IInitializable>().Order(-999);
  InstallAudio(scene);
  InstallTutorial(scene, substitutes);

  InstallPanels(scene);
  InstallClicks(scene);
  ui::windows::BindWindows(scene);
  ui::BindUiWindows<LoadingWindow>(scene);

  InstallWorld(scene, substitutes);
  InstallNews(scene);
  InstallAdverts(scene);

  ecs::InstallEcs(scene, contexts, systems, "Ecs");  // the systems, which use all of these
}

}  // namespace app
