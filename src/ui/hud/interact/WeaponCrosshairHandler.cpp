/*
 * Keeps the aim of the crosshair moving between 0, wide, and 1, narrow. Targets and shots start a
 * motion through Play, which ends the running one and goes over to Breathe when the new one is
 * complete. Breathe calls Play again, so the motion repeats until another event cuts in. The flash
 * after a hit runs apart from this.
 */
#include "ui/hud/interact/WeaponCrosshairHandler.h"

#include "engine/canvas/Motions.h"
#include "game/HudSignals.h"

namespace ui::hud {

using engine::tween::Sequence;
using engine::tween::Tween;

namespace {

constexpr float Breath = 2;  // seconds inwards, and as many outwards

}  // namespace

void WeaponCrosshairHandler::Initialize(InteractView& view) {
  _view = &view;
  // Must be cleared before OnTarget below, which returns at once if the flag is set, and then no
  // motion would start.
  _hasTarget = false;
  // Initialize can run again: without clearing, one shot would be handled twice.
  _shots.Clear();
  _shots.Add(_signals.On<signals::SignalPlayerShoots>([this](const auto&) { OnShoot(); }));
  _shots.Add(_signals.On<signals::SignalPlayerHits>([this](const auto&) { OnHit(); }));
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
  // The exchange gives the old flag, so a change from one target to another does not restart the
  // motion.
  if (std::exchange(_hasTarget, true)) return;
  Play(AimTo(1, Breath));
}

void WeaponCrosshairHandler::OnTargetRemoved(ecs::GameEntity&) {
  if (!std::exchange(_hasTarget, false)) return;
  Play(AimTo(0.2f, Breath));
}

void WeaponCrosshairHandler::OnShoot() {
  // A shot over a target opens the marks slightly, to 0.8, and otherwise fully, to 0.
  Play(AimTo(_hasTarget ? 0.8f : 0, 0.15f));
}

void WeaponCrosshairHandler::OnHit() {
  engine::canvas::Group& marks = *_view->InteractCrosshair->HitIndicatorGroup;
  // Quick hits restart the flash, or two fades would write the same opacity.
  _hit.Kill();
  Sequence flash;
  flash.Append(FadeTo(marks, 1, 0.15f)).Append(FadeTo(marks, 0, 0.3f));
  _hit = _tweens.Play(flash);
}

Tween WeaponCrosshairHandler::AimTo(float aim, float seconds) const {
  InteractLinkableCrosshair& crosshair = *_view->InteractCrosshair;
  // The present aim is read through a getter, so a motion that was cut short continues from there
  // without a jump.
  return engine::tween::ChangeTo([&crosshair] { return crosshair.Aim(); },
                                 [&crosshair](float now) { crosshair.SetAim(now); }, aim, seconds)
      .For(crosshair);
}

void WeaponCrosshairHandler::Play(Tween change) {
  // Two motions at once would both write the aim.
  _aim.Kill();
  _aim = _tweens.Play(change.OnComplete([this] { Breathe(); }));
}

void WeaponCrosshairHandler::Breathe() {
  Sequence breath;
  // With a target the aim swings between 0.6 and 1, without one between 0.6 and 0.2. Each round
  // takes 2 + 2 = 4 seconds.
  breath.Append(AimTo(0.6f, Breath)).Append(AimTo(_hasTarget ? 1 : 0.2f, Breath));
  Play(breath);
}

}  // namespace ui::hud
