#pragma once

#include <memory>
#include <optional>

#include "core/signals/SpinnerSignals.h"
#include "engine/base/DateTime.h"

namespace engine {
DESCRIBE(TimeSpan, Ticks)
}

namespace ui::rewards {

using core::SpinType;
// Where the wheel stands.
ENUM(SpinnerPlace, Main = 0, Result = 1)

// When the player has last turned the wheel of rewards, and how long he waits for the next free turn. The
// members are as they are stored.
struct SpinnerVo {
  static constexpr std::int64_t Never = -1;
  static constexpr std::int64_t UtcMark = std::int64_t{1} << 62;  // of a date's number, above its ticks

  std::int64_t _lastSpinUtcTime = Never;
  std::int64_t _freeSpinThreshold = 0;  // ticks

  std::optional<engine::DateTime> LastSpinUtcTime() const {
    if (_lastSpinUtcTime == Never) return {};
    return engine::DateTime{_lastSpinUtcTime & (UtcMark - 1)};
  }
  void SetLastSpinUtcTime(engine::DateTime time) { _lastSpinUtcTime = time.Ticks | UtcMark; }
  engine::TimeSpan FreeSpinThreshold() const { return {_freeSpinThreshold}; }
  void SetFreeSpinThreshold(engine::TimeSpan span) { _freeSpinThreshold = span.Ticks; }

  std::string ToText() const;  // for the log
};
DESCRIBE(SpinnerVo, _lastSpinUtcTime, _freeSpinThreshold)

class DefaultSpinnerVoFactory {
 public:
  std::shared_ptr<SpinnerVo> Create() const {
    auto spinner = std::make_shared<SpinnerVo>();
    spinner->SetFreeSpinThreshold(engine::TimeSpan::FromMinutes(30));
    return spinner;
  }
};

}  // namespace ui::rewards

namespace signals {

struct SignalSpinnerRemainTimeUpdated {
  engine::TimeSpan Interval;
};
struct SignalSpinnerFreeSpinTimeReady {};

}  // namespace signals
