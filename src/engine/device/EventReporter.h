#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/describe/Value.h"

namespace engine::device {

// A service that counts what players do: events by name, with or without parameters. It takes what it needs
// during the call, since callers use their parameters again.
class IEventReporter {
 public:
  using Parameters = describe::Value::Map;

  virtual ~IEventReporter() = default;
  virtual void ReportEvent(std::string_view name, const Parameters* parameters = nullptr) = 0;
};

// Sends nothing. Tests read what was reported.
class RecordingReporter final : public IEventReporter {
 public:
  struct Event {
    std::string Name;
    Parameters With;
    bool HasParameters = false;
  };
  std::vector<Event> Events;

  void ReportEvent(std::string_view name, const Parameters* parameters) override {
    Events.push_back({std::string(name), parameters ? *parameters : Parameters(), parameters != nullptr});
  }
};

}  // namespace engine::device
