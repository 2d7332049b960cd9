/*
 * Swaps the dot for a sign and turns the aim into the size of the weapon marks.
 */
#include "ui/hud/interact/InteractLinkableCrosshair.h"

namespace ui::hud {

void InteractLinkableCrosshair::ShowSign(const std::string& name) {
  DefaultCrosshairIcon->SetActive(false);
  InteractIcon->Sprite = _sprites.Find(name);
  SignGround->SetActive(true);
}

void InteractLinkableCrosshair::SetAim(float aim) {
  _aim = aim;
  // Linear between the two sizes: with 100 and 40, an aim of 0.5 gives 100 - 60 * 0.5 = 70.
  const float size = WidestRecoil + (NarrowestRecoil - WidestRecoil) * aim;
  WeaponRecoil->Size = {size, size};
}

// The aim and the size are kept, so a running motion of the marks goes on while they are hidden.
void InteractLinkableCrosshair::Reset() {
  DefaultCrosshairIcon->SetActive(true);
  SignGround->SetActive(false);
  WeaponRecoil->Owner().SetActive(false);
}

}  // namespace ui::hud
