#pragma once

#include <span>
#include <string_view>

namespace ecs {

struct SystemEntry {
  enum Mark {
    Always,
    DebugOnly,        // left out of release builds
    WithoutBehaviour  // keeps its place in the order, and has nothing to do
  };
  std::string_view Name;
  Mark Is = Always;
};

// All systems of the game, in the order in which they run.
std::span<const SystemEntry> SystemList();

}  // namespace ecs
