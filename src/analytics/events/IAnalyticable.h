#pragma once

#include <string_view>
#include <variant>
#include <vector>

#include "engine/canvas/Control.h"

namespace analytics::events {

// For a button or a toggle: each use is an event.
struct UiEventAttribute {
  std::string_view Event;
  bool PublishEventWithDelay = false;  // by some frames, when what the click does has happened
  bool ApplyPreviousWindowsNames = true;
};

// For a toggle or a slider: each change is reported with its new value.
struct SettingsAttribute {
  std::string_view Parameter;
};

struct AnalyticControl {
  std::string_view Field;  // its name in the view
  engine::canvas::Control* Control = nullptr;
  std::variant<UiEventAttribute, SettingsAttribute> Attribute;
};

// A view with controls whose use is reported.
class IAnalyticable {
 public:
  virtual ~IAnalyticable() = default;
  virtual std::string_view ViewName() const = 0;
  virtual std::vector<AnalyticControl> AnalyticControls() const = 0;
};

}  // namespace analytics::events
