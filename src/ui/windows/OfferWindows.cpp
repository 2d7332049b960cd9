/*
 * Fills the pop-ups that offer an action for an advert, for coins or for either. The two that deal
 * in coins put CoinsViewController above the offer itself.
 */
#include "ui/hud/indicators/CoinsViewController.h"
#include "ui/log/NarrativeTipViewController.h"
#include "ui/offers/ActionViewControllers.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void ActionForAdWindow::AddControllers() {
  AddController<offers::ActionForVideoViewController>();
}

void ActionForCoinsWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
  AddController<offers::ActionForCoinsViewController>();
}

void VideoAdOrCoinsWindow::AddControllers() {
  AddController<hud::CoinsViewController>();
  AddController<log::NarrativeTipViewController>();
  AddController<offers::VideoAdOrCoinsViewController>();
}

}  // namespace ui::windows
