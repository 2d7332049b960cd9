#pragma once

#include "engine/canvas/Button.h"
#include "ui/containers/slots/ContainerItemView.h"
#include "ui/framework/UiTemplateCollection.h"

namespace ui::crafting {

// The panel that offers a craft although ingredients are missing: what is missing, and what it costs.
class FrictionlessCraftView : public UiView {
 public:
  explicit FrictionlessCraftView(UiPanels& panels) : LackingItems(panels) {}

  Link<engine::canvas::Button> CloseArea;  // all around the sheet
  Link<engine::canvas::TextView> TextItemCountForAds;
  Link<engine::canvas::TextView> TextItemCountForCoins;
  Link<engine::canvas::TextView> TextCoinsCount;
  Link<engine::canvas::Button> ButtonClose;
  Link<engine::canvas::Button> ButtonAddResourcesForAd;
  Link<engine::canvas::Button> ButtonAddResourcesForCoins;
  UiTemplateCollection<containers::ContainerItemView> LackingItems;
  Link<engine::canvas::ImageView> ResultItem;
};
DESCRIBE_FIELDS(FrictionlessCraftView, CloseArea, TextItemCountForAds, TextItemCountForCoins, TextCoinsCount,
                ButtonClose, ButtonAddResourcesForAd, ButtonAddResourcesForCoins, LackingItems, ResultItem)

}  // namespace ui::crafting
