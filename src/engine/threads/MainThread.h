#pragma once

#include <functional>
#include <mutex>
#include <vector>

namespace engine::threads {

// Calls that other threads want to have made on the main thread. Must outlive those threads.
class MainThread {
 public:
  void Post(std::function<void()> action);
  // Once a frame, also while the game is paused: runs what was posted so far, in that order.
  void Poll();

 private:
  std::mutex _lock;
  std::vector<std::function<void()>> _posted;
};

}  // namespace engine::threads
