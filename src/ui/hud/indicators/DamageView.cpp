/*
 * Shows low health as a pulsing vignette and each hit as an arrow. Arrows are used again once they
 * have faded.
 */
#include "ui/hud/indicators/DamageView.h"

#include <algorithm>

#include "engine/canvas/Motions.h"

namespace ui::hud {

void DamageView::SetHealth(float percent) {
  // An endless pulse that went on would fight with the new alpha.
  _pulse.Kill();
  const float alpha = std::max(FullScreenAlpha.At(percent), 0.0f);
  FullScreenDamage->Color.A = alpha;
  if (alpha <= 0) return;
  engine::tween::Sequence pulse;
  // With an alpha of 0.3 and a pulse of 0.2 it swings between 0.3 and 0.5.
  pulse.Append(FadeTo(*FullScreenDamage, alpha + FullScreenPulseAlpha, FullScreenPulseTime))
      .Append(FadeTo(*FullScreenDamage, alpha, FullScreenRollbackTime))
      .Forever();
  _pulse = _tweens.Play(pulse);
}

void DamageView::AddTakeDamage(float angleZ) {
  DamageDirectionView& arrow = FreeArrow();
  arrow.Owner().SetLocalRotation(engine::Quaternion::Euler(0, 0, angleZ));
  arrow.Invoke();
}

DamageDirectionView& DamageView::FreeArrow() {
  const auto& arrows = DamageDirectionCollection.GetItems();
  // A new arrow is created only when all others are still in sight, so hits in quick succession
  // each get their own.
  const auto free = std::ranges::find(arrows, false, &DamageDirectionView::IsVisible);
  return free == arrows.end() ? DamageDirectionCollection.Create() : **free;
}

}  // namespace ui::hud
