/*
 * Declares the link between alert signals and the alert view; nothing is heard until Initialize
 * has run.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiController.h"
#include "ui/messages/AlertView.h"

namespace ui::messages {

class AlertController : public UiController<AlertView>, public engine::compose::IInitializable {
 public:
  AlertController(AlertView& view, engine::compose::SignalBus& signals)
      : UiController(view), _signals(signals) {}

  void Initialize() override;

 private:
  void OnClose();

  engine::compose::SignalBus& _signals;
  // Keeps the subscriptions whose callbacks capture this object.
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::messages
