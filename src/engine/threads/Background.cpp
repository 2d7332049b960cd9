#include "engine/threads/Background.h"

#include <sys/resource.h>
#include <unistd.h>

#include <algorithm>
#include <chrono>
#include <system_error>

#include "engine/base/Guard.h"

namespace engine::threads {
namespace {

// Lower than the frame's threads. With the lowest priority a job would starve on a busy machine.
constexpr int Niceness = 10;

}  // namespace

Background::~Background() {
  for (Job& job : _jobs)
    if (job.Thread.joinable()) job.Thread.join();
}

void Background::Add(std::function<void()> work, std::function<void()> then, Failed failed) {
  Job& job = _jobs.emplace_back();
  job.Work = std::move(work);
  job.Then = std::move(then);
  job.Failed = std::move(failed);
}

void Background::Start(Job& job) {
  const auto run = [&job] {
    try {
      job.Work();
    } catch (...) {
      job.Error = std::current_exception();
    }
    job.Complete.store(true, std::memory_order_release);
  };
  try {
    job.Thread = std::thread([run] {
      ::setpriority(PRIO_PROCESS, static_cast<id_t>(::gettid()), Niceness);
      run();
    });
  } catch (const std::system_error&) {
    run();  // the system has no thread left: a stalled frame is better than a lost save
  }
}

void Background::Poll() {
  for (Job& job : _jobs)
    if (!job.Thread.joinable() && !job.Complete) Start(job);

  // A result may add jobs, poll again or finish them all, so every round begins anew at the front.
  for (auto rounds = _jobs.size(); rounds > 0; --rounds) {
    const auto job = std::ranges::find_if(
        _jobs, [](const Job& one) { return one.Complete.load(std::memory_order_acquire); });
    if (job == _jobs.end()) return;
    if (job->Thread.joinable()) job->Thread.join();
    const auto then = std::move(job->Then);
    const auto failed = std::move(job->Failed);
    const auto error = std::move(job->Error);
    _jobs.erase(job);
    RunGuarded("Work in the background", [&] {
      if (!error)
        then();
      else if (failed)
        failed(error);
      else
        std::rethrow_exception(error);
    });
  }
}

bool Background::Finish(double seconds) {
  const auto limit = std::chrono::steady_clock::now() + std::chrono::duration<double>(seconds);
  while (!_jobs.empty()) {
    if (std::chrono::steady_clock::now() > limit) return false;
    Poll();
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
  }
  return true;
}

}  // namespace engine::threads
