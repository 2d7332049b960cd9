/*
 * Holds the links to the coin display and offers its text and picture as a target for flying
 * rewards.
 */
#pragma once

#include "engine/canvas/Button.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"
#include "ui/rewards/RewardAnimation.h"

namespace ui::rewards {

// The coins of the player's profile.
class UiCoinsView : public UiView {
 public:
  Link<engine::canvas::TextView> TextCoins;
  Link<engine::canvas::ImageView> ImageCoins;
  Link<engine::canvas::Button> ButtonAddCoins;

  // Follows the link to the picture, so it may be called only once the links are set.
  RewardCounter Counter() const { return {TextCoins.Get(), &ImageCoins->Owner()}; }
};
DESCRIBE_FIELDS(UiCoinsView, TextCoins, ImageCoins, ButtonAddCoins)

}  // namespace ui::rewards
