/*
 * Turns a slot's stored end time into a countdown and moves the slot from in processing to
 * completed. The end time is first limited to what the recipe can take, then rounded to seconds.
 * Both the start and the end of a craft are announced by signal entities that carry the slot's
 * uid.
 */
#include "game/items/crafting/SlotTimeSystems.h"

#include <algorithm>
#include <cmath>

#include "ecs/model/SignalContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/InContainer.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/UtcEndDateTime.h"
#include "ecs/model/signal/SignalCraftingSlotProcessingOver.h"
#include "ecs/model/signal/SignalCraftingSlotProcessingStart.h"

namespace game::items {

void AddUtcDateTimeSystem::React(engine::entities::EntitySpan<ecs::GameEntity> entities) {
  for (ecs::GameEntity& entity : entities) {
    const engine::DateTime now = _dateTimeService.UtcNow();
    // More time than the recipe takes is left when the computer's clock has been set back since.
    engine::DateTime& end = entity.utcEndDateTimeInPlace().Value;
    // For a recipe of 60 seconds, an end 300 seconds ahead is moved to 60 seconds from now; an end
    // 20 seconds ahead stays.
    end = std::min(end, now + FindLongestTime(entity));
    const engine::TimeSpan left = end - now;
    // Rounded up, so that the countdown is not shorter than the time left: 12.3 seconds give 13.
    // An end that has passed gives 0, not a negative number.
    entity.ReplaceCountdown(std::max(0.0f, std::ceil(static_cast<float>(left.TotalSeconds()))));
    // A craft from a saved game is under way already. Its station must be told to show that.
    if (entity.isInProcessing())
      _signal.CreateEntity().AddSignalCraftingSlotProcessingStart(entity.uid().Value);
  }
}

// The time that the slot's recipe takes.
engine::TimeSpan AddUtcDateTimeSystem::FindLongestTime(const ecs::GameEntity& slot) const {
  const ecs::GameEntity* station =
      slot.hasInContainer() ? _game.GetEntityWithUid(slot.inContainer().Uid) : nullptr;
  const int seconds = station && station->hasStation() && slot.hasObjectType()
                          ? _receipts.GetProcessTimeS(slot.objectType().Value, station->station().Type)
                          : -1;
  // A recipe time of 0 is valid. Only a negative one, as when the station or the item type is
  // missing, gives the limit of one day.
  return seconds < 0 ? engine::TimeSpan::FromDays(1) : engine::TimeSpan::FromSeconds(seconds);
}

// Slots already in processing are filtered out, so a craft from a saved game is not announced a
// second time here.
void CraftingSlotProcessStartSystem::React(engine::entities::EntitySpan<ecs::GameEntity> slots) {
  for (ecs::GameEntity& slot : slots) {
    slot.isInProcessing(true);
    _signal.CreateEntity().AddSignalCraftingSlotProcessingStart(slot.uid().Value);
  }
}

bool CraftingSlotProcessOverSystem::Filter(ecs::GameEntity& slot) {
  // A countdown that was set again and still runs does not count as over.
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
