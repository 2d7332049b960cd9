#pragma once

#include <unordered_set>

#include "ecs/model/Uid.h"

namespace ecs {

// Hands out the identifiers of all contexts. One serves the whole program and is never started anew, not even
// for a new game, so that an identifier means the same entity for as long as the program runs.
class UidGenerator {
 public:
  UidGenerator() = default;
  explicit UidGenerator(std::int32_t next) : _next(next) {}

  Uid Next();
  void Reserve(Uid uid) { _taken.insert(uid); }  // an identifier from a saved game
  void Remove(Uid uid) { _taken.erase(uid); }

 private:
  Uid NextCandidate();

  std::int32_t _next = 0;
  std::unordered_set<Uid> _taken;
};

}  // namespace ecs
