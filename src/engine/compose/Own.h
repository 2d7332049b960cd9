#pragma once

#include <vector>

namespace engine::compose {

// In a constructor: all services of this kind that the scene itself has bound, in binding order. A plain
// std::vector<T*> brings those of the whole process too.
template <class T>
struct Own : std::vector<T*> {
  using std::vector<T*>::vector;
  explicit Own(std::vector<T*> list) : std::vector<T*>(std::move(list)) {}
};

}  // namespace engine::compose
