#pragma once

#include "engine/canvas/Group.h"
#include "engine/canvas/ImageView.h"
#include "engine/canvas/Rectangle.h"
#include "engine/canvas/panels/Theme.h"
#include "ui/hud/interact/InteractLinkableObject.h"

namespace ui::hud {

// The middle of the screen: a dot, or the sign of what can be done there. With a weapon, marks around it
// close in on a target.
class InteractLinkableCrosshair : public InteractLinkableObject<InteractLinkableCrosshair> {
 public:
  InteractLinkableCrosshair(Processors processors, const engine::canvas::panels::Theme& theme)
      : InteractLinkableObject(std::move(processors)), _sprites(theme.Sprites()) {}

  Link<engine::scene::Object> DefaultCrosshairIcon;
  Link<engine::scene::Object> SignGround;  // the background of the icon
  Link<engine::canvas::ImageView> InteractIcon;
  Link<engine::canvas::Rectangle> WeaponRecoil;  // the marks hang at its edges
  Link<engine::canvas::Group> HitIndicatorGroup;
  float WidestRecoil = 0;  // the largest distance between them
  float NarrowestRecoil = 0;

  void ShowSign(const std::string& name);
  void ShowWeapon() { WeaponRecoil->Owner().SetActive(true); }

  float Aim() const { return _aim; }  // from 0 to 1, the most accurate
  void SetAim(float aim);
  void Reset() override;

 private:
  const engine::canvas::Sprites& _sprites;
  float _aim = 0;
};
DESCRIBE_FIELDS(InteractLinkableCrosshair, DefaultCrosshairIcon, SignGround, InteractIcon, WeaponRecoil,
                HitIndicatorGroup, WidestRecoil, NarrowestRecoil)

using IInteractCrosshairProcessor = IInteractProcessor<InteractLinkableCrosshair>;

}  // namespace ui::hud
