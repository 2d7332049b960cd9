#pragma once

#include <vector>

#include "analytics/events/IAnalyticable.h"
#include "core/proxies/MethodMessage.h"
#include "engine/compose/TypeInfo.h"

namespace analytics::events {

// A signal of whatever type. It lives no longer than the call that hands it over.
struct AnySignal {
  const engine::compose::TypeInfo& Type;
  const void* Record;

  // Null for a signal of another type.
  template <class Signal>
  const Signal* As() const {
    return &Type == &engine::compose::TypeInfoOf<Signal> ? static_cast<const Signal*>(Record) : nullptr;
  }
};

// Turns some of what happens in the game into reports to a service, and ignores the rest.
class IAnalyticHandler {
 public:
  virtual ~IAnalyticHandler() = default;
  virtual void HandleSignal(const AnySignal&) {}
  virtual void HandleSignalProxyBefore(const core::proxies::MethodMessage&) {}
  virtual void HandleSignalProxyAfter(const core::proxies::ReturnMessage&) {}
  virtual void HandleAnalyticables(const std::vector<IAnalyticable*>&) {}  // once, at the start
};

}  // namespace analytics::events
