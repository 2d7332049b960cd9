/*
 * Looks at a container's contents once, when watching begins, and subscribes to nothing.
 */
#include "tutorial/conditions/ItemConditions.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/InContainer.h"

namespace tutorial {

void EmptyContainerCondition::Watch() {
  if (_game.GetEntitiesWithInContainer(_container).Count() == 0) Satisfy();
}

}  // namespace tutorial
