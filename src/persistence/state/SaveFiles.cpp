#include "persistence/state/SaveFiles.h"

#include <ranges>

#include "persistence/state/SaveSeal.h"

namespace persistence {

void SaveFiles::Write(std::function<std::string()> makeText) {
  _next = 0;
  _folder.WriteAllSoon({.Name = _names[0],
                        .MakeContent = [make = std::move(makeText)] { return Sealed(make()); },
                        .Before = _names[1]});
}

std::optional<std::string> SaveFiles::Read() {
  for (; _next < _names.size(); ++_next) {
    auto content = _folder.Read(_names[_next]);
    if (!content) continue;
    if (IsUnchanged(*content)) return content;
    _folder.SetAside(_names[_next], "it has changed since it was written");
  }
  return {};
}

void SaveFiles::SetAside(std::string_view why) {
  if (_next < _names.size()) _folder.SetAside(_names[_next++], why);
}

void SaveFiles::Approve(std::string_view leftOut) {
  if (_next == _names.size()) return;
  const engine::files::FileName& name = _names[_next];
  if (!leftOut.empty())
    _folder.SetAside(name, leftOut, engine::files::DataFolder::Original::Stays);
  else if (name != _names.back())
    _folder.Keep(name, _names.back());
}

// The newest goes last: whenever the program is killed, no older game comes back.
void SaveFiles::Remove() {
  _folder.Finish();  // or the last save, which is being written, would make an old one of the newest
  for (const engine::files::FileName& name : _names | std::views::reverse)
    if (_folder.Exists(name)) _folder.Delete(name);
  _next = 0;
}

}  // namespace persistence
