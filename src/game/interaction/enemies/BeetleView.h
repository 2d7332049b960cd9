/*
 * Feeds the animator the beetle's speed in its own frame of reference and the pace of its feet in
 * a turn, on top of what AAiView does.
 */
#pragma once

#include "game/interaction/enemies/AAiView.h"

namespace game::interaction {

class BeetleView : public AAiView {
 public:
  BeetleView(const engine::Clock& clock, IBacklightService& backlightService,
             world::IRayCastProvider& rayCastProvider, engine::tween::Tweens& tweens, engine::Random& random)
      : AAiView(backlightService, rayCastProvider, tweens, random), _clock(clock) {}

  void OnLateUpdate() override;
  void OnDead(ecs::GameEntity& beetle) override;

 protected:
  ParameterId ChooseAttack() override;

 private:
  float StepsToTurn();

  const engine::Clock& _clock;
  // Where it faced at the last call of StepsToTurn, which measures the turn from there.
  engine::Vector3 _lookedTo;
};

}  // namespace game::interaction
