/*
 * Links the damage signals to the view. Initialize has to run once before anything is shown, since
 * the constructor only stores its references.
 */
#pragma once

#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "ui/framework/UiController.h"
#include "ui/hud/indicators/DamageView.h"

namespace ui::hud {

// Shows on the whole screen how the player feels.
class DamageViewController : public UiController<DamageView>, public engine::compose::IInitializable {
 public:
  DamageViewController(DamageView& view, engine::compose::SignalBus& signals)
      : UiController(view), _signals(signals) {}

  void Initialize() override;

 private:
  engine::compose::SignalBus& _signals;
  // Holds both subscriptions, whose handlers use this controller and its view.
  engine::streams::Subscriptions _heard;
};

}  // namespace ui::hud
