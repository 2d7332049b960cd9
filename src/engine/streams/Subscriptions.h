#pragma once

#include <vector>

#include "engine/base/Subscription.h"

namespace engine::streams {

// Subscriptions that end together, in the order in which they were added. Declare it last in a class. What
// has ended before, such as a timer, makes room for what is added.
class Subscriptions {
 public:
  Subscriptions() = default;
  Subscriptions(const Subscriptions&) = delete;
  Subscriptions& operator=(const Subscriptions&) = delete;
  ~Subscriptions();

  void Add(Subscription subscription);

  // Ends all; new ones may follow.
  void Clear();
  // Ends all, and from now on whatever is added, at once.
  void Dispose();

 private:
  std::vector<Subscription> _held;
  bool _disposed = false;
};

}  // namespace engine::streams
