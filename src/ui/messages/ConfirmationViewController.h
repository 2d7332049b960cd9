/*
 * Declares the controller that holds one pending action between a question and its answer.
 */
#pragma once

#include "core/signals/MessageSignals.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiController.h"
#include "ui/messages/ConfirmationView.h"

namespace ui::messages {

class ConfirmationViewController : public UiController<ConfirmationView>,
                                   public engine::compose::IInitializable {
 public:
  ConfirmationViewController(ConfirmationView& view, engine::compose::SignalBus& signals)
      : UiController(view), _signals(signals) {}

  void Initialize() override;

 private:
  // Throws OutOfRangeError for a color other than green or red.
  void Init(const signals::SignalConfirmation& question);
  void OnConfirm();
  void OnClose();

  engine::compose::SignalBus& _signals;
  // Set by Init and emptied by OnClose. It may be empty, and then confirming just closes the
  // window.
  std::function<void()> _action;
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::messages
