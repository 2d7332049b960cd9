#pragma once

#include "ui/framework/IUiFilter.h"

namespace ui {

// Lets whoever leads the player through a screen choose what he may touch, but not block all.
class UiFilterManager {
 public:
  explicit UiFilterManager(IUiFilter& filter) : _filter(filter) {}

  void SetFilter(const std::vector<int>& objectsId) { _filter.SetFilter(objectsId); }
  void DropFilter() { _filter.DropFilter(); }

 private:
  IUiFilter& _filter;
};

}  // namespace ui
