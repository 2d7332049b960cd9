#include "engine/files/FolderLock.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>
#include <system_error>

#include "engine/base/Errors.h"

namespace engine::files {

FolderLock::FolderLock(const std::filesystem::path& folder, const std::string& whenTaken) {
  std::error_code ignored;  // DataFolder tells the player when nothing can be saved
  std::filesystem::create_directories(folder, ignored);
  _file = ::open((folder / "lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0644);
  if (_file < 0 || ::flock(_file, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK) return;
  ::close(_file);
  throw Error(whenTaken);
}

FolderLock::~FolderLock() {
  if (_file >= 0) ::close(_file);
}

}  // namespace engine::files
