#pragma once

#include <optional>
#include <string>

#include "engine/describe/Describe.h"

namespace tutorial {

// How far the player has come in one tutorial. Stored as JSON with these names.
struct TutorialInfo {
  std::string Type;
  int CompletedStepIndex = -1;
  bool Completed = false;
  std::optional<std::string> Data;  // progress within a step, such as a count
};
DESCRIBE(TutorialInfo, Type, CompletedStepIndex, Completed, Data)

}  // namespace tutorial
