#pragma once

#include <atomic>
#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

#include "engine/files/FileName.h"
#include "engine/files/WriteQueue.h"

namespace engine::files {

// Where a desktop keeps a program's data: $XDG_DATA_HOME, else ~/.local/share.
std::filesystem::path DesktopDataFolder(std::string_view program);

// All files that the program writes are in here. Any thread may use it, as long as no two write the same file
// at once.
class DataFolder {
 public:
  // Larger files are damaged: nothing that the game writes comes near.
  static constexpr std::size_t LargestFile = 64 << 20;

  // Makes the folder. When nothing can be written there, the log says so once; then reading still works, and
  // what should be saved is lost.
  explicit DataFolder(std::filesystem::path folder);

  // False after a failed write, until the next one that succeeds.
  bool CanSave() const { return _reported == 0; }

  bool Exists(FileName name);
  // Empty when there is no such file. One that is empty, too large or cannot be read is set aside first.
  std::optional<std::string> Read(FileName name);
  // The new content is complete and on the disk, or the old file is untouched and the answer is false.
  bool Write(FileName name, std::string_view content);
  // The same on another thread, after the earlier ones, so that no frame waits for the disk. All other calls
  // for this file wait until it is written, and so does the end of the program.
  void WriteSoon(FileName name, std::string content) { _queue.Add(name, std::move(content)); }
  // Returns when all of these are written.
  void Finish() { _queue.WaitForAll(); }

  // Without a file `from` nothing happens. Throws when `to` exists already or the move fails.
  void Move(FileName from, FileName to);
  bool Delete(FileName name);
  // Keeps a second copy of a file under another name, in place of an older one there.
  void Keep(FileName name, FileName copy);

  // Keeps a damaged file, or a folder that is in the way, under another name. The log says why.
  enum class Original { Goes, Stays };
  void SetAside(FileName name, std::string_view why, Original original = Original::Goes);

  int CountSetAside() const { return _setAside; }

  std::filesystem::path PathOf(FileName name) const { return _folder / name.Text(); }

 private:
  // These do not wait for the queue, whose thread calls them.
  bool WriteNow(FileName name, std::string_view content);
  void SetAsideNow(FileName name, std::string_view why, Original original);
  void ReportFailure(const std::string& what, int code);

  const std::filesystem::path _folder;
  std::atomic<int> _reported = 0;  // the last error, so that a full disk is not told every five seconds
  std::atomic<int> _setAside = 0;
  WriteQueue _queue{[this](FileName name, std::string_view content) { return WriteNow(name, content); }};
};

}  // namespace engine::files
