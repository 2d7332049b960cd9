#pragma once

#include <optional>
#include <string_view>
#include <vector>

#include "engine/describe/Value.h"

namespace analytics::events {

// The services that are told of the game.
enum class Services : unsigned {
  Zx = 1,  // the game's own client
  Countly = 2,
  Facebook = 4,
  AppMetrica = 8,
  Engine = 16,  // the engine's module
  Flurry = 32,
  All = 63,
};
constexpr Services operator|(Services a, Services b) {
  return static_cast<Services>(static_cast<unsigned>(a) | static_cast<unsigned>(b));
}
constexpr bool Has(Services all, Services one) {
  return static_cast<unsigned>(all) & static_cast<unsigned>(one);
}

// A parameter may also be the sum of its event, or its duration in seconds.
enum class EventParameterType { None, Sum, Duration };

// What services need to know of an event, or of one of its parameters. Not all of them count or add up.
struct AnalyticAttribute {
  std::string_view Event;  // the key
  bool UseNumberInSameSession = false;
  EventParameterType ParameterType{};
};

// The same of an operation whose calls are events.
struct MethodAttribute : AnalyticAttribute {
  // The keys of the arguments, in their order; an empty one leaves its argument out. Without such a list the
  // event has no parameters at all.
  std::optional<std::vector<std::string_view>> Params;
  std::string_view ReturnValueParameter;  // the key of the result; empty for none
  const engine::describe::Record* ReturnValueParameterAsClass = nullptr;  // its members are parameters
};

// Collects what a service wants to know of an event besides its parameters.
class IParameters {
 public:
  virtual ~IParameters() = default;
  virtual void Fill(const AnalyticAttribute& attribute, const engine::describe::Value& value) = 0;
};

}  // namespace analytics::events
