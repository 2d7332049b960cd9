#pragma once

#include "core/proxies/INotifier.h"
#include "engine/compose/Container.h"

namespace core::proxies {

template <class Service, class Proxy>
std::unique_ptr<Proxy> MakeProxy(engine::compose::Container& from) {
  return std::make_unique<Proxy>(from.Get<Service>(), from.Get<INotifier>());
}

// Services that ask for the interface get the proxy. The service itself is found by its class,
// and by what else the caller names with As:
//
//   BindToProxyAsSingle<IBell, Bell, BellProxy>(game).As<Bell, IDisposable>();
//
// The values are the last parameters of the service's constructor.
template <class Interface, class Service, class Proxy, class... Values>
engine::compose::BindingOf<Service> BindToProxyAsSingle(engine::compose::Container& container,
                                                        Values... values) {
  container.CachedFrom(&MakeProxy<Service, Proxy>).template As<Interface>();
  return container.Single<Service>(std::move(values)...);
}

// The same, but each std::unique_ptr<Interface> that is asked for is a new proxy to the one service.
template <class Interface, class Service, class Proxy, class... Values>
engine::compose::BindingOf<Service> BindToProxyAsTransient(engine::compose::Container& container,
                                                           Values... values) {
  container.FreshFrom(&MakeProxy<Service, Proxy>).template As<Interface>();
  return container.Single<Service>(std::move(values)...);
}

}  // namespace core::proxies
