#pragma once

#include <cstddef>
#include <utility>
#include <vector>

#include "engine/base/Errors.h"

namespace engine {

// A small map that remembers in which order its entries came, for files and lists whose order shows.
template <class K, class V>
class OrderedMap {
 public:
  // Not a std::pair, since V may hold such a map itself.
  struct Entry {
    K first;
    V second;
    bool operator==(const Entry&) const = default;
  };

  OrderedMap() = default;
  OrderedMap(std::initializer_list<Entry> entries) {
    for (const Entry& entry : entries) Add(entry.first, entry.second);
  }

  // Throws when the key is there already.
  V& Add(K key, V value) {
    if (Find(key)) throw ArgumentError("An item with the same key has already been added.");
    _entries.push_back({std::move(key), std::move(value)});
    return _entries.back().second;
  }
  V* Find(const K& key) {
    for (Entry& entry : _entries)
      if (entry.first == key) return &entry.second;
    return nullptr;
  }
  const V* Find(const K& key) const { return const_cast<OrderedMap*>(this)->Find(key); }

  std::size_t size() const { return _entries.size(); }
  bool empty() const { return _entries.empty(); }
  void clear() { _entries.clear(); }
  auto begin() { return _entries.begin(); }
  auto begin() const { return _entries.begin(); }
  auto end() { return _entries.end(); }
  auto end() const { return _entries.end(); }
  bool operator==(const OrderedMap& other) const { return _entries == other._entries; }

 private:
  std::vector<Entry> _entries;
};

}  // namespace engine
