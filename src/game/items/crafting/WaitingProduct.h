#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/game/Station.h"

namespace game::items {

// The slot with a product that was made by hand and found no room in the bag, or null. It is handed out
// before the next craft by hand.
inline const ecs::GameEntity* FindWaitingProduct(ecs::GameContext& game, ecs::Uid stationUid) {
  const ecs::GameEntity* station = game.GetEntityWithUid(stationUid);
  if (!station || station->station().Type != ecs::StationType::Regular) return nullptr;
  for (const ecs::GameEntity& slot : game.GetEntitiesWithInContainer(stationUid))
    if (slot.hasObjectType()) return &slot;
  return nullptr;
}

}  // namespace game::items
