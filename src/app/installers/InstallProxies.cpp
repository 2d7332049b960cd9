/*
 * Binds the notifier of the service proxies with its two signals for the project, and the event
 * bus for a scene.
 */
#include "app/Installers.h"

#include "core/eventbus/EventBus.h"
#include "core/proxies/ProxySignalNotifier.h"

namespace app {

using namespace engine::compose;

void InstallProxies(Container& project) {
  project.Single<core::proxies::ProxySignalNotifier>().As<core::proxies::INotifier>();
  auto& signalBus = project.Get<SignalBus>();
  // Listeners are optional, because the event bus is bound per scene and a call may come while
  // nobody listens.
  signalBus.Declare<signals::SignalProxyBefore>(Listeners::Optional);
  signalBus.Declare<signals::SignalProxyAfter>(Listeners::Optional);
}

void InstallEventBus(Container& scene) {
  using core::eventbus::EventBus;
  scene.Single<EventBus>().As<EventBus, IInitializable, IDisposable>().Eager();
}

}  // namespace app
