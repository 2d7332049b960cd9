#pragma once

#include "engine/entities/FunctionRef.h"
#include "engine/entities/Listener.h"
#include "engine/entities/SteadyList.h"

namespace engine::entities {

// The listeners to one kind of change, in order of registration. One that registers twice is called twice.
class ListenerList {
 public:
  void Add(Listener& listener);
  void Remove(const Listener* listener);  // the first entry; nothing happens when there is none
  int Count() const { return _entries.Count(); }

  // Calls all that are registered now, also those removed meanwhile if they still live.
  void Each(FunctionRef<void(Listener&)> call);

 private:
  struct Entry {
    Listener* Who;
    std::shared_ptr<const bool> IsAlive;
  };
  void Tidy();

  SteadyList<Entry> _entries;
};

// The component that holds the list. Records that follow one another on an entity share one list.
struct ListenerListComponent {
  std::shared_ptr<ListenerList> value;
  static ListenerListComponent Of(std::shared_ptr<ListenerList> newValue) { return {std::move(newValue)}; }
};

}  // namespace engine::entities
