/*
 * Tries out the congratulations for finished quests together with the panel of vital parameters.
 * Initialize creates a player, activates the congratulations, fires three signals at once and
 * schedules the window with the vital parameters for later. Each signal carries a condition that
 * asks whether that panel is active, which links the two halves of the test. The installer binds
 * the game context directly, as it installs no entity systems.
 */
#include "app/Installers.h"

#include "app/develop/GameHudWindowTest.h"
#include "core/settings/IPlayerParameters.h"
#include "core/signals/WindowSignals.h"
#include "ecs/model/Contexts.h"
#include "engine/streams/Scheduler.h"
#include "game/GameExtensions.h"
#include "quests/DailyQuestSignals.h"
#include "ui/framework/QueueHelper.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/quests/QuestsCongratulationsViewController.h"

namespace app::develop {
namespace {

using namespace engine::compose;
using ui::hud::VitalParametersViewController;
using ui::quests::QuestsCongratulationsViewController;

class UiDevelopSceneInstallerQuestsCongratulationsTest : public IInitializable {
 public:
  UiDevelopSceneInstallerQuestsCongratulationsTest(ecs::GameContext& game, ecs::UidGenerator& uids,
                                                   const core::settings::IPlayerParameters& parameters,
                                                   QuestsCongratulationsViewController& congratulations,
                                                   VitalParametersViewController& vitalParameters,
                                                   engine::streams::Scheduler& scheduler, SignalBus& signals)
      : _game(game),
        _uids(uids),
        _parameters(parameters),
        _congratulations(congratulations),
        _vitalParameters(vitalParameters),
        _scheduler(scheduler),
        _signals(signals) {}

  void Initialize() override {
    // The player comes first, before the panel of vital parameters is initialized. Unlike in the
    // bag scene, he starts with 0 coins.
    game::CreatePlayer(_game, _uids, {}, 0, 0, _parameters);
    _vitalParameters.Initialize();
    // The congratulations belong to no window here, so their state is set and processed by hand,
    // before the signals are fired.
    _congratulations.SetState({.IsActive = true});
    _congratulations.ProcessState();
    // The lambda keeps a reference to the panel, not its present state. Whoever calls it learns
    // whether the panel is active at that moment, so the answer can change once the delayed window
    // opens. The panel has to outlive the signals' receivers.
    for (const int quantity : {85, 100, 100500})
      _signals.Fire(signals::SignalShowQuestsCongratulation{
          quantity, [&panel = _vitalParameters] { return panel.IsActive(); }});
    // The callback uses this, so its subscription is kept in a member and lives as long as the
    // object does.
    _delay =
        _scheduler.After(3, [this] { _signals.Fire(signals::SignalOpenWindow::Build<GameHudWindowTest>()); });
  }

 private:
  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const core::settings::IPlayerParameters& _parameters;
  QuestsCongratulationsViewController& _congratulations;
  VitalParametersViewController& _vitalParameters;
  engine::streams::Scheduler& _scheduler;
  SignalBus& _signals;
  engine::Subscription _delay;
};

}  // namespace

void InstallQuestsCongratulationsTestScene(Container& scene, ecs::Contexts& contexts) {
  InstallTemplates(scene);
  ui::BindWindowsController(scene);
  ui::BindUiWindows<GameHudWindowTest>(scene);
  scene.Instance(contexts.game());
  scene.Fresh<ui::QueueHelper>().As<ui::IQueueHelper>();
  engine::scene::Object& canvas = ui::BindUiCanvas(scene);
  ui::BindUiView<QuestsCongratulationsViewController, ui::quests::QuestsCongratulationsView>(scene, canvas)
      .As<QuestsCongratulationsViewController, IInitializable, IDisposable>();
  // Bound without IInitializable, unlike the congratulations above: Initialize of the test class
  // calls it itself, once there is a player.
  ui::BindUiView<VitalParametersViewController, ui::hud::VitalParametersView>(scene, canvas)
      .As<VitalParametersViewController>();
  scene.Single<UiDevelopSceneInstallerQuestsCongratulationsTest>().As<IInitializable>().Eager().Order(1000);
}

}  // namespace app::develop
