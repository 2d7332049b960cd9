#pragma once

#include "engine/canvas/ImageView.h"
#include "engine/canvas/TextView.h"
#include "ui/framework/UiView.h"
#include "ui/localization/LocalizationSetter.h"
#include "ui/rewards/RewardAnimation.h"

namespace ui::rewards {

// The level of the player's profile, and how far it is to the next one.
class UiExperienceBarView : public UiView, public localization::ILocalizable {
 public:
  Link<engine::canvas::TextView> TextExperience;
  Link<engine::canvas::TextView> TextLevel;
  Link<engine::canvas::ImageView> ImageExperience;
  Link<engine::canvas::ImageView> SliderProgress;

  RewardCounter Counter() const { return {TextExperience.Get(), &ImageExperience->Owner()}; }
  std::vector<localization::LocalizedText> LocalizedTexts() const override {
    return {{TextLevel.Get(), "Message.One.Arg", true}};
  }
};
DESCRIBE_FIELDS(UiExperienceBarView, TextExperience, TextLevel, ImageExperience, SliderProgress)

}  // namespace ui::rewards
