#pragma once

#include <optional>

namespace core {

// The window in which the player waits for an advert.
class ILoadAdController {
 public:
  virtual ~ILoadAdController() = default;
  virtual void Open(std::optional<float> seconds) = 0;  // how long the wait takes, where that is known
  virtual bool IsWaiting() const = 0;
  virtual void Close() = 0;  // does nothing when the window is not open
  virtual void ShowAdAlert() = 0;
};

}  // namespace core
