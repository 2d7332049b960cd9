#include "engine/threads/Background.h"

#include <sys/resource.h>
#include <unistd.h>

#include <chrono>
#include <system_error>

#include "engine/base/Guard.h"

namespace engine::threads {
namespace {

// Half way down: at the very bottom, or as an idle thread, it would starve on a busy machine.
constexpr int Niceness = 10;

}  // namespace

Background::~Background() {
  for (Job& job : _jobs)
    if (job.Thread.joinable()) job.Thread.join();
}

void Background::Add(std::function<void()> work, std::function<void()> then, Failed failed,
                     std::string order) {
  Job& job = _jobs.emplace_back();
  job.Work = std::move(work);
  job.Then = std::move(then);
  job.Failed = std::move(failed);
  job.Order = std::move(order);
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
    run();  // no thread to be had: a stalled frame is better than a lost save
  }
}

bool Background::HasItsTurn(const Job& job) const {
  if (job.Order.empty()) return true;
  for (const Job& earlier : _jobs)
    if (earlier.Order == job.Order) return &earlier == &job;
  return true;
}

void Background::Poll() {
  auto job = _jobs.begin();
  for (auto left = _jobs.size(); left > 0; --left) {  // what is added meanwhile waits for the next frame
    if (!job->Thread.joinable() && !job->Complete && HasItsTurn(*job)) Start(*job);
    if (!job->Complete.load(std::memory_order_acquire)) {
      ++job;
      continue;
    }
    if (job->Thread.joinable()) job->Thread.join();
    const auto then = std::move(job->Then);
    const auto failed = std::move(job->Failed);
    const auto error = std::move(job->Error);
    job = _jobs.erase(job);  // first, since what follows may hand over new work or wait for all of it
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
