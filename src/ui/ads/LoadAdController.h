#pragma once

#include "core/ads/ILoadAdController.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "ui/ads/LoadAdView.h"
#include "ui/framework/UiController.h"

namespace ui::ads {

// The game is paused while the player waits for an advert. Where it is known how long that takes, as with the
// short break that replaces one, the seconds are counted down. A player who leaves early gets no reward.
class LoadAdController : public UiController<LoadAdView>,
                         public core::ILoadAdController,
                         public engine::compose::IInitializable {
 public:
  LoadAdController(LoadAdView& view, engine::compose::SignalBus& signals,
                   engine::streams::Scheduler& scheduler, const engine::Clock& clock)
      : UiController(view), _signals(signals), _scheduler(scheduler), _clock(clock) {}

  void Initialize() override;
  void Open(std::optional<float> seconds) override;
  bool IsWaiting() const override { return View.IsShow(); }
  void Close() override;
  void ShowAdAlert() override;

 protected:
  void OnShow() override;
  void OnHide() override;

 private:
  void ShowTimeLeft();

  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  const engine::Clock& _clock;
  std::optional<float> _seconds;
  double _end = 0;
  engine::Subscription _leaving;
  engine::Subscription _counting;
};

}  // namespace ui::ads
