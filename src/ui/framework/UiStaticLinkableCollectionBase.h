#pragma once

#include "ui/framework/UiLinkableRows.h"

namespace ui {

// The rows that the panel's own file has put there.
template <class TView>
class UiStaticLinkableCollectionBase : public UiLinkableRows<TView> {
 public:
  void Configure() {
    this->Rows = this->Root->template GetBelow<TView>();
    for (TView* row : this->Rows) row->Reset();
  }
  void Resize(int) override {}
};

}  // namespace ui
