/*
 * Moves a tween along its time. StepTo turns the clock into time since the start, and GoTo begins
 * the tween once, shows the eased fraction and completes it. A timeline drives its parts through
 * the same GoTo, with times relative to their places on the line.
 */
#include "engine/tween/Course.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/base/Errors.h"
#include "engine/base/Maths.h"

namespace engine::tween {

void Tween::Course::BelongTo(scene::Ref<const scene::Mortal> target) {
  _hasTarget = true;
  _target = std::move(target);
}

void Tween::Course::Start(double now) {
  if (_stage != Stage::Described) throw ArgumentError("A tween can be played only once.");
  _stage = Stage::Playing;
  _start = now;
}

void Tween::Course::StepTo(double now) {
  const auto time = static_cast<float>(now - _start);
  GoTo(time);
  if (!_atItsEnd || HasEnded()) return;
  if (!IsForever) return End();
  // What ran over counts for the next round: with Seconds 2, a start at 10 and a step at 12.5, the
  // new start is 12 and a quarter of the time has passed.
  _start = now - (Seconds > 0 ? std::fmod(time, Seconds) : 0);
  GoBack();
  if (now > _start) GoTo(static_cast<float>(now - _start));
}

void Tween::Course::GoTo(float time) {
  if (_atItsEnd || HasEnded()) return;
  if (!std::exchange(_hasBegun, true)) Begin();
  _atItsEnd = time >= Seconds;
  // With Seconds 0, a time of 0 is already the end, so nothing is divided by zero.
  Show(_atItsEnd ? 1 : Ease(time / Seconds));
  if (_atItsEnd && !IsForever && !HasEnded() && Completed) Completed();
}

void Tween::Course::GoBack() {
  if (!_hasBegun) return;
  _atItsEnd = false;
  ShowBeginning();
}

void Tween::Course::End() {
  if (HasEnded()) return;
  _stage = Stage::Ended;
  EndParts();
}

void Tween::Timeline::Insert(float at, const Tween& tween) {
  if (!tween._course) return;
  Course& part = *tween._course;
  if (part.IsForever) throw ArgumentError("A sequence can't hold a tween without an end.");
  // Marks the tween as taken, so that it can't be played or inserted a second time.
  part.Start(0);
  if (!HasTarget() && part.HasTarget()) BelongTo(part.Target());
  // Parts with the same time keep the order in which they were inserted.
  const auto after = std::upper_bound(_parts.begin(), _parts.end(), at,
                                      [](float time, const Part& one) { return time < one.At; });
  _parts.insert(after, {at, tween._course});
  Seconds = std::max(Seconds, at + part.Seconds);
}

void Tween::Timeline::Show(float fraction) {
  const float time = Clamp01(fraction) * Seconds;
  for (std::size_t i = 0; i < _parts.size() && !HasEnded(); ++i) {
    const auto [at, part] = _parts[i];
    if (time < at) break;
    // Rounding must not leave the last part a hair before its end.
    if (!part->IsOrphaned()) part->GoTo(fraction >= 1 ? part->Seconds : time - at);
  }
}

void Tween::Timeline::ShowBeginning() {
  // Backwards, so that where several parts change one value, the earliest has the last word.
  for (auto part = _parts.rbegin(); part != _parts.rend(); ++part)
    if (!part->Child->IsOrphaned()) part->Child->GoBack();
}

void Tween::Timeline::EndParts() {
  for (const Part& part : _parts) part.Child->End();
}

}  // namespace engine::tween
