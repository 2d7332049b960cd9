#pragma once

#include <string>

namespace game {

// What the rest of the game knows of the lessons.
struct TutorialState {
  bool IsTutorial = false;         // they run
  std::string BalloonHandleError;  // shown at the handle while they run: why the player can't use it
  bool CanBeStarted = true;        // false in runs without lessons
};

}  // namespace game
