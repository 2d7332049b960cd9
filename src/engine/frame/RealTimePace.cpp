#include "engine/frame/RealTimePace.h"

#include <chrono>
#include <ctime>
#include <thread>
#include <utility>

namespace engine::frame {
namespace {

// Counts on while the machine sleeps, so that the game's calendar is right when it wakes.
double Now() {
  timespec now{};
  clock_gettime(CLOCK_BOOTTIME, &now);
  return static_cast<double>(now.tv_sec) + static_cast<double>(now.tv_nsec) * 1e-9;
}

void SleepUntil(double moment) {
  for (double left = moment - Now(); left > 0; left = moment - Now())
    std::this_thread::sleep_for(std::chrono::duration<double>(left));
}

}  // namespace

RealTimePace::RealTimePace() : RealTimePace({Now, SleepUntil}) {}
RealTimePace::RealTimePace(Watch watch) : _watch(std::move(watch)), _beat(_watch.Now()) {}

double RealTimePace::WaitForFrame() {
  const double next = _beat + Clock::FixedStep;
  const double now = _watch.Now();
  if (now - next > Clock::FixedStep / 2) return now - std::exchange(_beat, now);
  if (now < next) _watch.SleepUntil(next);
  _beat = next;
  return Clock::FixedStep;
}

}  // namespace engine::frame
