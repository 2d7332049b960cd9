#include "engine/files/FolderLock.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>
#include <chrono>
#include <system_error>
#include <thread>

#include "engine/base/Errors.h"

namespace engine::files {
namespace {

// For three seconds, since a program that has just been closed may still be ending.
constexpr int Attempts = 30;

}  // namespace

FolderLock::FolderLock(const std::filesystem::path& folder, const std::string& whenTaken) {
  std::error_code ignored;  // DataFolder tells the player when nothing can be saved
  std::filesystem::create_directories(folder, ignored);
  const std::string lock = folder / "lock";
  _file = ::open(lock.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0644);
  // It may belong to another user since a backup was put back. Reading is enough to lock it.
  if (_file < 0) _file = ::open(lock.c_str(), O_RDONLY | O_CLOEXEC);
  if (_file < 0) return;
  for (int attempt = 0; attempt < Attempts; ++attempt) {
    if (attempt > 0) std::this_thread::sleep_for(std::chrono::milliseconds(100));
    if (::flock(_file, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK) return;
  }
  ::close(_file);
  throw Error(whenTaken);
}

FolderLock::~FolderLock() {
  if (_file >= 0) ::close(_file);
}

}  // namespace engine::files
