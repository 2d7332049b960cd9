#pragma once

#include <functional>

namespace tutorial {

// Leads a new player through his first minutes.
class ITutorialService {
 public:
  virtual ~ITutorialService() = default;
  virtual bool CanStartTutorial() = 0;
  // Calls back once, when it ends: with true when the player has learnt something in this game. That may be
  // before Start returns.
  virtual void Start(std::function<void(bool newTutorialStarted)> complete) = 0;
};

}  // namespace tutorial
