/*
 * Keeps the row views of a list and unlinks or destroys them together; filling the list and
 * resizing it are left to the derived classes.
 */
#pragma once

#include "ui/framework/IUiCollection.h"
#include "ui/framework/IUiLinkableCollectionPool.h"
#include "ui/framework/UiRowsRoot.h"

namespace ui {

// Base of lists whose rows each show an entity.
template <class TView>
class UiLinkableRows : public UiRowsRoot, public IUiLinkableCollectionPool<TView>, public IUiCollection {
 public:
  const std::vector<TView*>& GetItems() const override { return Rows; }
  int Count() const override { return static_cast<int>(Rows.size()); }
  void UnlinkAll() override {
    for (TView* row : Rows) row->Unlink();
  }
  void Clear() override {
    // Rows is emptied before the first row is destroyed, so code that runs meanwhile finds no
    // half-destroyed views here.
    for (TView* row : std::exchange(Rows, {})) Remove(*row);
  }

 protected:
  static void Remove(TView& row) {
    row.Unlink();
    row.Destroy();
  }

  std::vector<TView*> Rows;
};

}  // namespace ui
