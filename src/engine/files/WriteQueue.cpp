/*
 * Moves files through three lists under one lock: _gathered holds what waits, _next what the
 * thread should take, and _writing what it is busy with. Add passes the gathered files on at once
 * unless a gathering is open. The writer runs without the lock, so adding does not wait for the
 * disk; callers who need a file settled wait on _changed.
 */
#include "engine/files/WriteQueue.h"

#include <algorithm>
#include <utility>

#include "engine/base/Guard.h"

namespace engine::files {
namespace {

bool Has(const std::vector<NewFile>& files, FileName name) {
  return std::ranges::find(files, name, &NewFile::Name) != files.end();
}

// Of a file that is in both, the newer content counts.
void Join(std::vector<NewFile>& newer, std::vector<NewFile> older) {
  for (NewFile& file : older)
    if (!Has(newer, file.Name)) newer.push_back(std::move(file));
}

}  // namespace

WriteQueue::WriteQueue(Writer write)
    : _write(std::move(write)), _thread([this](const std::stop_token& stop) { Serve(stop); }) {}

WriteQueue::~WriteQueue() {
  {
    const std::lock_guard lock(_lock);
    WriteGathered();
  }
  // The wait in Serve still answers true after a stop while _next holds files, so these are
  // written first.
  _thread.request_stop();
  _thread.join();
}

void WriteQueue::Add(NewFile file) {
  const std::lock_guard lock(_lock);
  Gather(std::move(file));
  if (_gatherings == 0) WriteGathered();
}

void WriteQueue::AddLast(NewFile file) {
  const std::lock_guard lock(_lock);
  Gather(std::move(file));
  WriteGathered();
}

void WriteQueue::BeginGathering() {
  const std::lock_guard lock(_lock);
  ++_gatherings;
}

void WriteQueue::EndGathering() {
  const std::lock_guard lock(_lock);
  if (--_gatherings == 0) WriteGathered();
}

void WriteQueue::Gather(NewFile file) {
  std::erase_if(_gathered, [&](const NewFile& older) { return older.Name == file.Name; });
  _gathered.push_back(std::move(file));
}

void WriteQueue::WriteGathered() {
  // If _next holds a and b, and _gathered a newer a, _next becomes the newer a and the old b.
  Join(_gathered, std::exchange(_next, {}));
  _next = std::exchange(_gathered, {});
  _changed.notify_all();
}

// Returns with the lock held, so that _gathered cannot change before the caller looks at it. On
// the writing thread this could wait for itself.
std::unique_lock<std::mutex> WriteQueue::LockWhenWritten(FileName name) {
  std::unique_lock lock(_lock);
  _changed.wait(lock, [&] { return !Has(_next, name) && !Has(_writing, name); });
  return lock;
}

std::optional<std::string> WriteQueue::WaitFor(FileName name) {
  const auto lock = LockWhenWritten(name);
  const auto file = std::ranges::find(_gathered, name, &NewFile::Name);
  return file == _gathered.end() ? std::nullopt : std::optional(file->Content);
}

void WriteQueue::Forget(FileName name) {
  const auto lock = LockWhenWritten(name);
  std::erase_if(_gathered, [&](const NewFile& file) { return file.Name == name; });
}

void WriteQueue::WaitForAll() {
  std::unique_lock lock(_lock);
  _changed.wait(lock, [&] { return _next.empty() && _writing.empty(); });
}

void WriteQueue::Serve(const std::stop_token& stop) {
  std::unique_lock lock(_lock);
  while (_changed.wait(lock, stop, [this] { return !_next.empty(); })) {
    _writing = std::exchange(_next, {});
    lock.unlock();
    // Other threads look just at the names in _writing meanwhile, so filling in contents needs no
    // lock.
    const auto make = [this] {
      for (NewFile& file : _writing)
        if (file.MakeContent) file.Content = file.MakeContent();
    };
    const bool isWritten = RunGuarded("what is to be written", make) && _write(_writing);
    lock.lock();

    Files done = std::exchange(_writing, {});
    // Failed files join what is already due. Otherwise they wait in _gathered for the next write,
    // since in _next they would be retried without a pause.
    if (!isWritten) Join(_next.empty() ? _gathered : _next, std::move(done));
    _changed.notify_all();
  }
}

}  // namespace engine::files
