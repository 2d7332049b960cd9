#pragma once

#include "core/signals/TutorialSignals.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "ui/framework/UiController.h"
#include "ui/log/NarrativeTipView.h"

namespace ui::log {

// Shows one tip after the other. A tip that comes while a box is being ticked waits for that.
class NarrativeTipViewController : public UiController<NarrativeTipView>,
                                   public engine::compose::IInitializable {
 public:
  NarrativeTipViewController(NarrativeTipView& view, engine::compose::SignalBus& signals)
      : UiController(view), _signals(signals) {}

  void Initialize() override;

 private:
  void Show(const signals::SignalNarrativeTip& tip);
  void Complete(const signals::SignalNarrativeTip& tip);
  void End();
  void FadeIn();
  void FadeOut();

  engine::compose::SignalBus& _signals;
  signals::SignalNarrativeTip _tip;  // the last tip received
  bool _isWaiting = false;           // that tip has not been shown yet
  bool _checkboxProcessing = false;
  engine::Subscription _heard;
};

}  // namespace ui::log
