#pragma once

#include <chrono>
#include <condition_variable>
#include <functional>
#include <map>
#include <mutex>
#include <stop_token>
#include <thread>
#include <vector>

namespace engine::threads {

// A few threads for small jobs that may wait, such as requests. A job must own all that it uses, since the
// object that added it may be gone when it runs. Any thread may add jobs.
class ThreadPool {
 public:
  explicit ThreadPool(int threads = 4);
  // Drops what has not begun and waits for the rest.
  ~ThreadPool();

  void Run(std::function<void()> work) { RunAfter(0, std::move(work)); }
  void RunAfter(double seconds, std::function<void()> work);

  // At the end of the program: gives the last work that is due a little time.
  bool Finish(double seconds);

 private:
  using Moment = std::chrono::steady_clock::time_point;

  void Serve(const std::stop_token& stop);
  bool IsIdle() const;

  std::mutex _lock;
  std::condition_variable_any _changed;
  std::multimap<Moment, std::function<void()>> _waiting;
  int _running = 0;
  std::vector<std::jthread> _threads;  // last, so that they end first
};

}  // namespace engine::threads
