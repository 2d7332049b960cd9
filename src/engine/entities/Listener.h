#pragma once

#include <memory>

namespace engine::entities {

// Base of all listener interfaces. The list that a listener stands in may outlive it, so it leaves word there
// when it ends.
class Listener {
 public:
  Listener() = default;
  Listener(const Listener&) {}
  Listener& operator=(const Listener&) { return *this; }

  std::shared_ptr<const bool> IsAlive();

 protected:
  virtual ~Listener() {
    if (_isAlive) *_isAlive = false;
  }

 private:
  std::shared_ptr<bool> _isAlive;
};

}  // namespace engine::entities
