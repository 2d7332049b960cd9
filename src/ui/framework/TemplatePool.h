#pragma once

#include <algorithm>

#include "ui/framework/UiPanels.h"

namespace ui {

// Reuses copies of one small view, such as log lines. Copies are added when all are in use, and never
// removed.
template <class TView>
class TemplatePool {
 public:
  TemplatePool(UiPanels& panels, engine::scene::Object& parent, int capacity)
      : _panels(panels), _parent(parent) {
    for (int i = 0; i < capacity; ++i) Add();
  }

  // A hidden copy, which the caller shows. When all are in use, a new one that is shown already.
  TView& GetFirstAvailable() {
    for (TView* copy : _copies)
      if (!copy->Owner().IsActiveItself()) return *copy;
    TView& added = Add();
    added.Owner().SetActive(true);
    return added;
  }
  void Release(TView& item) {
    if (std::ranges::count(_copies, &item)) item.Owner().SetActive(false);
  }
  void ReleaseAll() {
    for (TView* copy : _copies) copy->Owner().SetActive(false);
  }
  void SetAllToScaleOne() {
    for (TView* copy : _copies) copy->Owner().SetLocalScale(engine::Vector3::One());
  }
  std::vector<TView*> GetActiveTemplates() const {
    std::vector<TView*> active = _copies;
    std::erase_if(active, [](const TView* copy) { return !copy->Owner().IsActiveItself(); });
    return active;
  }

 private:
  TView& Add() { return *_copies.emplace_back(&_panels.Create<TView>(_parent)); }

  UiPanels& _panels;
  engine::scene::Object& _parent;
  std::vector<TView*> _copies;
};

}  // namespace ui
