#pragma once

#include <string_view>

#include "tutorial/flow/TutorialInfo.h"

namespace tutorial {

// Stores how far the player has come in each tutorial.
class ITutorialPersistenceManager {
 public:
  virtual ~ITutorialPersistenceManager() = default;
  virtual void SaveTutorialInfo(const TutorialInfo& info) = 0;
  virtual std::optional<TutorialInfo> LoadTutorialInfoByType(std::string_view tutorialType) const = 0;

  // The last completed step: -1 without a record.
  int LoadTutorialStepByType(std::string_view tutorialType) const {
    return LoadTutorialInfoByType(tutorialType).value_or(TutorialInfo{}).CompletedStepIndex;
  }
};

}  // namespace tutorial
