#pragma once

#include <algorithm>
#include <deque>
#include <limits>
#include <memory>
#include <vector>

#include "engine/base/Errors.h"

namespace core {

// An object that can be reset for its next use.
class IPoolable {
 public:
  virtual ~IPoolable() = default;
  virtual void Reset() = 0;
};

// Keeps plain objects for reuse, the oldest first, up to a limit. The game needs none yet: its pools keep
// objects of the scene.
template <class T>
class AbstractPool {
 public:
  explicit AbstractPool(int max = std::numeric_limits<int>::max()) : _max(max) {}
  virtual ~AbstractPool() = default;

  int Count() const { return static_cast<int>(_freeObjects.size()); }  // those that wait
  int Peak() const { return _peak; }                                   // the most that ever waited

  std::unique_ptr<T> Obtain() {
    if (_freeObjects.empty()) return NewObject();
    auto object = std::move(_freeObjects.front());
    _freeObjects.pop_front();
    return object;
  }
  void Free(std::unique_ptr<T> object) {
    if (!object) throw engine::Error("[AbstractPool] Object cannot be null.");
    Reset(*object);
    if (Count() < _max) _freeObjects.push_back(std::move(object));
    _peak = std::max(_peak, Count());
  }
  void FreeAll(std::vector<std::unique_ptr<T>> objects) {
    for (auto& object : objects)
      if (object) Free(std::move(object));
  }
  void Clear() { _freeObjects.clear(); }

 protected:
  virtual std::unique_ptr<T> NewObject() = 0;

 private:
  static void Reset(T& object) {
    if constexpr (std::is_base_of_v<IPoolable, T>) object.Reset();
  }

  std::deque<std::unique_ptr<T>> _freeObjects;
  int _max;
  int _peak = 0;
};

}  // namespace core
