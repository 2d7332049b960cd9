#pragma once

#include <bit>
#include <cstdint>

namespace engine::entities {

// Component kinds by number, a bit for each: what an entity has, or what a matcher asks for.
class KindSet {
 public:
  static constexpr int Capacity = 256;
  static constexpr int WordCount = Capacity / 64;

  constexpr bool Has(int kind) const { return _words[kind >> 6] >> (kind & 63) & 1; }
  constexpr void Add(int kind) { _words[kind >> 6] |= std::uint64_t(1) << (kind & 63); }
  constexpr void Remove(int kind) { _words[kind >> 6] &= ~(std::uint64_t(1) << (kind & 63)); }
  constexpr std::uint64_t Word(int index) const { return _words[index]; }

  constexpr int Count() const {
    int count = 0;
    for (std::uint64_t word : _words) count += std::popcount(word);
    return count;
  }
  constexpr bool IsEmpty() const { return *this == KindSet{}; }

  // The lowest kind; -1 when empty.
  constexpr int First() const {
    for (int i = 0; i < WordCount; ++i)
      if (_words[i]) return i * 64 + std::countr_zero(_words[i]);
    return -1;
  }

  constexpr bool operator==(const KindSet&) const = default;

 private:
  std::uint64_t _words[WordCount] = {};
};

}  // namespace engine::entities
