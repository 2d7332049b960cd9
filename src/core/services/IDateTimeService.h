#pragma once

#include "engine/base/LocalTime.h"

namespace core {

// The calendar. Scenarios put a clock of their own in its place.
class IDateTimeService {
 public:
  virtual ~IDateTimeService() = default;
  virtual engine::DateTime UtcNow() const = 0;
  virtual engine::LocalTime Now() const = 0;
};

}  // namespace core
