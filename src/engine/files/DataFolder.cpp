#include "engine/files/DataFolder.h"

#include <fcntl.h>
#include <pwd.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <chrono>
#include <cstdlib>
#include <fstream>
#include <set>
#include <system_error>
#include <thread>

#include "engine/base/Log.h"

namespace engine::files {
namespace {

namespace fs = std::filesystem;

// Names the new files that are whole and still have to take their places.
constexpr FileName Pending = "pending";

constexpr const char* NewEnding = ".new";

fs::path NewOf(const fs::path& path) {
  return path.string() + NewEnding;
}

[[noreturn]] void Fail() {
  throw std::system_error(errno, std::generic_category());
}

class OpenFile {
 public:
  OpenFile(const fs::path& path, int flags) : _file(::open(path.c_str(), flags | O_CLOEXEC, 0644)) {
    if (_file < 0) Fail();
  }
  OpenFile(const OpenFile&) = delete;
  ~OpenFile() { ::close(_file); }

  void Write(std::string_view content) {
    while (!content.empty()) {
      const auto written = ::write(_file, content.data(), content.size());
      if (written < 0 && errno != EINTR) Fail();
      if (written > 0) content.remove_prefix(written);
    }
  }
  void Flush() {
    if (!TryFlush()) Fail();
  }
  bool TryFlush() { return ::fsync(_file) == 0; }  // not every disk can do it for folders
  std::string ReadAll() {
    std::string content;
    char part[1 << 16];
    while (true) {
      const auto read = ::read(_file, part, sizeof part);
      if (read == 0) return content;
      if (read < 0 && errno != EINTR) Fail();
      if (read > 0) content.append(part, read);
      if (content.size() > DataFolder::LargestFile)
        throw std::system_error(std::make_error_code(std::errc::file_too_large));
    }
  }

