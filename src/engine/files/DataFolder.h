#pragma once

#include <atomic>
#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

#include "engine/files/FileName.h"

namespace engine::files {

// Where a desktop keeps a program's data: $XDG_DATA_HOME, else ~/.local/share.
std::filesystem::path DesktopDataFolder(std::string_view program);

// Everything that the program writes is in here. Any thread may use it, as long as no two write the same
// file at once.
class DataFolder {
 public:
  // Makes the folder. If nothing can be written there, one line of the log says so; everything still
  // works, and what should be saved is not.
  explicit DataFolder(std::filesystem::path folder);

  // False from a failure, which the log has told, until something is saved again.
  bool CanSave() const { return _reported == 0; }

  bool Exists(FileName name) const;
  // Empty when there is no such file. One that is empty or cannot be read is set aside first.
  std::optional<std::string> Read(FileName name);
  // The new content is complete and on the disk, or the old file is untouched and the answer is false.
  bool Write(FileName name, std::string_view content);
  // Without a file `from` nothing happens. Throws when `to` exists already or the move fails.
  void Move(FileName from, FileName to);
  bool Delete(FileName name);

  // Renames a damaged file, so that the caller can go on as if there were none.
  void SetAside(FileName name, std::string_view why);

  std::filesystem::path PathOf(FileName name) const { return _folder / name.Text(); }

 private:
  void ReportFailure(const std::string& what, int code);

  const std::filesystem::path _folder;
  std::atomic<int> _reported = 0;  // a full disk is one message, not one every five seconds
};

}  // namespace engine::files
