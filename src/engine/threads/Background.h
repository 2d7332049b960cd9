#pragma once

#include <atomic>
#include <exception>
#include <functional>
#include <list>
#include <memory>
#include <optional>
#include <thread>
#include <type_traits>
#include <utility>

namespace engine::threads {

// Work that would stall a frame. Each call gets a thread of its own, which gives way to the frame's threads.
// All calls are made on the main thread.
class Background {
 public:
  Background() = default;
  Background(const Background&) = delete;
  // Waits for the jobs that run, and drops their results.
  ~Background();

  using Failed = std::function<void(std::exception_ptr)>;

  // `work` starts in the next frame. Once it has ended, `then` gets its result on the main thread, or
  // `failed` gets what it threw; without `failed` that is logged.
  template <class Work, class Then>
  void Run(Work work, Then then, Failed failed = {}) {
    using Result = std::invoke_result_t<Work&>;
    if constexpr (std::is_void_v<Result>) {
      Add(std::move(work), std::move(then), std::move(failed));
    } else {
      const auto result = std::make_shared<std::optional<Result>>();
      Add([result, work = std::move(work)]() mutable { *result = work(); },
          [result, then = std::move(then)]() mutable { then(std::move(**result)); }, std::move(failed));
    }
  }

  // Once a frame, also while the game is paused.
  void Poll();

  // Polls until no job is left, also those that results add. False when that takes longer. For the end of a
  // game, before the objects that wait for results are destroyed; a result may call it, too.
  bool Finish(double seconds);

 private:
  struct Job {
    std::function<void()> Work;
    std::function<void()> Then;
    Background::Failed Failed;
    std::exception_ptr Error;
    std::thread Thread;
    std::atomic<bool> Complete = false;
  };

  void Add(std::function<void()> work, std::function<void()> then, Failed failed);
  void Start(Job& job);

  std::list<Job> _jobs;
};

}  // namespace engine::threads
