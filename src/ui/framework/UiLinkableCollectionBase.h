#pragma once

#include "ui/framework/UiLinkableRows.h"
#include "ui/framework/UiPanels.h"

namespace ui {

// Rows whose number can change, such as the slots of a bag. Each is made from the view's own file.
template <class TView>
class UiLinkableCollectionBase : public UiLinkableRows<TView> {
 public:
  explicit UiLinkableCollectionBase(UiPanels& panels) : _panels(panels) {}

  void Resize(int size) override {
    while (this->Count() < size) Add();
    while (this->Count() > size) {
      TView& last = *this->Rows.back();
      this->Rows.pop_back();
      this->Remove(last);
    }
  }

 private:
  void Add() {
    TView& row = _panels.Create<TView>(*this->Root);
    row.Show();
    row.Reset();
    this->Rows.push_back(&row);
  }

  UiPanels& _panels;
};

}  // namespace ui
