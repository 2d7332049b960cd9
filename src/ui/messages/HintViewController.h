/*
 * Declares the controller that turns hint signals into a timed offer, with an advert before the
 * action if the hint asks for one. The tutorial callbacks flip a flag that is read when a hint
 * arrives, so they don't take away one already on display. The advert service gets this object as
 * its listener, and the callbacks go on where Accept left off.
 */
#pragma once

#include "core/ads/IAdsService.h"
#include "core/signals/MessageSignals.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "ui/containers/slots/ItemIcons.h"
#include "ui/framework/ITutorialRelatedObject.h"
#include "ui/framework/UiController.h"
#include "ui/messages/HintView.h"

namespace ui::messages {

// Offers the player help with what he lacks, for a few seconds. Shows nothing during the tutorial.
class HintViewController : public UiController<HintView>,
                           public ui::ITutorialRelatedObject,
                           public core::IStateListener {
 public:
  static constexpr float DisplayTimeS = 5;

  HintViewController(HintView& view, const containers::ItemIcons& icons, engine::compose::SignalBus& signals,
                     engine::streams::Scheduler& scheduler, core::IRewardVideoService& adsService)
      : UiController(view),
        _icons(icons),
        _signals(signals),
        _scheduler(scheduler),
        _adsService(adsService) {}

  void HandleStartTutorial() override { _isActivated = false; }
  void HandleCompleteTutorial() override { _isActivated = true; }

  void OnAdComplete() override { Execute(); }
  // A network or HTTP error runs nothing. Other failures count as if the advert had been seen.
  void OnAdFail(bool networkOrHttpError) override {
    if (!networkOrHttpError) Execute();
  }

 protected:
  void OnShow() override;
  void OnHide() override;

 private:
  void ShowHint(const signals::SignalDisplayHint& hint);
  void Accept(const signals::SignalDisplayHint& hint);
  void Execute();
  // Leaves _accepted alone, because an advert may still need it.
  void Reset();

  const containers::ItemIcons& _icons;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  core::IRewardVideoService& _adsService;
  bool _isActivated = true;
  signals::SignalDisplayHint _accepted;
  // Lasts from OnShow to OnHide, while the two below belong to a single hint.
  engine::Subscription _hints;
  engine::Subscription _end;
  engine::Subscription _click;
};

}  // namespace ui::messages
