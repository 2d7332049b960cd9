#pragma once

#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "tutorial/ITutorialRelatedObject.h"
#include "ui/containers/slots/ItemIcons.h"
#include "ui/framework/MessageSignals.h"
#include "ui/framework/UiController.h"
#include "ui/messages/HintView.h"

namespace ui::messages {

// Something is missing, and here is help. The offer goes by itself; a new player is spared it.
//
// Adverts are still to come. Until then the player gets for nothing what one would pay for.
class HintViewController : public UiController<HintView>, public tutorial::ITutorialRelatedObject {
 public:
  static constexpr float DisplayTimeS = 5;

  HintViewController(HintView& view, const containers::ItemIcons& icons, engine::compose::SignalBus& signals,
                     engine::streams::Scheduler& scheduler)
      : UiController(view), _icons(icons), _signals(signals), _scheduler(scheduler) {}

  void HandleStartTutorial() override { _isActivated = false; }
  void HandleCompleteTutorial() override { _isActivated = true; }

 protected:
  void OnShow() override;
  void OnHide() override;

 private:
  void ShowHint(const signals::SignalDisplayHint& hint);
  void Accept(const signals::SignalDisplayHint& hint);
  void Reset();

  const containers::ItemIcons& _icons;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  bool _isActivated = true;
  engine::Subscription _hints;
  engine::Subscription _end;
  engine::Subscription _click;
};

}  // namespace ui::messages
