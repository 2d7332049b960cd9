#pragma once

#include "ui/containers/AContainerView.h"

namespace ui::crafting {

// The panel with the recipes of a station.
class CraftContainerView : public containers::AContainerView {
 public:
  using AContainerView::AContainerView;
};
DESCRIBE_DERIVED(CraftContainerView, containers::AContainerView)

// The panel with the recipes for crafts by hand.
class FurnitureCraftContainerView : public CraftContainerView {
 public:
  using CraftContainerView::CraftContainerView;
};
DESCRIBE_DERIVED(FurnitureCraftContainerView, CraftContainerView)

}  // namespace ui::crafting
