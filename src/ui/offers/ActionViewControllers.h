/*
 * Puts together the panels for offers paid with coins, by an advert, or by either. The bases fill
 * the panel, and the handlers of the buttons hold the action until it is used. Where both ways are
 * open, each handler holds the action, and using one resets both.
 */
#pragma once

#include "ui/offers/AActionViewController.h"
#include "ui/offers/ActionForAdHandler.h"

namespace ui::offers {

class ActionForCoinsViewController
    : public ACoinsOfferController<ActionForCoinsView, signals::SignalActionForCoins> {
 public:
  using ACoinsOfferController::ACoinsOfferController;
};

// Needs no Dispose of its own, since the inherited one calls Forget, which resets the advert here
// too.
class VideoAdOrCoinsViewController
    : public ACoinsOfferController<VideoAdOrCoinsView, signals::SignalVideoAdOrCoins> {
 public:
  VideoAdOrCoinsViewController(VideoAdOrCoinsView& view, engine::compose::SignalBus& signals,
                               ecs::GameContext& game, ecs::ActionContext& action,
                               core::IRewardVideoService& adsService)
      : ACoinsOfferController(view, signals, game, action), _advert(adsService) {}

  void Initialize() override {
    ACoinsOfferController::Initialize();
    _advert.Initialize(*View.VideoAdButton);
  }

 protected:
  void Open(const signals::SignalVideoAdOrCoins& offer) override {
    ACoinsOfferController::Open(offer);
    // The first function doesn't close the panel, because the handler calls the second one right
    // after it.
    _advert.Configure(
        [this, executeAction = offer.ExecuteAction](ecs::CompleteActionSourceType how) {
          if (executeAction) executeAction(how);
          Forget();
        },
        [this] { Close(); }, offer.AdPlace);
  }
  // The coins lambda in the base also ends up here, so paying with coins takes the action from the
  // advert as well.
  void Forget() override {
    ACoinsOfferController::Forget();
    _advert.Reset();
  }

 private:
  ActionForAdHandler _advert;
};

class ActionForVideoViewController
    : public AActionViewController<ActionForVideoView, signals::SignalActionForAd> {
 public:
  ActionForVideoViewController(ActionForVideoView& view, engine::compose::SignalBus& signals,
                               core::IRewardVideoService& adsService)
      : AActionViewController(view, signals), _advert(adsService) {}

  void Initialize() override {
    AActionViewController::Initialize();
    _advert.Initialize(*View.VideoAdButton);
  }
  void Dispose() override {
    _advert.Reset();
    AActionViewController::Dispose();
  }

 protected:
  void Open(const signals::SignalActionForAd& offer) override {
    AActionViewController::Open(offer);
    // Called after the action and also when the advert is closed. Reset spares the handler's
    // _closeAction, which is this lambda while it runs.
    const auto close = [this] {
      _advert.Reset();
      Close();
    };
    _advert.Configure(offer.ExecuteAction, close, offer.AdPlace);
  }

 private:
  ActionForAdHandler _advert;
};

}  // namespace ui::offers
