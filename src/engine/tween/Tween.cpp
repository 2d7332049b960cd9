/*
 * Lets a tween be described by chained calls that write into its shared course, so a change
 * through one copy of the handle holds for the others. A Sequence is a handle whose course is a
 * timeline, and its other calls come down to Insert at a computed time.
 */
#include "engine/tween/Tween.h"

#include "engine/tween/Course.h"

namespace engine::tween {

// Like the other setters, needs a handle that has a course; a default Tween has none.
Tween& Tween::With(Ease ease) {
  _course->Ease = ease;
  return *this;
}

Tween& Tween::For(const scene::Mortal& target) {
  _course->BelongTo(&target);
  return *this;
}

Tween& Tween::InWorldTime() {
  _course->IsInWorldTime = true;
  return *this;
}

Tween& Tween::Forever() {
  _course->IsForever = true;
  return *this;
}

Tween& Tween::OnComplete(std::function<void()> run) {
  _course->Completed = std::move(run);
  return *this;
}

bool Tween::IsPlaying() const {
  return _course && _course->IsPlaying();
}

void Tween::Kill(Stop stop) {
  if (!IsPlaying()) return;
  const auto course = _course;  // its callbacks may let go of this handle
  if (stop == Stop::AtItsEnd && !course->IsForever && !course->IsOrphaned()) course->GoTo(course->Seconds);
  // GoTo leaves the stage at playing, so the course must still be ended; End itself doesn't call
  // Completed.
  course->End();
}

Sequence::Sequence() : Tween(std::make_shared<Timeline>()) {}

Tween::Timeline& Sequence::Line() {
  return static_cast<Timeline&>(*_course);
}

Sequence& Sequence::Insert(float at, const Tween& tween) {
  Line().Insert(at, tween);
  return *this;
}

Sequence& Sequence::Append(const Tween& tween) {
  // Noted before Insert lengthens the line: after a first tween of 2 seconds, the next one starts
  // at 2, and a Join after it starts at 2 as well.
  Line().LastAppended = Line().Seconds;
  return Insert(Line().Seconds, tween);
}

Sequence& Sequence::Join(const Tween& tween) {
  return Insert(Line().LastAppended, tween);
}

Sequence& Sequence::Wait(float seconds) {
  // The pause counts as appended, so a Join after it starts together with the pause.
  return Append(Delay(seconds, {}));
}

Sequence& Sequence::Call(std::function<void()> run) {
  return Append(Delay(0, std::move(run)));
}

Tween Change(float seconds, std::function<void(float)> show, std::function<void()> begin) {
  struct Simple : Tween::Course {
    void Begin() override {
      if (AtBegin) AtBegin();
    }
    void Show(float fraction) override {
      if (AtStep) AtStep(fraction);
    }
    std::function<void()> AtBegin;
    std::function<void(float)> AtStep;
  };
  auto course = std::make_shared<Simple>();
  course->Seconds = seconds;
  course->AtStep = std::move(show);
  course->AtBegin = std::move(begin);
  return Tween(std::move(course));
}

Tween Delay(float seconds, std::function<void()> run) {
  return Change(seconds, {}).OnComplete(std::move(run));
}

}  // namespace engine::tween
