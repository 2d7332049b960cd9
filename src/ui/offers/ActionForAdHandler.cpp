/*
 * Starts an advert at a press and, depending on how it ends, runs the action of the offer and
 * closes its panel. Configure has to come before the first press.
 */
#include "ui/offers/ActionForAdHandler.h"

namespace ui::offers {

void ActionForAdHandler::Initialize(engine::canvas::Button& videoAdButton) {
  _click = videoAdButton.Clicked().On([this] { _adsService.Show(core::AdRequest::Create(_adPlace, this)); });
}

void ActionForAdHandler::Configure(Action executeAction, std::function<void()> closeAction,
                                   std::string adPlace) {
  _executeAction = std::move(executeAction);
  _closeAction = std::move(closeAction);
  _adPlace = std::move(adPlace);
}

// Keeps _closeAction, because ExecuteAd still calls it after an action that has reset this
// handler.
void ActionForAdHandler::Reset() {
  _executeAction = nullptr;
  _adPlace.clear();
}

void ActionForAdHandler::OnAdFail(bool networkOrHttpError) {
  // After a network or HTTP error the offer stays open.
  if (!networkOrHttpError) ExecuteAd();
}

void ActionForAdHandler::ExecuteAd() {
  if (const Action executeAction = _executeAction)  // a copy, since the action may reset this handler
    executeAction(ecs::CompleteActionSourceType::Ads);
  _closeAction();
}

}  // namespace ui::offers
