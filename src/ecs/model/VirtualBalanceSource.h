#pragma once

#include <string>

#include "engine/describe/Describe.h"

namespace ecs {

// Why coins come or go, such as "InstantCraft" of a "Plank". Either text may be empty.
struct VirtualBalanceSource {
  std::string Name;
  std::string Argument;

  bool operator==(const VirtualBalanceSource&) const = default;
};
DESCRIBE(VirtualBalanceSource, Name, Argument)

}  // namespace ecs
