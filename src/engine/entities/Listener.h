#pragma once

#include <memory>

namespace engine::entities {

// Base of all listener interfaces. Lists may outlive the listeners in them, so each leaves word when it ends.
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
