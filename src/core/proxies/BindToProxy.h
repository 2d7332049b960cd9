#pragma once

#include "core/proxies/INotifier.h"
#include "engine/compose/Container.h"

namespace core::proxies {

// Whoever asks for the interface gets the proxy before the service. The service itself is found by its class,
// and by what else the caller names with As:
//
//   BindToProxyAsSingle<IBell, Bell, BellProxy>(game).As<Bell, IDisposable>();
//
// The values are the last parameters of the service's constructor.
template <class Interface, class Service, class Proxy, class... Values>
engine::compose::BindingOf<Service> BindToProxyAsSingle(engine::compose::Container& container,
                                                        Values... values) {
  container
      .CachedFrom([](engine::compose::Container& from) {
        return std::make_unique<Proxy>(from.Get<Service>(), from.Get<INotifier>());
      })
      .template As<Interface>();
  return container.Single<Service>(std::move(values)...);
}

}  // namespace core::proxies
