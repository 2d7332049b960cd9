#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"

// The panels of offers.
namespace ui::offers {

class AActionView : public UiView {
 public:
  Link<engine::canvas::Button> CloseArea;  // all around the sheet
  Link<engine::canvas::TextView> Message;
  Link<engine::canvas::Button> CloseButton;

  virtual void ShowOffer(const std::string& message, int coins);
};
DESCRIBE_FIELDS(AActionView, CloseArea, Message, CloseButton)

// An offer to pay with coins.
class ActionForCoinsView : public AActionView {
 public:
  Link<engine::canvas::Button> CoinsButton;
  Link<engine::canvas::TextView> CoinsCount;

  void ShowOffer(const std::string& message, int coins) override;
};
DESCRIBE_DERIVED(ActionForCoinsView, AActionView, CoinsButton, CoinsCount)

// An offer to pay by an advert.
class ActionForVideoView : public AActionView {
 public:
  Link<engine::canvas::Button> VideoAdButton;
};
DESCRIBE_DERIVED(ActionForVideoView, AActionView, VideoAdButton)

// An offer to pay with coins or by an advert.
class VideoAdOrCoinsView : public ActionForCoinsView {
 public:
  Link<engine::canvas::Button> VideoAdButton;
};
DESCRIBE_DERIVED(VideoAdOrCoinsView, ActionForCoinsView, VideoAdButton)

}  // namespace ui::offers
