/*
 * Gathers the bindings that the panels and windows of a scene rest on. It declares the window
 * signals, registers scripts under names, creates the canvas with the services that wrap it, and
 * binds the windows controller. BindUiCanvas returns the canvas, which the BindUiView templates
 * then take as the parent of their panels.
 */
#include "ui/framework/UiBindExtensions.h"

#include "ui/framework/AButtonAvailableOrNot.h"
#include "ui/framework/CanvasHolder.h"
#include "ui/framework/FilteringUiRayCaster.h"
#include "ui/framework/FingerTutorialView.h"
#include "ui/framework/FlatUiButtonOffset.h"
#include "ui/framework/UiFlippable.h"
#include "ui/framework/WindowsController.h"
#include "ui/markers/MarkersGiveWay.h"

namespace ui {

using engine::compose::Container;

void BindUiSignals(engine::compose::SignalBus& signals) {
  using engine::compose::Listeners;
  signals.Declare<signals::SignalOpenWindow>();
  signals.Declare<signals::SignalBackWindow>();
  signals.Declare<signals::SignalCloseWindowOf>();
  signals.Declare<signals::SignalCloseAllWindows>();
  // From here on the signals may be fired with nobody listening; the four above are declared
  // without that allowance.
  signals.Declare<signals::SignalWindowOpened>(Listeners::Optional);
  signals.Declare<signals::SignalActiveWindow>(Listeners::Optional);
  signals.Declare<signals::SignalFocusWindow>(Listeners::Optional);
  signals.Declare<signals::SignalCloseWindow>(Listeners::Optional);
}

void AddUiScripts(engine::scene::ScriptCatalog& scripts) {
  // The string is the name by which a panel refers to the script, so a renamed class must keep it
  // or the panels must change too.
  scripts.Add<FilteringUiRayCaster>("FilteringUiRayCaster");
  scripts.Add<FlatUiButtonOffset>("FlatUiButtonOffset");
  scripts.Add<FingerTutorialView>("FingerTutorialView");
  scripts.Add<UiFlippable>("UiFlippable");
  scripts.Add<ButtonColorAvailableOrNot>("ButtonColorAvailableOrNot");
  scripts.Add<ButtonBodyColorAvailableOrNot>("ButtonBodyColorAvailableOrNot");
  scripts.Add<ButtonSpriteAvailableOrNot>("ButtonSpriteAvailableOrNot");
  scripts.Add<markers::MarkersGiveWay>("MarkersGiveWay");
}

engine::scene::Object& BindUiCanvas(Container& scene) {
  engine::scene::Object& canvas =
      scene.Get<engine::scene::Templates>().CreateFrom("Panels", "Canvas", nullptr);
  // The first camera below the canvas is used. If there is none, the holder is still bound, with a
  // null reference.
  const auto cameras = canvas.GetBelow<engine::render::CameraView>();
  // Binds the canvas's own ray caster, so a filter set through IUiFilter acts on the object that
  // does the casting. The canvas template must therefore carry this script.
  scene.Instance<IUiFilter>(*canvas.Get<FilteringUiRayCaster>());
  scene.Single<CanvasHolder>(engine::scene::Ref(canvas.Get<engine::canvas::Canvas>())).As<ICanvasHolder>();
  scene.Single<UiCameraHolder>(engine::scene::Ref(cameras.empty() ? nullptr : cameras.front()))
      .As<IUiCameraHolder>();
  scene.Single<UiPanels>();
  return canvas;
}

void BindWindowsController(Container& scene) {
  using namespace engine::compose;
  // Keep this order the lowest of all services, or one with a lower order is initialised before
  // windows can be opened.
  scene.Single<WindowsController>()
      .As<IWindowsController, core::IOpenWindows, IInitializable, IDisposable>()
      .Eager()
      .Order(-1000);
}

}  // namespace ui
