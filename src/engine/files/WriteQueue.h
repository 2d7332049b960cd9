#pragma once

#include <condition_variable>
#include <functional>
#include <list>
#include <mutex>
#include <optional>
#include <stop_token>
#include <string>
#include <string_view>
#include <thread>

#include "engine/files/FileName.h"

namespace engine::files {

// Writes files on a thread of its own, one after another, in the order of the calls. A file that cannot be
// written is tried again together with the next one, and once more at the end.
class WriteQueue {
 public:
  // False when it failed.
  using Writer = std::function<bool(FileName, std::string_view)>;

  explicit WriteQueue(Writer write);
  ~WriteQueue();  // first writes what is left
  WriteQueue(const WriteQueue&) = delete;

  void Add(FileName name, std::string content);
  void TryAgain();  // what could not be written

  // Returns when this file is no longer being written: nothing, or the newest content if it could not be
  // written. The older file is then still in its place.
  std::optional<std::string> WaitFor(FileName name);
  // The same, but what could not be written is dropped.
  void Forget(FileName name);
  void WaitForAll();

 private:
  struct File {
    FileName Name;
    std::string Content;
  };

  std::unique_lock<std::mutex> LockWhenWritten(FileName name);
  void Serve(const std::stop_token& stop);
  bool IsWaiting(FileName name) const;

  const Writer _write;
  std::mutex _lock;
  std::condition_variable_any _changed;
  std::list<File> _waiting;  // the first is being written
  std::list<File> _failed;   // none of these has a newer one in _waiting
  std::jthread _thread;
};

}  // namespace engine::files
