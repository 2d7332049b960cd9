/*
 * Keeps work in a map ordered by due time, from which each thread takes the earliest entry once it
 * is due and runs it without the lock. Adding and finishing work signal the same condition, which
 * wakes idle threads as well as a waiting Finish.
 */
#include "engine/threads/ThreadPool.h"

#include "engine/base/Guard.h"

namespace engine::threads {
namespace {

auto After(double seconds) {
  using Clock = std::chrono::steady_clock;
  return Clock::now() + std::chrono::duration_cast<Clock::duration>(std::chrono::duration<double>(seconds));
}

}  // namespace

ThreadPool::ThreadPool(int threads) {
  for (int i = 0; i < threads; ++i)
    _threads.emplace_back([this](const std::stop_token& stop) { Serve(stop); });
}

ThreadPool::~ThreadPool() {
  // All are asked to stop before the vector joins them one by one, so they wind down side by side.
  for (std::jthread& thread : _threads) thread.request_stop();
}

void ThreadPool::RunAfter(double seconds, std::function<void()> work) {
  {
    const std::lock_guard lock(_lock);
    _waiting.emplace(After(seconds), std::move(work));
  }
  _changed.notify_all();
}

void ThreadPool::Serve(const std::stop_token& stop) {
  std::unique_lock lock(_lock);
  while (!stop.stop_requested()) {
    if (_waiting.empty()) {
      _changed.wait(lock, stop, [this] { return !_waiting.empty(); });
    } else if (const Moment due = _waiting.begin()->first; due > std::chrono::steady_clock::now()) {
      // Wakes early when something due sooner arrives: while it waits for a job 5 seconds away, a
      // new one due in 1 second ends the wait.
      _changed.wait_until(lock, stop, due, [&] { return _waiting.empty() || _waiting.begin()->first < due; });
    } else {
      auto work = _waiting.extract(_waiting.begin());
      ++_running;
      lock.unlock();
      RunGuarded("Work in the pool", work.mapped());
      work = {};  // destroyed before Finish can see that the work is done
      lock.lock();
      --_running;
      _changed.notify_all();
    }
  }
}

bool ThreadPool::IsIdle() const {
  return _running == 0 && (_waiting.empty() || _waiting.begin()->first > std::chrono::steady_clock::now());
}

bool ThreadPool::Finish(double seconds) {
  std::unique_lock lock(_lock);
  return _changed.wait_until(lock, After(seconds), [this] { return IsIdle(); });
}

}  // namespace engine::threads
