/*
 * Each entry pairs a plain pointer with a flag that the listener's destructor sets to false, so a
 * dead listener is skipped instead of called.
 */
#include "engine/entities/ListenerList.h"

namespace engine::entities {

std::shared_ptr<const bool> Listener::IsAlive() {
  if (!_isAlive) _isAlive = std::make_shared<bool>(true);
  return _isAlive;
}

void ListenerList::Add(Listener& listener) {
  Tidy();
  _entries.Add({&listener, listener.IsAlive()});
}

// A new listener may have the address of a dead one.
void ListenerList::Remove(const Listener* listener) {
  for (auto entry = _entries.begin(); entry != _entries.end(); ++entry) {
    if ((*entry).Who != listener || !*(*entry).IsAlive) continue;
    _entries.RemoveAt(entry.Slot());
    break;
  }
  Tidy();
}

void ListenerList::Each(FunctionRef<void(Listener&)> call) {
  // A call may add entries and move them in memory, so entry is not touched after it.
  for (const Entry& entry : _entries)
    if (*entry.IsAlive) call(*entry.Who);
}

void ListenerList::Tidy() {
  for (auto entry = _entries.begin(); entry != _entries.end(); ++entry)
    if (!*(*entry).IsAlive) _entries.RemoveAt(entry.Slot());
  // The walk above has ended with its loop; a running one would keep the blanks open.
  _entries.Tidy([](const Entry&, std::uint32_t) {});
}

}  // namespace engine::entities
