#pragma once

#include "engine/compose/Container.h"
#include "engine/compose/SignalBus.h"
#include "ui/framework/IWindow.h"
#include "ui/framework/UiPanels.h"

// Functions with which installers bind panels and windows.
namespace ui {

// Once for the whole process.
void BindUiSignals(engine::compose::SignalBus& signals);

// Scripts of this folder that panels may name.
void AddUiScripts(engine::scene::ScriptCatalog& scripts);

// Makes the canvas of a scene and binds what belongs to it. All panels hang from it.
engine::scene::Object& BindUiCanvas(engine::compose::Container& scene);

// Binds the service that opens and closes windows. It is initialised before all others, so that they can open
// some.
void BindWindowsController(engine::compose::Container& scene);

// A panel without a controller. It is made, hidden, when a service first asks for it.
template <class TView>
auto BindUiView(engine::compose::Container& scene, engine::scene::Object& canvas) {
  return scene.CachedFrom([parent = &canvas](engine::compose::Container& services) -> TView& {
    return services.Get<UiPanels>().Create<TView>(*parent);
  });
}

// A panel and its controller. Name the controller's interfaces, as with every service:
//   BindUiView<AlertController, AlertView>(scene, canvas).As<AlertController, IInitializable>();
// Further interfaces of the view, under which it can be found too, follow its class.
template <class TController, class TView, class... ViewInterfaces>
auto BindUiView(engine::compose::Container& scene, engine::scene::Object& canvas) {
  BindUiView<TView>(scene, canvas).template As<TView, ViewInterfaces...>();
  return scene.Single<TController>();
}

// Binds windows, so that signals can open them.
template <class... TWindows>
void BindUiWindows(engine::compose::Container& scene) {
  (scene.Single<TWindows>().template As<TWindows, IWindow>(), ...);
}

}  // namespace ui
