#pragma once

#include "engine/canvas/Button.h"
#include "ui/containers/slots/ContainerItemView.h"
#include "ui/framework/UiTemplateCollection.h"

namespace ui::crafting {

// Shows the ingredients of the chosen thing, how long it takes to make, and the button that begins it.
class CraftStartView : public UiView {
 public:
  explicit CraftStartView(UiPanels& panels) : Ingredients(panels) {}

  Link<engine::scene::Object> CraftPanelRoot;  // there while something is chosen
  UiTemplateCollection<containers::ContainerItemView> Ingredients;
  Link<containers::ContainerItemView> ItemResult;
  Link<engine::canvas::TextView> TextRemainingTime;
  Link<engine::canvas::Button> ButtonCancel;
  Link<engine::canvas::Button> ButtonStart;
  engine::Color LackingColor;  // of the count of an ingredient that the player has too little of
  engine::Color OfferColor;    // of the start button while something is missing: it opens an offer then
};
DESCRIBE_FIELDS(CraftStartView, CraftPanelRoot, Ingredients, ItemResult, TextRemainingTime, ButtonCancel,
                ButtonStart, LackingColor, OfferColor)

// The same for what is made by hand.
class FurnitureCraftStartView : public CraftStartView {
 public:
  using CraftStartView::CraftStartView;
};
DESCRIBE_DERIVED(FurnitureCraftStartView, CraftStartView)

}  // namespace ui::crafting
