#pragma once

#include <condition_variable>
#include <functional>
#include <mutex>
#include <optional>
#include <string>
#include <thread>
#include <vector>

#include "engine/files/FileName.h"

namespace engine::files {

// A file that is to be written.
struct NewFile {
  FileName Name;
  std::string Content;
  std::function<std::string()> MakeContent = {};  // instead, called on the writing thread
  std::optional<FileName> Before = {};            // keeps what the file held until then
};

// Writes files on a thread of its own. What could not be written is tried again together with what comes
// next, and once more at the end.
class WriteQueue {
 public:
  // Writes all of these files, or none; then the answer is false.
  using Writer = std::function<bool(const std::vector<NewFile>&)>;

  explicit WriteQueue(Writer write);
  ~WriteQueue();  // first writes what is left
  WriteQueue(const WriteQueue&) = delete;

  void Add(NewFile file);

  // From now on files only gather, until AddLast writes them all together with its own. Calls may be nested.
  void BeginGathering();
  void AddLast(NewFile file);
  void EndGathering();  // writes what is left

  // Returns when this file is no longer being written: its newest content if that has not been written yet,
  // else nothing.
  std::optional<std::string> WaitFor(FileName name);
  // The same, but what has not been written is dropped.
  void Forget(FileName name);
  void WaitForAll();  // but for those that gather

 private:
  using Files = std::vector<NewFile>;

  void Gather(NewFile file);
  void WriteGathered();
  std::unique_lock<std::mutex> LockWhenWritten(FileName name);
  void Serve(const std::stop_token& stop);

  const Writer _write;
  std::mutex _lock;
  std::condition_variable_any _changed;
  Files _gathered;  // the newest; each file is in a list once
  Files _next;      // to be written as soon as possible
  Files _writing;
  int _gatherings = 0;
  std::jthread _thread;
};

}  // namespace engine::files
