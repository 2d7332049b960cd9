#pragma once

#include "engine/animation/Curve.h"
#include "ui/framework/UiTemplateCollection.h"
#include "ui/hud/indicators/DamageDirectionView.h"
#include "ui/hud/indicators/Vignette.h"

namespace ui::hud {

// Makes the edges of the screen pulse while the player has little health, and shows arrows towards his
// attackers.
class DamageView : public UiView {
 public:
  DamageView(UiPanels& panels, engine::tween::Tweens& tweens)
      : DamageDirectionCollection(panels), _tweens(tweens) {}

  Link<Vignette> FullScreenDamage;
  engine::animation::Curve FullScreenAlpha;  // by the part of health that is left, from 0 to 1
  float FullScreenPulseAlpha = 0;            // what a pulse adds
  float FullScreenPulseTime = 0;
  float FullScreenRollbackTime = 0;
  UiTemplateCollection<DamageDirectionView> DamageDirectionCollection;

  void SetHealth(float percent);
  void AddTakeDamage(float angleZ);  // counter-clockwise from straight ahead

 private:
  DamageDirectionView& FreeArrow();

  engine::tween::Tweens& _tweens;
  engine::tween::Tween _pulse;
};
DESCRIBE_FIELDS(DamageView, FullScreenDamage, FullScreenAlpha, FullScreenPulseAlpha, FullScreenPulseTime,
                FullScreenRollbackTime, DamageDirectionCollection)

}  // namespace ui::hud
