#pragma once

#include <functional>
#include <memory>

#include "engine/scene/Ref.h"
#include "engine/tween/Ease.h"

namespace engine::tween {

enum class Stop { WhereItIs, AtItsEnd };

// A change that takes time. Describe it, then let Tweens play it or put it into a Sequence; the same value is
// afterwards the handle by which it can be stopped.
//
//   _tweens.Play(FadeTo(*Group, 0, 0.3f).With(Ease::BackIn()).OnComplete([this] { Root->SetActive(false);
//   }));
class Tween {
 public:
  Tween() = default;  // nothing, which can be stopped at any time

  Tween& With(Ease ease);  // on a sequence it bends the whole timeline
  // Ends without effect when the target is destroyed, and can be stopped by the target.
  Tween& For(const scene::Mortal& target);
  Tween& InWorldTime();  // stands still while the world rests
  Tween& Forever();      // begins again each time, from the values of the first time
  Tween& OnComplete(std::function<void()> run);

  bool IsPlaying() const;
  // AtItsEnd: everything that was still to happen happens at once. An endless tween stops where it is.
  void Kill(Stop stop = Stop::WhereItIs);

 private:
  friend class Sequence;
  friend class Tweens;

  class Course;
  class Timeline;
  friend Tween Change(float, std::function<void(float)>, std::function<void()>);
  explicit Tween(std::shared_ptr<Course> course) : _course(std::move(course)) {}

  std::shared_ptr<Course> _course;
};

// Several changes on one timeline. Without a target of its own it belongs to the first target it is given.
class Sequence : public Tween {
 public:
  Sequence();
  Sequence& Append(const Tween& tween);  // after all that is there
  Sequence& Join(const Tween& tween);    // together with what was appended last
  Sequence& Insert(float at, const Tween& tween);
  Sequence& Wait(float seconds);
  Sequence& Call(std::function<void()> run);

 private:
  Timeline& Line();
};

// Calls `show` with the fraction of the way, 0 to 1, and `begin` before the first time.
Tween Change(float seconds, std::function<void(float fraction)> show, std::function<void()> begin = {});

Tween Delay(float seconds, std::function<void()> run);

// From what `get` answers when its turn comes; the last value that `set` receives is exactly `to`.
template <class Get, class Set, class T>
Tween ChangeTo(Get get, Set set, T to, float seconds) {
  const auto from = std::make_shared<T>(to);
  return Change(
      seconds, [=](float fraction) { set(T(*from * (1 - fraction) + to * fraction)); },
      [=] { *from = get(); });
}

}  // namespace engine::tween
