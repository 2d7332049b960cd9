/*
 * Gives the delay that goes with showing a game's result.
 */
#pragma once

namespace core::settings {

class ITimeIntervalSettings {
 public:
  virtual ~ITimeIntervalSettings() = default;
  virtual float TimeDelayShowGameResult() const = 0;  // seconds
};

}  // namespace core::settings
