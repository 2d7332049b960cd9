#pragma once

#include <deque>
#include <string>
#include <string_view>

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

// Sends nothing. Tests read what was reported last.
class RecordingReporter final : public IEventReporter {
 public:
  struct Event {
    std::string Name;
    Parameters With;
    bool HasParameters = false;
  };
  std::deque<Event> Events;

  void ReportEvent(std::string_view name, const Parameters* parameters) override {
    Events.push_back({std::string(name), parameters ? *parameters : Parameters(), parameters != nullptr});
    constexpr std::size_t most = 200;
    if (Events.size() > most) Events.pop_front();
  }
};

}  // namespace engine::device
