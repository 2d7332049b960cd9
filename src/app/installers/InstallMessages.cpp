/*
 * Binds the pop-up panels to their views on a canvas. The alert has its own function because the
 * menu needs it without the others.
 */
#include "app/Installers.h"

#include "ui/framework/UiBindExtensions.h"
#include "ui/messages/AlertController.h"
#include "ui/messages/ConfirmationViewController.h"
#include "ui/offers/ActionViewControllers.h"

namespace app {

using namespace engine::compose;
using namespace ui::messages;
using namespace ui::offers;
using core::audio::IZxUiSoundPlayable;
using ui::BindUiView;

void InstallAlertPanel(Container& scene, engine::scene::Object& canvas) {
  BindUiView<AlertController, AlertView, ui::localization::ILocalizable, IZxUiSoundPlayable>(scene, canvas)
      .As<AlertController, IInitializable>();
}

void InstallMessagePanels(Container& game, engine::scene::Object& canvas) {
  // The alert is included here, so a scene that calls InstallMessagePanels must not call
  // InstallAlertPanel as well, or the alert would be bound twice.
  InstallAlertPanel(game, canvas);
  BindUiView<ConfirmationViewController, ConfirmationView, IZxUiSoundPlayable>(game, canvas)
      .As<ConfirmationViewController, IInitializable>();
  // The three offer panels are also bound as IDisposable, which the alert and the confirmation are
  // not.
  BindUiView<ActionForCoinsViewController, ActionForCoinsView>(game, canvas)
      .As<ActionForCoinsViewController, IInitializable, IDisposable>();
  BindUiView<ActionForVideoViewController, ActionForVideoView>(game, canvas)
      .As<ActionForVideoViewController, IInitializable, IDisposable>();
  BindUiView<VideoAdOrCoinsViewController, VideoAdOrCoinsView>(game, canvas)
      .As<VideoAdOrCoinsViewController, IInitializable, IDisposable>();
}

}  // namespace app
