#pragma once

#include <functional>

#include "engine/animation/Animator.h"
#include "engine/tween/Tweens.h"

namespace game::interaction {

// Calls back when an attack lands: at a given share of the motion, unless that is interrupted before.
class AttackState {
 public:
  AttackState(engine::animation::Animator& animator, engine::tween::Tweens& tweens);

  // Sets the callbacks for all attacks from now on. The time is a share of the motion's length.
  void DoAfter(float normalizedTime, std::function<void()> onAttack, std::function<void()> onExit);
  // Plays it as soon as the animator can: a roar or a flinch may have to end first.
  void Begin(engine::animation::Animator::ParameterId trigger) { _trigger = trigger; }
  void Forget() { _trigger.reset(); }
  void Update();  // each frame

 private:
  void OnStateEnter(const engine::animation::State& state);
  void OnStateExit();

  engine::animation::Animator& _animator;
  engine::tween::Tweens& _tweens;
  std::optional<engine::animation::Animator::ParameterId> _trigger;
  float _normalizedTime = 0;
  std::function<void()> _onAttack;
  std::function<void()> _onExit;
  engine::tween::Tween _hit;
  engine::Subscription _states;
};

}  // namespace game::interaction
