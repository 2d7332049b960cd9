#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"

namespace game::items {

// Gives the flag Temp to the dragged stack and takes it from all other stacks. A drop moves the selected
// stack with this flag. A drag that ended beside all slots has left the flag on its stack.
inline void MarkDragged(ecs::GameContext& game, ecs::GameEntity& stack) {
  using ecs::GameMatcher;
  for (ecs::GameEntity& other :
       game.GetGroup(GameMatcher::AllOf(GameMatcher::Temp(), GameMatcher::InContainer())))
    if (&other != &stack) other.isTemp(false);
  stack.isTemp(true);
}

}  // namespace game::items
