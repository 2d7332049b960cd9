/*
 * Counts upwards, skips numbers that are taken and starts again at 0 near the top of the range.
 */
#include "ecs/model/UidGenerator.h"

#include <limits>

namespace ecs {

Uid UidGenerator::Next() {
  Uid uid = NextCandidate();
  while (IsTaken(uid)) uid = NextCandidate();
  IsTaken(uid) = true;
  return uid;
}

UidGenerator::Block::reference UidGenerator::IsTaken(Uid uid) {
  // 2050 is bit 2 of block 2; a new block starts all free.
  const auto number = static_cast<std::uint32_t>(static_cast<std::int32_t>(uid));
  return _taken[number / Block().size()][number % Block().size()];
}

Uid UidGenerator::NextCandidate() {
  if (_next == std::numeric_limits<std::int32_t>::max()) _next = 0;
  return Uid(_next++);
}

}  // namespace ecs
