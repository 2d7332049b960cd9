#pragma once

#include <array>
#include <atomic>
#include <mutex>
#include <optional>
#include <string>

#include "engine/files/DataFolder.h"

namespace persistence {

// The newest save, the one before it, and the one with which the game last started well. Whenever the program
// is killed, one of the first two is whole; the third helps when a fault of the game itself is in both. Saves
// are written by threads of their own, which may overtake each other.
class SaveFiles {
 public:
  SaveFiles(engine::files::DataFolder& folder, engine::files::FileName name)
      : _folder(folder), _new(name.With(".new")), _names{name, name.With(".old"), name.With(".start")} {}

  // For the next save. Only the save with the highest number counts.
  int NextNumber() { return ++_lastNumber; }
  // Returns when the save is on the disk, a newer one has come, or it has failed: DataFolder then knows.
  void Write(int number, std::string_view content);

  // The newest one that is left.
  std::optional<std::string> Read();
  // What was read last cannot be used: it is kept under another name.
  void SetAside(std::string_view why);
  // The game has started well with what was read last. When something was left out, the next save will lack
  // it, so a copy is kept.
  void Approve(std::string_view leftOut);
  // Saves that are still on their way are dropped.
  void Remove();

 private:
  engine::files::DataFolder& _folder;
  const engine::files::FileName _new;
  const std::array<engine::files::FileName, 3> _names;  // in the order in which they are tried

  std::atomic<int> _lastNumber = 0;
  std::atomic<int> _newest = 0;  // of those that are ready to be written
  std::mutex _files;             // locked while files are read or changed
  std::size_t _next = 0;         // to be read: what could not be set aside is not read again
};

}  // namespace persistence
