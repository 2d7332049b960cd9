#pragma once

#include "engine/animation/Curve.h"
#include "ui/framework/UiTemplateCollection.h"
#include "ui/hud/indicators/DamageDirectionView.h"
#include "ui/hud/indicators/Vignette.h"

namespace ui::hud {

// Pain: the whole screen throbs while the player is badly hurt, and arrows point to whoever hits him.
class DamageView : public UiView {
 public:
  DamageView(UiPanels& panels, engine::tween::Tweens& tweens)
      : DamageDirectionCollection(panels), _tweens(tweens) {}

  Link<Vignette> FullScreenDamage;
  engine::animation::Curve FullScreenAlpha;  // by the part of his health that is left
  float FullScreenPulseAlpha = 0;            // what a throb adds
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
