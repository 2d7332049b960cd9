#include "engine/frame/RealTimePace.h"

#include <chrono>
#include <thread>

namespace engine::frame {
namespace {

using Time = std::chrono::steady_clock;

RealTimePace::Watch SystemWatch() {
  return {[] { return std::chrono::duration<double>(Time::now().time_since_epoch()).count(); },
          [](double moment) {
            std::this_thread::sleep_until(Time::time_point(
                std::chrono::duration_cast<Time::duration>(std::chrono::duration<double>(moment))));
          }};
}

}  // namespace

RealTimePace::RealTimePace() : RealTimePace(SystemWatch()) {}
RealTimePace::RealTimePace(Watch watch) : _watch(std::move(watch)), _beat(_watch.Now()) {}

double RealTimePace::WaitForFrame() {
  const double next = _beat + Clock::FixedStep;
  const double now = _watch.Now();
  if (now > next + Clock::FixedStep / 2) {  // too late to keep the beat: begin a new one
    const double since = now - _beat;
    _beat = now;
    return since;
  }
  _watch.SleepUntil(next);
  _beat = next;
  return Clock::FixedStep;
}

}  // namespace engine::frame
