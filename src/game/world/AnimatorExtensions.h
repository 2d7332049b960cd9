#pragma once

#include "engine/animation/Animator.h"
#include "engine/tween/Tweens.h"

// Things that happen to an animated shape later. They end with it, without effect.
namespace game::world {

// Counted in the time by which the shape moves, so that a blow lands when it is seen to.
inline engine::tween::Tween DoDelay(engine::tween::Tweens& tweens,
                                    const engine::animation::Animator& animator, float delay,
                                    std::function<void()> onComplete) {
  return tweens.Play(engine::tween::Delay(delay, std::move(onComplete)).For(animator).InWorldTime());
}

inline engine::tween::Tween DoFloat(engine::tween::Tweens& tweens, engine::animation::Animator& animator,
                                    engine::animation::Animator::ParameterId id, float endValue,
                                    float duration) {
  return tweens.Play(engine::tween::ChangeTo([&animator, id] { return animator.Number(id); },
                                             [&animator, id](float value) { animator.SetNumber(id, value); },
                                             endValue, duration)
                         .For(animator));
}

}  // namespace game::world
