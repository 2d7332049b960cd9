/*
 * Passes each SignalInfoMessage on to the view from Initialize until Dispose. There is no queue as
 * in DisplayLogViewController: a new message takes the place of the current one at once.
 */
#pragma once

#include "core/signals/MessageSignals.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "ui/framework/UiController.h"
#include "ui/log/InfoMessageView.h"

namespace ui::log {

class InfoMessageViewController : public UiController<InfoMessageView>,
                                  public engine::compose::IInitializable,
                                  public engine::compose::IDisposable {
 public:
  InfoMessageViewController(InfoMessageView& view, engine::compose::SignalBus& signals)
      : UiController(view), _signals(signals) {}

  void Initialize() override {
    _heard = _signals.On<signals::SignalInfoMessage>(
        [this](const signals::SignalInfoMessage& info) { View.ShowMessage(info.Message); });
  }
  // The handler captures this, so the subscription must end before the controller does.
  void Dispose() override { _heard.End(); }

 protected:
  // Clears the message at once, so that a panel shown again does not start with the rest of an old
  // one.
  void OnHide() override { View.ResetMessage(); }

 private:
  engine::compose::SignalBus& _signals;
  engine::Subscription _heard;
};

}  // namespace ui::log
