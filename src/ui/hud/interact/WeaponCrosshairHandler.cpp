#include "ui/hud/interact/WeaponCrosshairHandler.h"

#include "engine/canvas/Motions.h"

namespace ui::hud {

using engine::tween::Sequence;
using engine::tween::Tween;

namespace {

constexpr float Breath = 2;  // seconds in, and as many out

}  // namespace

void WeaponCrosshairHandler::Initialize(InteractView& view) {
  _view = &view;
  _hasTarget = false;
  ecs::GameEntity& player = *_game.playerEntity();
  _target.Clear();
  _target.Add(player.SubscribeTargetListener(*this));
  _target.Add(player.SubscribeTargetRemovedListener(*this));
  if (player.hasTarget())
    OnTarget(player, player.target().Uid);
  else
    Breathe();
}

void WeaponCrosshairHandler::OnTarget(ecs::GameEntity&, ecs::Uid) {
  if (std::exchange(_hasTarget, true)) return;
  Play(AimTo(1, Breath));
}

void WeaponCrosshairHandler::OnTargetRemoved(ecs::GameEntity&) {
  if (!std::exchange(_hasTarget, false)) return;
  Play(AimTo(0.2f, Breath));
}

void WeaponCrosshairHandler::OnShoot() {
  if (_view) Play(AimTo(_hasTarget ? 0.8f : 0, 0.15f));
}

void WeaponCrosshairHandler::OnHit() {
  if (!_view) return;
  engine::canvas::Group& marks = *_view->InteractCrosshair->HitIndicatorGroup;
  _hit.Kill();
  Sequence flash;
  flash.Append(FadeTo(marks, 1, 0.15f)).Append(FadeTo(marks, 0, 0.3f));
  _hit = _tweens.Play(flash);
}

Tween WeaponCrosshairHandler::AimTo(float aim, float seconds) const {
  InteractLinkableCrosshair& crosshair = *_view->InteractCrosshair;
  return engine::tween::ChangeTo([&crosshair] { return crosshair.Aim(); },
                                 [&crosshair](float now) { crosshair.SetAim(now); }, aim, seconds)
      .For(crosshair);
}

void WeaponCrosshairHandler::Play(Tween change) {
  _aim.Kill();
  _aim = _tweens.Play(change.OnComplete([this] { Breathe(); }));
}

void WeaponCrosshairHandler::Breathe() {
  Sequence breath;
  breath.Append(AimTo(0.6f, Breath)).Append(AimTo(_hasTarget ? 1 : 0.2f, Breath));
  Play(breath);
}

}  // namespace ui::hud
