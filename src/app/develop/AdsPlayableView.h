#pragma once

#include "engine/canvas/Button.h"
#include "ui/framework/UiView.h"

namespace app::develop {

// A panel of buttons for each kind of advert. One of the two is shown.
class AdsPlayableView : public ui::UiView {
 public:
  using Button = engine::canvas::Button;

  ui::Link<Button> OpenVideoButtons;
  ui::Link<Button> OpenInterstitialButtons;
  ui::Link<engine::scene::Object> Video;
  ui::Link<engine::scene::Object> Interstitial;
  ui::Link<Button> VideoPreloadAndShow;
  ui::Link<Button> VideoPreload;
  ui::Link<Button> VideoShow;
  ui::Link<Button> InterstitialPreloadAndShow;
  ui::Link<Button> InterstitialPreload;
  ui::Link<Button> InterstitialShow;
};
DESCRIBE_FIELDS(AdsPlayableView, OpenVideoButtons, OpenInterstitialButtons, Video, Interstitial,
                VideoPreloadAndShow, VideoPreload, VideoShow, InterstitialPreloadAndShow, InterstitialPreload,
                InterstitialShow)

}  // namespace app::develop
