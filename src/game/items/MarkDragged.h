#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"

namespace game::items {

// The selected stack with the flag Temp is the one that a drop moves. A drag that ended beside all slots has
// left it behind somewhere.
inline void MarkDragged(ecs::GameContext& game, ecs::GameEntity& stack) {
  for (ecs::GameEntity& other : game.GetGroup(ecs::GameMatcher::Temp()))
    if (&other != &stack) other.isTemp(false);
  stack.isTemp(true);
}

}  // namespace game::items
