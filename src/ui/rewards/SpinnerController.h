/*
 * Joins the wheel's view, the service behind it and the signal bus into one controller that others
 * drive through ISpinnerController. A press leaves through SpinClick, and a turn comes back in as
 * RunSpinAnimation with the type of spin. The countdown arrives from outside too, through
 * SetNextFreeSpinRemainInterval. The profile and the two counter views are held as const, while
 * the experience bar is not, since running its animation changes it.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiController.h"
#include "ui/rewards/ISpinnerController.h"
#include "ui/rewards/SpinnerService.h"
#include "ui/rewards/SpinnerView.h"
#include "ui/rewards/UiCoinsView.h"
#include "ui/rewards/UiExperienceBarViewController.h"

namespace ui::rewards {

// Turns the wheel and hands out what it stops at. Its buttons only tell that they have been pressed. To let
// players turn it, answer them with RunSpinAnimation.
class SpinnerController : public UiController<SpinnerView>,
                          public ISpinnerController,
                          public engine::compose::IInitializable {
 public:
  // Everything except the place is kept as a reference, so the objects passed in must outlive the
  // controller.
  SpinnerController(SpinnerView& view, ISpinnerService& spinner, const core::profile::IPlayerService& player,
                    const UiCoinsView& coins, const UiExperienceBarView& experience,
                    UiExperienceBarViewController& experienceBar, engine::compose::SignalBus& signals,
                    const core::IDateTimeService& time, core::IRandomProvider& random, SpinnerPlace place)
      : UiController(view),
        _spinner(spinner),
        _player(player),
        _coins(coins),
        _experience(experience),
        _experienceBar(experienceBar),
        _signals(signals),
        _time(time),
        _random(random),
        _place(place) {}

  void Initialize() override;

  // SpinnerTimeHandler calls this with the time left at each update of its timer, and with the
  // whole threshold right after a spin.
  void SetNextFreeSpinRemainInterval(engine::TimeSpan interval) override;
  // Lends the member itself, so the reference must not be used once the controller is gone.
  const engine::streams::Subject<>& SpinClick() const override { return _spinClick; }
  void RunSpinAnimation(SpinType spinType) override;
  SpinnerPlace Place() const override { return _place; }

 protected:
  void OnShow() override;
  void OnHide() override;

 private:
  std::vector<engine::canvas::Button*> Buttons() const;
  void UpdateControls();
  void HideControls();
  float AngleOf(const ecs::RewardVo& reward);
  void Complete(const ecs::RewardVo& reward, SpinType spinType);

  ISpinnerService& _spinner;
  const core::profile::IPlayerService& _player;
  const UiCoinsView& _coins;
  const UiExperienceBarView& _experience;
  UiExperienceBarViewController& _experienceBar;
  engine::compose::SignalBus& _signals;
  const core::IDateTimeService& _time;
  core::IRandomProvider& _random;
  const SpinnerPlace _place;
  bool _hasSpun = false;  // since it was shown
  // Empty until a time is first stored in it.
  std::optional<engine::DateTime> _runSpinTime;
  engine::streams::Subject<> _spinClick;
  // Declared after _spinClick and therefore destroyed before it.
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::rewards
