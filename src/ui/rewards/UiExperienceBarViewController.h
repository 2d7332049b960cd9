/*
 * Declares the controller of the experience bar, which reads the profile and the level calculator
 * but changes neither. At most one animation is kept, in _running, and both showing the view and
 * starting a new run deal with the old one first.
 */
#pragma once

#include "core/profile/IPlayerService.h"
#include "core/profile/PlayerLevelCalculator.h"
#include "ui/framework/UiController.h"
#include "ui/rewards/UiExperienceBarView.h"

namespace ui::rewards {

class UiExperienceBarViewController : public UiController<UiExperienceBarView> {
 public:
  UiExperienceBarViewController(UiExperienceBarView& view, const core::profile::IPlayerService& player,
                                const core::profile::IPlayerLevelCalculator& levels,
                                engine::tween::Tweens& tweens)
      : UiController(view), _player(player), _levels(levels), _tweens(tweens) {}

  // Shows how the bar fills. To be called before the profile gets the amount.
  void RunAddExperienceAnimation(int amount);

 protected:
  void OnShow() override;

 private:
  // Sets the number and the level's name, but not the bar.
  void ShowTexts();
  engine::tween::Tween RunTo(float from, float to) const;

  const core::profile::IPlayerService& _player;
  const core::profile::IPlayerLevelCalculator& _levels;
  engine::tween::Tweens& _tweens;
  // The latest run, held so that it can be stopped.
  engine::tween::Tween _running;
};

}  // namespace ui::rewards
