#pragma once

#include <string>

namespace game {

// Whoever guides a new player through his first minutes says so here.
struct TutorialState {
  bool IsTutorial = false;
  std::string BalloonHandleError;  // why he can't fly yet
  bool CanBeStarted = true;        // off where nobody is to be guided
};

}  // namespace game
