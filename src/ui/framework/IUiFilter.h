#pragma once

#include <vector>

namespace ui {

// Says which objects of the canvas fingers and the mouse may reach: all of them at first.
class IUiFilter {
 public:
  virtual ~IUiFilter() = default;
  // Only these, and those of earlier calls.
  virtual void SetFilter(const std::vector<int>& objectsId) = 0;
  virtual void DropFilter() = 0;
  // None at all, whatever the filter holds.
  virtual void BlockAll(bool block) = 0;
};

}  // namespace ui
