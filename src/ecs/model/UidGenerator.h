#pragma once

#include <bitset>
#include <cstdint>
#include <unordered_map>

#include "ecs/model/Uid.h"

namespace ecs {

// Hands out the identifiers of all contexts. One serves the whole program and is never started anew, not even
// for a new game, so that an identifier means the same entity for as long as the program runs.
class UidGenerator {
 public:
  UidGenerator() = default;
  explicit UidGenerator(std::int32_t next) : _next(next) {}

  Uid Next();
  void Reserve(Uid uid) { IsTaken(uid) = true; }  // an identifier from a saved game
  void Remove(Uid uid) { IsTaken(uid) = false; }

 private:
  using Block = std::bitset<1024>;

  Uid NextCandidate();
  Block::reference IsTaken(Uid uid);

  std::int32_t _next = 0;
  std::unordered_map<std::uint32_t, Block> _taken;  // only ever grows, so it has to be small
};

}  // namespace ecs
