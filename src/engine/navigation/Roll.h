#pragma once

#include <memory>
#include <vector>

#include "engine/base/Subscription.h"

namespace engine::navigation {

// The members of a group, in the order of joining. Group and members may be destroyed in either order.
template <class T>
class Roll {
 public:
  Subscription Join(T& one) {
    _list->push_back(&one);
    return Subscription::Calling([list = _list, &one] { std::erase(*list, &one); });
  }
  auto begin() const { return _list->begin(); }
  auto end() const { return _list->end(); }

 private:
  std::shared_ptr<std::vector<T*>> _list = std::make_shared<std::vector<T*>>();
};

}  // namespace engine::navigation
