#pragma once

#include "core/ads/ILoadAdController.h"
#include "core/settings/IAdEmulatorSettings.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "ui/ads/LoadAdView.h"
#include "ui/framework/UiController.h"

namespace ui::ads {

// Counts down the short break that replaces an advert. The game is paused meanwhile. A player who leaves
// early gets no reward.
class LoadAdController : public UiController<LoadAdView>,
                         public core::ILoadAdController,
                         public engine::compose::IInitializable {
 public:
  LoadAdController(LoadAdView& view, const core::settings::IAdEmulatorSettings& settings,
                   engine::compose::SignalBus& signals, engine::streams::Scheduler& scheduler,
                   const engine::Clock& clock)
      : UiController(view), _settings(settings), _signals(signals), _scheduler(scheduler), _clock(clock) {}

  void Initialize() override;
  void Open() override;
  bool IsWaiting() const override { return View.IsShow(); }
  void Close() override;
  void ShowAdAlert() override;

 protected:
  void OnShow() override;
  void OnHide() override;

 private:
  void ShowTimeLeft();

  const core::settings::IAdEmulatorSettings& _settings;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  const engine::Clock& _clock;
  double _end = 0;
  engine::Subscription _leaving;
  engine::Subscription _counting;
};

}  // namespace ui::ads