 private:
  int _file;
};

void WriteNew(const fs::path& path, std::string_view content) {
  // One that is left from a game of another user can be deleted, but not written.
  ::unlink(NewOf(path).c_str());
  OpenFile file(NewOf(path), O_WRONLY | O_CREAT | O_TRUNC);
  file.Write(content);
  file.Flush();
}

}  // namespace

fs::path DesktopDataFolder(std::string_view program) {
  const auto absolute = [](const char* path) { return path && *path == '/'; };
  if (const char* data = std::getenv("XDG_DATA_HOME"); absolute(data)) return fs::path(data) / program;
  const char* home = std::getenv("HOME");
  if (!absolute(home))
    if (const passwd* user = ::getpwuid(::getuid())) home = user->pw_dir;
  return fs::path(absolute(home) ? home : ".") / ".local/share" / program;
}

DataFolder::DataFolder(fs::path folder) : _folder(fs::absolute(std::move(folder))) {
  std::error_code error;
  fs::create_directories(_folder, error);
  if (!error && ::access(_folder.c_str(), W_OK | X_OK) != 0) error.assign(errno, std::generic_category());
  if (error) ReportFailure("Nothing can be saved in " + _folder.string(), error.value());
  try {
    FinishLastWrite();
  } catch (const std::system_error& problem) {
    ReportFailure("Cannot finish the last save in " + _folder.string(), problem.code().value());
  }
}

// All new files were whole, but not each has its place: the program was killed, or the disk refused.
void DataFolder::FinishLastWrite() {
  const fs::path list = PathOf(Pending);
  if (!fs::exists(list)) return;
  if (!fs::is_regular_file(list) || fs::file_size(list) > LargestFile)
    return SetAsideNow(list, "it is no list of files", Original::Goes);
  std::set<std::string> names;
  std::ifstream lines(list);
  for (std::string name; std::getline(lines, name);) names.insert(name);

  // A damaged list may name anything, so only files that are there are looked up in it.
  std::vector<fs::path> whole;
  for (const fs::directory_entry& file : fs::directory_iterator(_folder))
    if (file.is_regular_file() && file.path().extension() == NewEnding && names.contains(file.path().stem()))
      whole.push_back(file.path());
  for (const fs::path& file : whole) Replace(_folder / file.stem(), file);
  ForgetPending();
}

// Each step is on the disk before the next one begins. Otherwise a power cut could bring the list back, and
// the next start would take half-written files for those that it names.
void DataFolder::ForgetPending() {
  Flush();
  fs::remove(PathOf(Pending));
  Flush();
}

bool DataFolder::CanSave() const {
  const std::lock_guard lock(_troubles);
  return !_failure;
}

bool DataFolder::Exists(FileName name) {
  if (_queue.WaitFor(name)) return true;
  std::error_code error;
  return fs::exists(PathOf(name), error);
}

std::optional<std::string> DataFolder::Read(FileName name) {
  using std::errc;
  if (auto unwritten = _queue.WaitFor(name)) return unwritten;
  for (int attempt = 1;; ++attempt) {
    try {
      std::string content = OpenFile(PathOf(name), O_RDONLY).ReadAll();
      if (!content.empty()) return content;
      SetAside(name, "it is empty");
      return {};
    } catch (const std::system_error& error) {
      const auto is = [&](auto... codes) { return ((error.code() == codes) || ...); };
      if (is(errc::no_such_file_or_directory, errc::not_a_directory)) return {};
      // A disk may fail for a moment only.
      if (attempt < 3 && !is(errc::is_a_directory, errc::file_too_large)) {
        std::this_thread::sleep_for(std::chrono::milliseconds(100));
        continue;
      }
      SetAside(name, error.code().message());
      return {};
    }
  }
}

bool DataFolder::WriteNow(const std::vector<NewFile>& files) {
  std::string name;  // of the file that has its turn
  try {
    fs::create_directories(_folder);
    FinishLastWrite();
    std::string names;
    for (const NewFile& file : files) {
      name = file.Name.Text();
      WriteNew(PathOf(file.Name), file.Content);
      names += name + "\n";
    }
    if (files.size() > 1 || files.front().Before) {  // else there is only one step
      name = Pending.Text();
      WriteNew(PathOf(Pending), names);
      fs::rename(NewOf(PathOf(Pending)), PathOf(Pending));
      Flush();
    }
    for (const NewFile& file : files) {
      name = file.Name.Text();
      const fs::path path = PathOf(file.Name);
      if (file.Before && fs::exists(path)) Replace(PathOf(*file.Before), path);
      Replace(path, NewOf(path));
    }
    ForgetPending();
    const std::lock_guard lock(_troubles);
    _failure.reset();
    return true;
  } catch (const std::system_error& error) {
    std::error_code ignored;
    if (!fs::exists(PathOf(Pending), ignored)) {  // else all new files are whole, and the next write goes on
      for (const NewFile& file : files) fs::remove(NewOf(PathOf(file.Name)), ignored);
      fs::remove(NewOf(PathOf(Pending)), ignored);
    }
    ReportFailure("Cannot save " + (_folder / name).string(), error.code().value());
    return false;
  }
}

void DataFolder::Replace(const fs::path& path, const fs::path& by) {
  if (fs::is_directory(path)) SetAsideNow(path, "it is a folder", Original::Goes);
  fs::rename(by, path);
}

// Or a power cut undoes the renaming.
void DataFolder::Flush() {
  OpenFile(_folder, O_RDONLY | O_DIRECTORY).TryFlush();
}

bool DataFolder::Delete(FileName name) {
  _queue.Forget(name);
  std::error_code error;
  fs::remove(NewOf(PathOf(name)), error);  // it may still wait for its place
  fs::remove(PathOf(name), error);
  if (error) SetAsideNow(PathOf(name), "it cannot be deleted: " + error.message(), Original::Goes);
  return !fs::exists(PathOf(name), error);
}

void DataFolder::Keep(FileName name, FileName copy) {
  _queue.WaitFor(name);
  const fs::path kept = PathOf(copy);
  std::error_code error;
  fs::copy_file(PathOf(name), NewOf(kept), fs::copy_options::overwrite_existing, error);
  if (!error) fs::rename(NewOf(kept), kept, error);
  if (!error) return;
  LogError("Cannot keep a copy as " + kept.string() + ": " + error.message());
  fs::remove(NewOf(kept), error);  // it may have taken the last place on the disk
}

void DataFolder::SetAside(FileName name, std::string_view why, Original original) {
  _queue.Forget(name);
  SetAsideNow(PathOf(name), why, original);
  const std::lock_guard lock(_troubles);
  _damages.push_back({name, original});
}

void DataFolder::SetAsideNow(const fs::path& path, std::string_view why, Original original) {
  fs::path kept = path.string() + ".damaged";
  std::error_code error;
  for (int i = 2; fs::exists(kept, error); ++i) kept = path.string() + ".damaged-" + std::to_string(i);
  if (original == Original::Stays)
    fs::copy_file(path, kept, error);
  else
    fs::rename(path, kept, error);
  LogError(
      (original == Original::Stays ? "Cannot use all of " : "Cannot use ") + path.string() + ", " +
      std::string(why) + ". " +
      (error ? "It cannot be kept either: " + error.message() : "It is kept as " + kept.filename().string()));
}

std::vector<DataFolder::Damage> DataFolder::TakeDamages() {
  const std::lock_guard lock(_troubles);
  return std::exchange(_damages, {});
}

// A full disk stops a save every few seconds, and is told once.
void DataFolder::ReportFailure(const std::string& what, int code) {
  {
    const std::lock_guard lock(_troubles);
    if (std::exchange(_failure, code) == code) return;
  }
  LogError(what + ": " + std::generic_category().message(code));
}

}  // namespace engine::files
