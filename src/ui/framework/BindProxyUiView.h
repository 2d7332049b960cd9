#pragma once

#include "core/proxies/BindToProxy.h"
#include "ui/framework/UiBindExtensions.h"

namespace ui {

// A panel whose controller tells reports of its calls. After the view come the interfaces under which others
// shall find it; the values are the last parameters of the controller's constructor.
template <class Interface, class TController, class Proxy, class TView, class... ViewInterfaces,
          class... Values>
auto BindProxyUiView(engine::compose::Container& scene, engine::scene::Object& canvas, Values... values) {
  BindUiView<TView>(scene, canvas).template As<TView, ViewInterfaces...>();
  return core::proxies::BindToProxyAsSingle<Interface, TController, Proxy>(scene, std::move(values)...);
}

}  // namespace ui
