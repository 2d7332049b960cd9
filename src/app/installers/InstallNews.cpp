/*
 * Binds what tells the player about events: log lines, notifications, tips, messages, hints and
 * markers. InstallNewsPanels binds the controllers with their views, and InstallNews binds the
 * services beside them. Markers show the split, with MarkerViewController in the first function
 * and MarkerService in the second.
 */
#include "app/Installers.h"

#include "ui/framework/QueueHelper.h"
#include "ui/framework/UiBindExtensions.h"
#include "ui/log/DisplayLogViewController.h"
#include "ui/log/GameLog.h"
#include "ui/log/GameNotifications.h"
#include "ui/log/InfoMessageViewController.h"
#include "ui/log/NarrativeTipViewController.h"
#include "ui/log/NotificationViewController.h"
#include "ui/markers/MarkerService.h"
#include "ui/markers/MarkerViewController.h"
#include "ui/messages/HintViewController.h"

namespace app {

using namespace engine::compose;
using namespace ui::log;
using ui::BindUiView;
using ui::markers::MarkerViewController;
using ui::messages::HintViewController;

void InstallNewsPanels(Container& game, engine::scene::Object& canvas) {
  // The queue helper is bound with Fresh, while the services in InstallNews use Single. Changing
  // one to the other alters whether its users share an object.
  game.Fresh<ui::QueueHelper>().As<ui::IQueueHelper>();
  BindUiView<DisplayLogViewController, DisplayLogView>(game, canvas)
      .As<DisplayLogViewController, IInitializable, IDisposable>();
  BindUiView<NotificationViewController, NotificationView>(game, canvas)
      .As<NotificationViewController, IInitializable, IDisposable>();
  BindUiView<NarrativeTipViewController, NarrativeTipView>(game, canvas)
      .As<NarrativeTipViewController, IInitializable>();
  BindUiView<InfoMessageViewController, InfoMessageView>(game, canvas)
      .As<InfoMessageViewController, IInitializable, IDisposable>();
  // The hint is not bound as IInitializable, unlike the four panels above; its only added role is
  // ITutorialRelatedObject.
  BindUiView<HintViewController, ui::messages::HintView, core::audio::IZxUiSoundPlayable>(game, canvas)
      .As<HintViewController, ui::ITutorialRelatedObject>();
  BindUiView<MarkerViewController, ui::markers::MarkerView>(game, canvas)
      .As<MarkerViewController, ui::markers::IMarkerViewController>();
}

void InstallNews(Container& game) {
  // The class stands in the list beside IDisposable, because it has no interface of its own here
  // and is asked for by its type.
  game.Single<GameLog>().As<GameLog, IDisposable>();
  game.Single<GameNotifications>().As<GameNotifications, IDisposable>();
  game.Single<ui::markers::MarkerService>().As<ui::markers::IMarkerService>();
}

}  // namespace app
