/*
 * Shows three notifications one after another, to try out their panel. The installer binds the
 * queue helper, the panel and a small starter class. The starter activates the panel in Initialize
 * and then fires one signal for each text, without waiting between them.
 */
#include "app/Installers.h"

#include "core/signals/MessageSignals.h"
#include "ui/framework/QueueHelper.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/log/NotificationViewController.h"

namespace app::develop {
namespace {

using namespace engine::compose;
using ui::log::NotificationView;
using ui::log::NotificationViewController;

class UIDevelopSceneInstallerNotificationTest : public IInitializable {
 public:
  UIDevelopSceneInstallerNotificationTest(NotificationViewController& controller, SignalBus& signals)
      : _controller(controller), _signals(signals) {}

  void Initialize() override {
    // Nothing else in this scene opens a window around the panel, so its state is set by hand. It
    // is set and processed before the first signal goes out, so that the panel is already active
    // when the texts arrive.
    _controller.SetState({.IsActive = true, .InFocus = true, .Order = 1});
    _controller.ProcessState();
    for (const char* text : {"Test One ", "Test Two ", "Test Final "})
      _signals.Fire(signals::SignalShowNotification{text});
  }

 private:
  NotificationViewController& _controller;
  SignalBus& _signals;
};

}  // namespace

void InstallNotificationTestScene(Container& scene, ecs::Contexts&) {
  InstallTemplates(scene);
  engine::scene::Object& canvas = ui::BindUiCanvas(scene);
  scene.Fresh<ui::QueueHelper>().As<ui::IQueueHelper>();
  ui::BindUiView<NotificationViewController, NotificationView>(scene, canvas)
      .As<NotificationViewController, IInitializable, IDisposable>();
  scene.Single<UIDevelopSceneInstallerNotificationTest>().As<IInitializable>().Eager().Order(1000);
}

}  // namespace app::develop
