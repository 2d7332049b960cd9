#pragma once

#include "ui/framework/IUiFilter.h"

namespace ui {

// Gives a guide through a screen the filter of touches, without the right to block all of them. No
// window has such a guide yet.
class UiFilterManager {
 public:
  explicit UiFilterManager(IUiFilter& filter) : _filter(filter) {}

  void SetFilter(const std::vector<int>& objectsId) { _filter.SetFilter(objectsId); }
  void DropFilter() { _filter.DropFilter(); }

 private:
  IUiFilter& _filter;
};

}  // namespace ui
