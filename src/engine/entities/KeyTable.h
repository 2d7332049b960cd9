#pragma once

#include <cstdint>
#include <unordered_map>

#include "engine/base/Vector.h"
#include "engine/entities/PagedTable.h"

namespace engine::entities {

// A whole number, or a type of its own that stands for one.
template <class Key>
concept Identifier = sizeof(Key) == sizeof(std::int32_t) && requires(Key key) {
  static_cast<std::int32_t>(key);
};

struct KeyHash {
  std::size_t operator()(Vector3Int place) const {
    std::uint64_t hash = 0;
    for (int part : {place.X, place.Y, place.Z})
      hash = (hash ^ static_cast<std::uint32_t>(part)) * 0x9E3779B97F4A7C15u;
    return hash ^ hash >> 32;
  }
  template <Identifier Key>
  std::size_t operator()(Key key) const {
    return static_cast<std::uint32_t>(static_cast<std::int32_t>(key));
  }
};

// From key to T*.
template <class Key, class T>
class KeyTable {
 public:
  T* Find(const Key& key) const {
    const auto found = _entries.find(key);
    return found == _entries.end() ? nullptr : found->second;
  }
  void Set(const Key& key, T* value) { _entries[key] = value; }
  void Remove(const Key& key) { _entries.erase(key); }

 private:
  std::unordered_map<Key, T*, KeyHash> _entries;
};

// Identifiers are handed out one after another, so they lead straight to their entry. One from a file may be
// any number: those far out go to a map, or a few of them could take all memory.
template <Identifier Key, class T>
class KeyTable<Key, T> {
 public:
  T* Find(Key key) const {
    const std::uint32_t number = NumberOf(key);
    if (number < FarFrom) return _near.Get(number);
    const auto found = _far.find(number);
    return found == _far.end() ? nullptr : found->second;
  }
  void Set(Key key, T* value) {
    const std::uint32_t number = NumberOf(key);
    (number < FarFrom ? _near.At(number) : _far[number]) = value;
  }
  void Remove(Key key) {
    const std::uint32_t number = NumberOf(key);
    if (number < FarFrom)
      _near.At(number) = nullptr;
    else
      _far.erase(number);
  }

 private:
  static constexpr std::uint32_t FarFrom = 1 << 20;
  static std::uint32_t NumberOf(Key key) {
    return static_cast<std::uint32_t>(static_cast<std::int32_t>(key));
  }

  PagedTable<T*> _near;
  std::unordered_map<std::uint32_t, T*> _far;
};

}  // namespace engine::entities
