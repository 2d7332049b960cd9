/*
 * Searches the things inside a burner for a fuel slot that passes a test, with one shared loop to
 * which each lookup hands its own condition. Filled and empty are told apart by the slot's object
 * type, not by its fuel or count.
 */
#include "game/items/fuel/EcsFuelUtils.h"

#include "ecs/model/GameContext.h"

namespace game::items {
namespace {

// The first slot is the first in the order that GetEntitiesWithInContainer yields, and the slot's
// index plays no part.
ecs::GameEntity* FindSlot(ecs::GameContext& game, ecs::Uid burner, auto isWanted) {
  for (ecs::GameEntity& slot : game.GetEntitiesWithInContainer(burner))
    if (slot.isFuelSlot() && isWanted(slot)) return &slot;
  return nullptr;
}

}  // namespace

ecs::GameEntity* GetFirstFilledFuelSlot(ecs::GameContext& game, ecs::Uid burner) {
  return FindSlot(game, burner, [](const ecs::GameEntity& slot) { return slot.hasObjectType(); });
}

ecs::GameEntity* GetFirstEmptyFuelSlot(ecs::GameContext& game, ecs::Uid burner) {
  return FindSlot(game, burner, [](const ecs::GameEntity& slot) { return !slot.hasObjectType(); });
}

ecs::GameEntity* GetFirstLockedFuelSlot(ecs::GameContext& game, ecs::Uid burner) {
  return FindSlot(game, burner, [](const ecs::GameEntity& slot) { return !slot.isAvailable(); });
}

ecs::GameEntity* GetFirstUnlockedFuelSlot(ecs::GameContext& game, ecs::Uid burner) {
  return FindSlot(game, burner, [](const ecs::GameEntity& slot) { return slot.isAvailable(); });
}

}  // namespace game::items
