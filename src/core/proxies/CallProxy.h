#pragma once

#include <type_traits>

#include "core/proxies/INotifier.h"
#include "engine/describe/Members.h"

namespace core::proxies {

// An argument or a result as the watchers see it. What has no description of its own, such as an entity,
// needs a function ToCallValue in its namespace.
template <class T>
engine::describe::Value ShowValue(const T& value) {
  if constexpr (requires { ToCallValue(value); })
    return ToCallValue(value);
  else
    return engine::describe::ToValue(value);
}

// Stands before a service and tells of each call, so that sounds, reports and the like can follow it without
// the service or its callers knowing. A proxy implements the service's interface by one line for each
// operation:
//
//   void Pull(float strength) override { Call(PullMethod, &IBell::Pull, strength); }
template <class Service>
class CallProxy {
 public:
  CallProxy(Service& service, INotifier& notifier) : _service(service), _notifier(notifier) {}

 protected:
  template <class Result, class Interface, class... Parameters>
  Result Call(const engine::describe::Operation& method, Result (Interface::*call)(Parameters...),
              std::type_identity_t<Parameters>... arguments) {
    ReturnMessage message{{method, {ShowValue(arguments)...}}, {}};
    _notifier.Before(message);
    if constexpr (std::is_void_v<Result>) {
      (_service.*call)(arguments...);
      _notifier.After(message);
    } else {
      Result result = (_service.*call)(arguments...);
      message.ReturnValue = ShowValue(result);
      _notifier.After(message);
      return result;
    }
  }

  Service& _service;  // for calls that are not announced

 private:
  INotifier& _notifier;
};

}  // namespace core::proxies
