#pragma once

#include <algorithm>
#include <vector>

#include "ui/framework/IUiCollection.h"
#include "ui/framework/UiRowsRoot.h"

namespace ui {

// Rows of a panel that come and go, in the order of their creation.
template <class TView>
class UiCollectionBase : public UiRowsRoot, public IUiCollection {
 public:
  int Count() const override { return static_cast<int>(_items.size()); }
  const std::vector<TView*>& GetItems() const { return _items; }
  void RemoveItem(TView& view) {
    std::erase(_items, &view);
    view.Destroy();
  }
  void Clear() override {
    for (TView* view : std::exchange(_items, {})) view->Destroy();
  }

 protected:
  TView& OnCreated(TView& view) {
    view.SetParent(Root.Get());
    view.Show();
    _items.push_back(&view);
    return view;
  }

 private:
  std::vector<TView*> _items;
};

}  // namespace ui
