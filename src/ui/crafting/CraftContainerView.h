#pragma once

#include "ui/containers/AContainerView.h"

namespace ui::crafting {

// What can be made at a station.
class CraftContainerView : public containers::AContainerView {
 public:
  using AContainerView::AContainerView;
};
DESCRIBE_DERIVED(CraftContainerView, containers::AContainerView)

// And with bare hands.
class FurnitureCraftContainerView : public CraftContainerView {
 public:
  using CraftContainerView::CraftContainerView;
};
DESCRIBE_DERIVED(FurnitureCraftContainerView, CraftContainerView)

}  // namespace ui::crafting
