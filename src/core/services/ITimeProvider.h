#pragma once

namespace core {

// Game time, as it was when the frame began: everybody who runs in a frame sees the same.
class ITimeProvider {
 public:
  virtual ~ITimeProvider() = default;
  virtual float Time() const = 0;
  virtual float DeltaTime() const = 0;
  virtual float FixedDeltaTime() const = 0;
  virtual float TimeScale() const = 0;  // as it is now
};

}  // namespace core
