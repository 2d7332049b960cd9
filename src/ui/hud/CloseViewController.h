/*
 * Links the close button to the signal bus, so that it needs no knowledge of which window is open;
 * clicks count from Initialize on.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "ui/framework/UiController.h"
#include "ui/hud/CloseView.h"

namespace ui::hud {

class CloseViewController : public UiController<CloseView>, public engine::compose::IInitializable {
 public:
  CloseViewController(CloseView& view, engine::compose::SignalBus& signals)
      : UiController(view), _signals(signals) {}

  void Initialize() override;

 private:
  engine::compose::SignalBus& _signals;
  engine::Subscription _click;
};

}  // namespace ui::hud
