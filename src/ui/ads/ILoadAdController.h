#pragma once

namespace ui::ads {

// The window in which the player waits for an advert.
class ILoadAdController {
 public:
  virtual ~ILoadAdController() = default;
  virtual void Open() = 0;
  virtual bool IsWaiting() const = 0;
  virtual void Close() = 0;  // if it is there
  virtual void ShowAdAlert() = 0;
};

}  // namespace ui::ads
