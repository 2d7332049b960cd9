#pragma once

#include <filesystem>
#include <string>

namespace engine::files {

// Keeps a folder for one program, until this object or the program ends, also when it is killed.
class FolderLock {
 public:
  // Makes the folder. Throws an Error with this text when another program holds the folder and does not end
  // soon. Where nothing can be written, or the file system knows no locks, nothing is locked.
  FolderLock(const std::filesystem::path& folder, const std::string& whenTaken);
  ~FolderLock();
  FolderLock(const FolderLock&) = delete;

 private:
  int _file = -1;
};

}  // namespace engine::files
