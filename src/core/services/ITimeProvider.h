#pragma once

namespace core {

// Game time at the beginning of the frame, the same for all systems that run in it.
class ITimeProvider {
 public:
  virtual ~ITimeProvider() = default;
  virtual float Time() const = 0;
  virtual float DeltaTime() const = 0;
  virtual float FixedDeltaTime() const = 0;
  virtual float TimeScale() const = 0;  // as it is now
};

}  // namespace core
