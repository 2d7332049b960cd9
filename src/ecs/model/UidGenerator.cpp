#include "ecs/model/UidGenerator.h"

#include <limits>

namespace ecs {

Uid UidGenerator::Next() {
  Uid uid = NextCandidate();
  while (!_taken.insert(uid).second) uid = NextCandidate();
  return uid;
}

Uid UidGenerator::NextCandidate() {
  if (_next == std::numeric_limits<std::int32_t>::max()) _next = 0;
  return Uid(_next++);
}

}  // namespace ecs
