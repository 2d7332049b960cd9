#pragma once

#include "ui/framework/UiController.h"
#include "ui/hud/IDamageViewController.h"
#include "ui/hud/indicators/DamageView.h"

namespace ui::hud {

class DamageViewController : public UiController<DamageView>, public IDamageViewController {
 public:
  using UiController::UiController;

  void SetHealth(float fraction) override { View.SetHealth(fraction); }
  void AddTakeDamage(engine::Vector3 lookDirection, engine::Vector3 hitDirection) override;
};

}  // namespace ui::hud
