/*
 * Tells the date and time by the engine's clock.
 */
#pragma once

#include "core/services/IDateTimeService.h"
#include "engine/base/Clock.h"

namespace core {

class DateTimeService : public IDateTimeService {
 public:
  explicit DateTimeService(const engine::Clock& clock) : _clock(clock) {}
  engine::DateTime UtcNow() const override {
    return engine::DateTime::FromUnixMilliseconds(_clock.UnixMilliseconds());
  }
  // Built on the virtual UtcNow, so a subclass that overrides that one shifts both.
  engine::LocalTime Now() const override { return engine::LocalTime::At(UtcNow()); }

 private:
  const engine::Clock& _clock;
};

}  // namespace core
