#pragma once

#include <filesystem>
#include <mutex>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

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

  // False while something could not be written the last time.
  bool CanSave() const;

  bool Exists(FileName name);
  // What was last written, also when the disk did not take it. Empty when there is no such file. One that is
  // empty, too large or cannot be read is set aside first.
  std::optional<std::string> Read(FileName name);
  // Writes it on another thread, so that no frame waits for the disk. All other calls for this file wait
  // until it is written, and so does the end of the program. When that fails, the old file is untouched.
  void WriteSoon(FileName name, std::string content) { _queue.Add({name, std::move(content)}); }
  // Returns when all of these are written.
  void Finish() { _queue.WaitForAll(); }

  // For files that tell of the same things. From BeginGathering on, what WriteSoon gets only waits, until
  // WriteAllSoon puts all of it on the disk together with one more file. When the program is killed or the
  // disk is full, either all of these files are new, or none.
  void BeginGathering() { _queue.BeginGathering(); }
  void WriteAllSoon(NewFile last) { _queue.AddLast(std::move(last)); }
  void EndGathering() { _queue.EndGathering(); }

  // What cannot be deleted, as a folder with something in it, is set aside. False when it is still there.
  bool Delete(FileName name);
  // Keeps a second copy of a file under another name, in place of an older one there.
  void Keep(FileName name, FileName copy);

  // Keeps a damaged file, or a folder that is in the way, under another name. The log says why.
  enum class Original { Goes, Stays };
  void SetAside(FileName name, std::string_view why, Original original = Original::Goes);

  // What the player should hear, once.
  struct Damage {
    FileName Name;
    DataFolder::Original Original;
  };
  std::vector<Damage> TakeDamages();  // what SetAside was called for since the last time

  std::filesystem::path PathOf(FileName name) const { return _folder / name.Text(); }

 private:
  void FinishLastWrite();
  void ForgetPending();
  // These do not wait for the queue, whose thread calls them.
  bool WriteNow(const std::vector<NewFile>& files);
  void Replace(const std::filesystem::path& path, const std::filesystem::path& by);
  void Flush();
  void SetAsideNow(const std::filesystem::path& path, std::string_view why, Original original);
  void ReportFailure(const std::string& what, int code);

  const std::filesystem::path _folder;
  mutable std::mutex _troubles;  // locked while the next two are used
  std::optional<int> _failure;   // the error of the last write
  std::vector<Damage> _damages;
  WriteQueue _queue{[this](const std::vector<NewFile>& files) { return WriteNow(files); }};
};

}  // namespace engine::files
