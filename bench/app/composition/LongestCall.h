#pragma once

#include <algorithm>
#include <ctime>

namespace app {

// Measures work, not waiting: what other programs do meanwhile does not count.
class LongestCall {
 public:
  template <class Call>
  void Time(Call call) {
    const double before = Worked();
    call();
    _milliseconds = std::max(_milliseconds, Worked() - before);
  }
  double Milliseconds() const { return _milliseconds; }

 private:
  static double Worked() {
    timespec time;
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return static_cast<double>(time.tv_sec) * 1e3 + static_cast<double>(time.tv_nsec) / 1e6;
  }

  double _milliseconds = 0;
};

}  // namespace app
