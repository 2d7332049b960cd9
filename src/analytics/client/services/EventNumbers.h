#pragma once

#include <map>
#include <mutex>
#include <string>

namespace analytics::client {

// Counts the events of each key within a session. For any thread.
class EventNumberInSameSessionHelper {
 public:
  // 1 for the first event of this key.
  int Next(const std::string& eventKey) {
    const std::lock_guard lock(_lock);
    return ++_numbers[eventKey];
  }
  void RemoveAllEvents() {
    const std::lock_guard lock(_lock);
    _numbers.clear();
  }

 private:
  std::mutex _lock;
  std::map<std::string, int> _numbers;
};

}  // namespace analytics::client
