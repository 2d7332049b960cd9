#pragma once

#include <coroutine>
#include <exception>
#include <utility>

namespace engine::streams {

// co_await NextFrame{};     goes on in the next frame
// co_await Seconds{2.5f};   goes on when so much game time has passed
// co_await Other(...);      runs another routine first, and goes on in the frame in which that ends
struct NextFrame {};
struct Seconds {
  float Count = 0;
};

// Steps that take several frames, written as one function:
//
//   Routine Knock(Door& door) {
//     door.Hit();
//     co_await Seconds{0.5f};
//     door.Hit();
//   }
//
// Give it to Scheduler::Run, or call Advance once a frame. Take parameters by value, or be sure that they
// outlive the routine: its body runs long after the call.
class [[nodiscard]] Routine {
 public:
  struct promise_type;
  using Handle = std::coroutine_handle<promise_type>;

  Routine() = default;
  explicit Routine(Handle handle) : _handle(handle) {}
  Routine(Routine&& other) noexcept : _handle(std::exchange(other._handle, nullptr)) {}
  Routine& operator=(Routine&& other) noexcept {
    std::swap(_handle, other._handle);
    return *this;
  }
  ~Routine() {
    if (_handle) _handle.destroy();
  }

  // Runs on to the next wait. False when the routine has ended; what it throws comes out here.
  bool Advance(double gameTime);

 private:
  struct Nested;

  Handle _handle;
};

struct Routine::promise_type {
  // Shared by a routine and those it waits for; lives in the outermost.
  struct Course {
    Handle Innermost;
    double Now = 0;
    double WakeAt = 0;
    bool Waiting = false;
  };

  Routine get_return_object() { return Routine(Handle::from_promise(*this)); }
  std::suspend_always initial_suspend() noexcept { return {}; }
  std::suspend_always final_suspend() noexcept { return {}; }
  void return_void() {}
  void unhandled_exception() { Error = std::current_exception(); }

  std::suspend_always await_transform(NextFrame);
  std::suspend_always await_transform(Seconds seconds);
  Nested await_transform(Routine nested);

  Course Own;
  Course* Shared = &Own;
  Handle Outer;
  std::exception_ptr Error;
};

struct Routine::Nested {
  Routine Inner;
  bool await_ready() const noexcept { return false; }
  void await_suspend(Handle outer) noexcept;
  void await_resume() const;
};

}  // namespace engine::streams
