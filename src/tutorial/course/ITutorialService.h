#pragma once

#include <functional>

namespace tutorial {

// Runs the lessons of a new player.
class ITutorialService {
 public:
  virtual ~ITutorialService() = default;
  virtual bool CanStartTutorial() = 0;
  // Calls back once, when the lessons end, which may be before Start returns. The answer is false when there
  // was nothing left to learn.
  virtual void Start(std::function<void(bool newTutorialStarted)> complete) = 0;
};

}  // namespace tutorial
