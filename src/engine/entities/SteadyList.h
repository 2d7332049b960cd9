#pragma once

#include <cstdint>
#include <iterator>
#include <utility>
#include <vector>

namespace engine::entities {

// A list that may be changed while it is walked. A walk visits what the list held when the walk began, in
// order: what has left since then keeps its slot for so long, and what is new stands behind the end.
template <class Item>
class SteadyList {
 public:
  int Count() const { return static_cast<int>(_slots.size()) - _blanks; }

  // The slot of the new item. It is good until Tidy.
  std::uint32_t Add(Item item) {
    _slots.push_back({std::move(item), 0});
    return static_cast<std::uint32_t>(_slots.size() - 1);
  }
  void RemoveAt(std::uint32_t slot) {
    _slots[slot].LeftAt = ++_departures;
    ++_blanks;
  }
  bool HoldsAt(std::uint32_t slot, const Item& item) const {
    return slot < _slots.size() && !_slots[slot].LeftAt && _slots[slot].What == item;
  }

  // Closes the blanks once they are many and no loop is running. Tells of each item that moves, and its new
  // slot.
  template <class Moved>
  void Tidy(Moved moved) {
    if (_walks || _blanks < 8 || _blanks < Count() / 4) return;
    std::uint32_t to = 0;
    for (Slot& slot : _slots) {
      if (slot.LeftAt) continue;
      if (&slot != &_slots[to]) {
        _slots[to] = std::move(slot);
        moved(_slots[to].What, to);
      }
      ++to;
    }
    _slots.erase(_slots.begin() + to, _slots.end());
    _blanks = 0;
    _departures = 0;
  }

  // Serves as the iterator of a range-based for.
  class Walk {
   public:
    explicit Walk(SteadyList& list)
        : _list(list), _end(static_cast<std::uint32_t>(list._slots.size())), _began(list._departures) {
      ++list._walks;
      SkipBlanks();
    }
    ~Walk() { --_list._walks; }
    Walk(const Walk&) = delete;
    Walk& operator=(const Walk&) = delete;

    const Item& operator*() const { return _list._slots[_at].What; }  // until the list changes
    std::uint32_t Slot() const { return _at; }
    Walk& operator++() {
      ++_at;
      SkipBlanks();
      return *this;
    }
    bool operator==(std::default_sentinel_t) const { return _at == _end; }

   private:
    void SkipBlanks() {
      while (_at != _end && HadLeft(_list._slots[_at].LeftAt)) ++_at;
    }
    bool HadLeft(std::uint32_t leftAt) const { return leftAt && leftAt <= _began; }

    SteadyList& _list;
    std::uint32_t _at = 0;
    std::uint32_t _end;
    std::uint32_t _began;  // how many had left by then
  };
  Walk begin() { return Walk(*this); }
  std::default_sentinel_t end() { return {}; }

 private:
  struct Slot {
    Item What;
    std::uint32_t LeftAt;  // 0 while the item is in the list
  };
  std::vector<Slot> _slots;
  std::uint32_t _departures = 0;
  int _blanks = 0;
  int _walks = 0;
};

}  // namespace engine::entities
