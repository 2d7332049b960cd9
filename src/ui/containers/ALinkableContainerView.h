#pragma once

#include "ui/containers/ILinkableContainerView.h"
#include "ui/framework/UiLinkableCollectionBase.h"
#include "ui/framework/UiStaticLinkableCollectionBase.h"

namespace ui::containers {

// Slots that are made to fit the container, or fixed ones from the panel's own file.
template <class TSlot>
using LinkableContainerItems = UiLinkableCollectionBase<TSlot>;
template <class TSlot>
using StaticLinkableContainerItems = UiStaticLinkableCollectionBase<TSlot>;

template <class TCollection>
class ALinkableContainerView : public ILinkableContainerView {
 public:
  template <class... Needs>
  explicit ALinkableContainerView(Needs&... needs) : Items(needs...) {}

  TCollection Items;

  std::vector<LinkableItemSlot*> GetItems() const override {
    return {Items.GetItems().begin(), Items.GetItems().end()};
  }
  void Resize(int slots) override { Items.Resize(slots); }
};

}  // namespace ui::containers
