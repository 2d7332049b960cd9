#include "persistence/state/SaveFiles.h"

namespace persistence {

namespace {

void RaiseTo(std::atomic<int>& number, int to) {
  int now = number;
  while (now < to && !number.compare_exchange_weak(now, to)) {
  }
}

}  // namespace

void SaveFiles::Write(int number, std::string_view content) {
  RaiseTo(_newest, number);
  const std::lock_guard guard(_files);
  if (number < _newest || !_folder.Write(_new, content)) return;

  const auto& [current, old, start] = _names;
  // After an interrupted exchange the old one is all there is, so it stays until there are two again.
  if (_folder.Exists(current)) {
    _folder.Delete(old);
    if (!_folder.Move(current, old)) return;
  }
  _folder.Move(_new, current);
  _next = 0;
}

std::optional<std::string> SaveFiles::Read() {
  const std::lock_guard guard(_files);
  for (; _next < _names.size(); ++_next)
    if (auto content = _folder.Read(_names[_next])) return content;
  return {};
}

void SaveFiles::SetAside(std::string_view why) {
  const std::lock_guard guard(_files);
  if (_next < _names.size()) _folder.SetAside(_names[_next++], why);
}

void SaveFiles::Approve(std::string_view leftOut) {
  const std::lock_guard guard(_files);
  if (_next == _names.size()) return;
  const engine::files::FileName& name = _names[_next];
  if (!leftOut.empty())
    _folder.SetAside(name, leftOut, engine::files::DataFolder::Original::Stays);
  else if (name != _names.back())
    _folder.Keep(name, _names.back());
}

void SaveFiles::Remove() {
  _newest = NextNumber();
  const std::lock_guard guard(_files);
  for (const engine::files::FileName& name : _names)
    if (_folder.Exists(name)) _folder.Delete(name);
  _next = 0;
}

}  // namespace persistence
