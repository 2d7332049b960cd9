#pragma once

#include <algorithm>

#include "ui/framework/UiLinkableRows.h"

namespace ui {

// Rows that stand in the panel's file; their number does not change.
template <class TView>
class UiStaticLinkableCollectionBase : public UiLinkableRows<TView> {
 public:
  void Configure() {
    this->Rows = this->Root->template GetBelow<TView>();
    for (TView* row : this->Rows) row->Reset();
  }
  // The same, in the order of what numberOf gives for each row.
  template <class NumberOf>
  void Configure(NumberOf numberOf) {
    Configure();
    std::ranges::stable_sort(this->Rows, {}, [&](const TView* row) { return numberOf(*row); });
  }
  void Resize(int) override {}
};

}  // namespace ui
