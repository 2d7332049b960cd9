/*
 * Writes an offer into its panel; the base ignores the price, and the coins view adds it as text.
 */
#include "ui/offers/ActionViews.h"

#include "engine/base/NumberText.h"

namespace ui::offers {

void AActionView::ShowOffer(const std::string& message, int) {
  Message->SetText(message);
}

void ActionForCoinsView::ShowOffer(const std::string& message, int coins) {
  AActionView::ShowOffer(message, coins);
  CoinsCount->SetText(engine::ToText(coins));
}

}  // namespace ui::offers
