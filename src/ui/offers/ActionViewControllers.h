#pragma once

#include "ui/offers/AActionViewController.h"

// Adverts are still to come. Until then the buttons for them cannot be pressed.
namespace ui::offers {

class ActionForCoinsViewController
    : public ACoinsOfferController<ActionForCoinsView, signals::SignalActionForCoins> {
 public:
  using ACoinsOfferController::ACoinsOfferController;
};

class VideoAdOrCoinsViewController
    : public ACoinsOfferController<VideoAdOrCoinsView, signals::SignalVideoAdOrCoins> {
 public:
  using ACoinsOfferController::ACoinsOfferController;
};

class ActionForVideoViewController
    : public AActionViewController<ActionForVideoView, signals::SignalActionForAd> {
 public:
  using AActionViewController::AActionViewController;
};

}  // namespace ui::offers
