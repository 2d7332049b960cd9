#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "game/items/IContainerService.h"
#include "game/items/ICraftService.h"

namespace game::items {

// Gives the player what he made by hand when his bag was full, as far as it finds room now. True when there
// was something: the next craft has to wait for the next frame, when it has arrived.
inline bool HandOutWaitingProducts(ecs::GameContext& game, ICraftService& crafts,
                                   IContainerService& containers, ecs::Uid stationUid) {
  const ecs::GameEntity* station = game.GetEntityWithUid(stationUid);
  if (!station || station->station().Type != ecs::StationType::Regular) return false;
  bool isAny = false;
  for (const ecs::GameEntity& slot : game.GetEntitiesWithInContainer(stationUid)) {
    if (!slot.hasObjectType() || !containers.CanEquipItemOrAddToInventory(slot.objectType().Value, 1))
      continue;
    crafts.TakeItem(slot.uid().Value);
    isAny = true;
  }
  return isAny;
}

}  // namespace game::items
