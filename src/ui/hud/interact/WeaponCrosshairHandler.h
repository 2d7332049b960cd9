/*
 * Target events of the player and signals for shots and hits drive the crosshair of one view.
 * Initialize must come first, as it sets the view and subscribes to both sources. Whether there is
 * a target decides how far the marks open and close.
 */
#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/game/Target.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Subscriptions.h"
#include "engine/tween/Tweens.h"
#include "ui/hud/IWeaponCrosshairHandler.h"
#include "ui/hud/interact/InteractView.h"

namespace ui::hud {

// Moves the marks of the crosshair: slowly to and fro, inwards over a target, outwards after a shot.
class WeaponCrosshairHandler : public IWeaponCrosshairHandler,
                               public ecs::game::ITargetListener,
                               public ecs::game::ITargetRemovedListener {
 public:
  WeaponCrosshairHandler(ecs::GameContext& game, engine::tween::Tweens& tweens,
                         engine::compose::SignalBus& signals)
      : _game(game), _tweens(tweens), _signals(signals) {}

  // A later call replaces the view and the subscriptions. The view must outlive the motions, which
  // hold a reference to its crosshair.
  void Initialize(InteractView& view) override;
  void OnShoot() override;
  void OnHit() override;

  // The uid is not used; it matters just that there is a target.
  void OnTarget(ecs::GameEntity& player, ecs::Uid targetUid) override;
  void OnTargetRemoved(ecs::GameEntity& player) override;

 private:
  // Builds a motion without starting it, so that Play can run it alone or Breathe can put two in a
  // row.
  engine::tween::Tween AimTo(float aim, float seconds) const;
  void Play(engine::tween::Tween change);  // ends the one before
  void Breathe();

  ecs::GameContext& _game;
  engine::tween::Tweens& _tweens;
  engine::compose::SignalBus& _signals;
  InteractView* _view = nullptr;
  // Kept here to tell a first target from a change of target, and for the aim after a shot.
  bool _hasTarget = false;
  engine::tween::Tween _aim;
  // Apart from the motion of the aim, so a hit does not interrupt it.
  engine::tween::Tween _hit;
  engine::streams::Subscriptions _target;
  engine::streams::Subscriptions _shots;
};

}  // namespace ui::hud
