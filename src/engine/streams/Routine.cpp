/*
 * Runs a routine and those it awaits as a chain, with one Course in the outermost promise. Advance
 * resumes the innermost until a wait sets Waiting or the outermost ends. An error in a nested
 * routine is thrown again in the one that awaits it.
 */
#include "engine/streams/Routine.h"

namespace engine::streams {

bool Routine::Advance(double gameTime) {
  if (!_handle || _handle.done()) return false;
  auto& course = _handle.promise().Own;
  if (!course.Innermost) course.Innermost = _handle;
  course.Now = gameTime;
  if (gameTime < course.WakeAt) return true;

  for (course.Waiting = false; !course.Waiting;) {
    const Handle current = course.Innermost;
    current.resume();
    if (!current.done()) continue;
    if (current == _handle) {
      if (const auto error = std::exchange(current.promise().Error, nullptr)) std::rethrow_exception(error);
      return false;
    }
    course.Innermost = current.promise().Outer;  // which goes on in this same frame
  }
  return true;
}

std::suspend_always Routine::promise_type::await_transform(NextFrame) {
  Shared->Waiting = true;
  return {};
}

std::suspend_always Routine::promise_type::await_transform(Seconds seconds) {
  Shared->Waiting = true;
  // At Now 10, Seconds{2.5f} gives 12.5; the first Advance with that time or later goes on.
  Shared->WakeAt = Shared->Now + seconds.Count;
  return {};
}

Routine::Nested Routine::promise_type::await_transform(Routine nested) {
  return {std::move(nested)};
}

void Routine::Nested::await_suspend(Handle outer) noexcept {
  auto& inner = Inner._handle.promise();
  inner.Shared = outer.promise().Shared;
  inner.Outer = outer;
  // Waiting stays false, so the loop in Advance starts the inner routine within the same call.
  inner.Shared->Innermost = Inner._handle;
}

void Routine::Nested::await_resume() const {
  if (const auto error = Inner._handle.promise().Error) std::rethrow_exception(error);
}

}  // namespace engine::streams
