#pragma once

#include <optional>
#include <string>

#include "engine/describe/Describe.h"

namespace tutorial {

// How far the player has come in one tutorial. These names stand in his files.
struct TutorialInfo {
  std::string Type;
  int CompletedStepIndex = -1;
  bool Completed = false;
  std::optional<std::string> Data;  // whatever the tutorial wants to remember within a step
};
DESCRIBE(TutorialInfo, Type, CompletedStepIndex, Completed, Data)

}  // namespace tutorial
