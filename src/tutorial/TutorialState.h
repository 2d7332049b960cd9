#pragma once

#include <string>

namespace tutorial {

// Whoever guides a new player through his first minutes says so here.
struct TutorialState {
  bool CanBeStarted = true;  // off where nobody is to be guided
  bool IsTutorial = false;
  std::string BalloonHandleError;  // why he can't fly yet
};

}  // namespace tutorial
