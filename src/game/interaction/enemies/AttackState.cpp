/*
 * Turns a wish to attack into two callbacks. Update sets the trigger each frame until the animator
 * reports that a state of the kind Attack was entered; that starts a delay for the hit, and
 * leaving the state kills the delay and runs the exit callback.
 */
#include "game/interaction/enemies/AttackState.h"

#include "game/world/AnimatorExtensions.h"

namespace game::interaction {

using engine::animation::StateChange;
using engine::animation::StateEvent;

AttackState::AttackState(engine::animation::Animator& animator, engine::tween::Tweens& tweens)
    : _animator(animator), _tweens(tweens), _states(animator.OnState().On([this](const StateEvent& event) {
        if (event.Of.Kind != "Attack") return;
        if (event.Change == StateChange::Entered) OnStateEnter(event.Of);
        if (event.Change == StateChange::Left) OnStateExit();
      })) {}

void AttackState::DoAfter(float normalizedTime, std::function<void()> onAttack,
                          std::function<void()> onExit) {
  _normalizedTime = normalizedTime;
  _onAttack = std::move(onAttack);
  _onExit = std::move(onExit);
}

// The animator drops a trigger that it can't use in its current state, so the trigger is set again each
// frame.
void AttackState::Update() {
  if (_trigger) _animator.SetTrigger(*_trigger);
}

void AttackState::OnStateEnter(const engine::animation::State& state) {
  // The motion has begun; a trigger set any longer would ask for a second one.
  _trigger.reset();
  _hit = world::DoDelay(_tweens, _animator, state.Length * state.Speed * _normalizedTime, [this] {
    if (_onAttack) _onAttack();
  });
}

void AttackState::OnStateExit() {
  // Goes first: a motion left before its hit must not strike later.
  _hit.Kill();
  if (_onExit) _onExit();
}

}  // namespace game::interaction
