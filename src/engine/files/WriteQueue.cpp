#include "engine/files/WriteQueue.h"

#include <algorithm>

namespace engine::files {

WriteQueue::WriteQueue(Writer write)
    : _write(std::move(write)), _thread([this](const std::stop_token& stop) { Serve(stop); }) {}

WriteQueue::~WriteQueue() {
  TryAgain();
  _thread.request_stop();
  _thread.join();
}

void WriteQueue::Add(FileName name, std::string content) {
  {
    const std::lock_guard lock(_lock);
    _failed.remove_if([&](const File& file) { return file.Name == name; });
    _waiting.splice(_waiting.end(), _failed);
    // Several changes of one record in a frame are one file.
    if (_waiting.size() > 1 && _waiting.back().Name == name)
      _waiting.back().Content = std::move(content);
    else
      _waiting.push_back({name, std::move(content)});
  }
  _changed.notify_all();
}

void WriteQueue::TryAgain() {
  {
    const std::lock_guard lock(_lock);
    _waiting.splice(_waiting.end(), _failed);
  }
  _changed.notify_all();
}

std::unique_lock<std::mutex> WriteQueue::LockWhenWritten(FileName name) {
  std::unique_lock lock(_lock);
  _changed.wait(lock, [&] { return !IsWaiting(name); });
  return lock;
}

std::optional<std::string> WriteQueue::WaitFor(FileName name) {
  const auto lock = LockWhenWritten(name);
  const auto failed = std::ranges::find(_failed, name, &File::Name);
  return failed == _failed.end() ? std::nullopt : std::optional(failed->Content);
}

void WriteQueue::Forget(FileName name) {
  const auto lock = LockWhenWritten(name);
  _failed.remove_if([&](const File& file) { return file.Name == name; });
}

void WriteQueue::WaitForAll() {
  std::unique_lock lock(_lock);
  _changed.wait(lock, [&] { return _waiting.empty(); });
}

bool WriteQueue::IsWaiting(FileName name) const {
  return std::ranges::any_of(_waiting, [&](const File& file) { return file.Name == name; });
}

void WriteQueue::Serve(const std::stop_token& stop) {
  std::unique_lock lock(_lock);
  while (_changed.wait(lock, stop, [this] { return !_waiting.empty(); })) {
    const File& file = _waiting.front();
    lock.unlock();
    const bool isWritten = _write(file.Name, file.Content);
    lock.lock();

    const File done = std::move(_waiting.front());
    _waiting.pop_front();
    if (!isWritten && !IsWaiting(done.Name)) _failed.push_back(done);
    _changed.notify_all();
  }
}

}  // namespace engine::files
