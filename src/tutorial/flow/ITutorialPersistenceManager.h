#pragma once

#include <string_view>

#include "tutorial/flow/TutorialInfo.h"

namespace tutorial {

// Remembers what the player has been shown, so that he is not shown it again.
class ITutorialPersistenceManager {
 public:
  virtual ~ITutorialPersistenceManager() = default;
  virtual void SaveTutorialInfo(const TutorialInfo& info) = 0;
  virtual std::optional<TutorialInfo> LoadTutorialInfoByType(std::string_view tutorialType) const = 0;
};

}  // namespace tutorial
