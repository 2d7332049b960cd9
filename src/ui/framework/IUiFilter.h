#pragma once

#include <vector>

namespace ui {

// Limits which objects of the canvas get touches and clicks. At first all do.
class IUiFilter {
 public:
  virtual ~IUiFilter() = default;
  // Adds these to the allowed objects. As long as there are any, all others get no touches.
  virtual void SetFilter(const std::vector<int>& objectsId) = 0;
  virtual void DropFilter() = 0;
  // Keeps touches from all objects, also from allowed ones.
  virtual void BlockAll(bool block) = 0;
};

// Implemented by panels that the player must be able to answer at any time: SetFilter does not keep touches
// from them.
class IUnfiltered {
 public:
  virtual ~IUnfiltered() = default;
};

}  // namespace ui
