#include "game/items/crafting/SlotTimeSystems.h"

#include <algorithm>
#include <cmath>

#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/UtcEndDateTime.h"
#include "ecs/model/signal/SignalCraftingSlotProcessingOver.h"
#include "ecs/model/signal/SignalCraftingSlotProcessingStart.h"

namespace game::items {

void AddUtcDateTimeSystem::React(engine::entities::EntitySpan<ecs::GameEntity> entities) {
  for (ecs::GameEntity& entity : entities) {
    const engine::TimeSpan left = entity.utcEndDateTime().Value - _dateTimeService.UtcNow();
    entity.ReplaceCountdown(std::max(0.0f, std::ceil(static_cast<float>(left.TotalSeconds()))));
    // A craft from a saved game is under way already. Its station must be told to show that.
    if (entity.isInProcessing())
      _signal.CreateEntity().AddSignalCraftingSlotProcessingStart(entity.uid().Value);
  }
}

void CraftingSlotProcessStartSystem::React(engine::entities::EntitySpan<ecs::GameEntity> slots) {
  for (ecs::GameEntity& slot : slots) {
    slot.isInProcessing(true);
    _signal.CreateEntity().AddSignalCraftingSlotProcessingStart(slot.uid().Value);
  }
}

bool CraftingSlotProcessOverSystem::Filter(ecs::GameEntity& slot) {
  const bool isOver = !slot.hasCountdown() || slot.countdown().CurrentTimeS == 0;
  return slot.isCraftSlot() && slot.isInProcessing() && slot.isAvailable() && isOver;
}

void CraftingSlotProcessOverSystem::React(engine::entities::EntitySpan<ecs::GameEntity> slots) {
  for (ecs::GameEntity& slot : slots) {
    slot.isInProcessing(false);
    slot.isCompleted(true);
    _signal.CreateEntity().AddSignalCraftingSlotProcessingOver(slot.uid().Value);
  }
}

}  // namespace game::items
