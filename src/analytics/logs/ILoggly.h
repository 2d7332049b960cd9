#pragma once

#include <string_view>
#include <vector>

#include "core/logging/LogPublisher.h"

namespace analytics::logs {

// Sends what the game logs to a collector: errors always, and the messages that begin with an allowed class,
// such as "[DiaryService] ...".
class ILoggly {
 public:
  virtual ~ILoggly() = default;

  template <class T>
  ILoggly& AddAllowedType() {
    return AddAllowedType(core::logging::NameOfClass<T>());
  }
  virtual ILoggly& AddAllowedType(std::string_view name) = 0;
  // All of these classes that stand in the namespace itself, given with their full names.
  virtual ILoggly& AddNamespace(std::string_view name, const std::vector<std::string_view>& classes) = 0;
};

// For a game without a collector.
class LogglyWrapper final : public ILoggly {
 public:
  ILoggly& AddAllowedType(std::string_view) override { return *this; }
  ILoggly& AddNamespace(std::string_view, const std::vector<std::string_view>&) override { return *this; }
};

}  // namespace analytics::logs
