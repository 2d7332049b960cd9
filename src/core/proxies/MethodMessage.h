#pragma once

#include <vector>

#include "engine/describe/Operation.h"
#include "engine/describe/Value.h"

namespace core::proxies {

// A call of a service's operation, for notifiers. Records among the values live no longer than the call.
struct MethodMessage {
  const engine::describe::Operation& MethodInfo;
  std::vector<engine::describe::Value> Args;
};

// The same call when it has returned.
struct ReturnMessage : MethodMessage {
  engine::describe::Value ReturnValue;  // absent when the operation gives none
};

}  // namespace core::proxies

namespace signals {

struct SignalProxyBefore {
  const core::proxies::MethodMessage& MethodMessage;
};

struct SignalProxyAfter {
  const core::proxies::ReturnMessage& ReturnMessage;
};

}  // namespace signals
