#pragma once

#include "engine/canvas/Button.h"
#include "ui/containers/slots/ContainerItemView.h"
#include "ui/framework/UiTemplateCollection.h"

namespace ui::crafting {

// What goes into the chosen thing, how long it takes, and the button that begins it.
class CraftStartView : public UiView {
 public:
  explicit CraftStartView(UiPanels& panels) : Ingredients(panels) {}

  Link<engine::scene::Object> CraftPanelRoot;  // there while something is chosen
  UiTemplateCollection<containers::ContainerItemView> Ingredients;
  Link<containers::ContainerItemView> ItemResult;
  Link<engine::canvas::TextView> TextRemainingTime;
  Link<engine::canvas::Button> ButtonCancel;
  Link<engine::canvas::Button> ButtonStart;
  engine::Color LackingColor;  // of the count of what the player has too little of
};
DESCRIBE_FIELDS(CraftStartView, CraftPanelRoot, Ingredients, ItemResult, TextRemainingTime, ButtonCancel,
                ButtonStart, LackingColor)

class FurnitureCraftStartView : public CraftStartView {
 public:
  using CraftStartView::CraftStartView;
};
DESCRIBE_DERIVED(FurnitureCraftStartView, CraftStartView)

}  // namespace ui::crafting
