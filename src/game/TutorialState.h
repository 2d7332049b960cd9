#pragma once

#include <set>
#include <string>

#include "ecs/model/ObjectType.h"

namespace game {

// What the rest of the game knows of the lessons.
struct TutorialState {
  bool IsTutorial = false;            // they run
  std::string BalloonHandleError;     // shown at the handle while they run: why the player can't use it
  std::set<ecs::ObjectType> SentFor;  // lying things that they ask for: these find room in a full bag
  bool CanBeStarted = true;           // false in runs without lessons
};

}  // namespace game
