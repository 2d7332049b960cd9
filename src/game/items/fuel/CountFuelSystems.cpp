/*
 * Keeps pieces and fuel in step in both directions: a stack's count is multiplied into fuel, and a
 * slot's fuel is divided back into a count. The first filter leaves fuel slots out and the second
 * demands them, so the two systems never answer each other on the same entity.
 */
#include "game/items/fuel/CountFuelSystems.h"

#include <cmath>

#include "ecs/model/game/Count.h"
#include "ecs/model/game/Fuel.h"
#include "ecs/model/game/ObjectType.h"

namespace game::items {

bool RecalculateFuelInContainerItemByCountSystem::Filter(ecs::GameEntity& entity) {
  return entity.hasCount() && entity.hasObjectType() && entity.hasInContainer() && entity.isItem() &&
         !entity.isCraftSlot() && !entity.isFuelSlot() && !entity.isDestroyed();
}

void RecalculateFuelInContainerItemByCountSystem::React(
    engine::entities::EntitySpan<ecs::GameEntity> stacks) {
  for (ecs::GameEntity& stack : stacks) {
    const float fuel =
        _objects.GetObject(stack.objectType().Value).FuelPerOne * static_cast<float>(stack.count().Value);
    // A stack that is worth nothing as fuel carries no fuel component at all, rather than one of
    // zero.
    if (fuel > 0)
      stack.ReplaceFuel(fuel);
    else if (stack.hasFuel())
      stack.RemoveFuel();
  }
}

bool RecalculateCountByFuelSystem::Filter(ecs::GameEntity& entity) {
  return entity.isFuelSlot() && entity.hasObjectType() && entity.isAvailable() && !entity.isDestroyed();
}

void RecalculateCountByFuelSystem::React(engine::entities::EntitySpan<ecs::GameEntity> slots) {
  for (ecs::GameEntity& slot : slots) {
    const int pieces = CountPieces(slot);
    if (pieces > 0) {
      slot.ReplaceCount(pieces);
      continue;
    }
    // With nothing left to burn, the slot loses its type, and GetFirstEmptyFuelSlot can find it
    // again.
    slot.RemoveObjectType();
    if (slot.hasCount()) slot.RemoveCount();
  }
}

int RecalculateCountByFuelSystem::CountPieces(const ecs::GameEntity& slot) const {
  const float fuelPerOne = _objects.GetObject(slot.objectType().Value).FuelPerOne;
  if (!slot.hasFuel() || slot.fuel().Value <= 0 || fuelPerOne <= 0) return 0;
  // Rounding up keeps a partly burnt piece in the count: 25 fuel at 10 a piece gives 2.5 and shows
  // as 3.
  return static_cast<int>(std::ceil(slot.fuel().Value / fuelPerOne));
}

}  // namespace game::items
