/*
 * Declares four reactive systems that keep a slot's end time, countdown and flags in step. They do
 * not call each other but are linked through the components: an added end time gives a countdown,
 * and an added countdown puts the slot in processing. A removed countdown has two effects,
 * dropping the end time and completing the craft.
 */
#pragma once

#include "core/services/IDateTimeService.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/IReceiptService.h"

namespace ecs {
class SignalContext;
}

// The end of a craft is stored as a date and time, so that the craft goes on while the game is off. While the
// game runs, a countdown in seconds is made from it.
namespace game::items {

// Reacts to any entity that gets an end time, not only to craft slots. For one that is in no
// station, the limit on the time left falls back to a fixed length.
class AddUtcDateTimeSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  AddUtcDateTimeSystem(ecs::GameContext& game, ecs::SignalContext& signal,
                       const core::IDateTimeService& dateTimeService, const IReceiptService& receipts)
      : ReactiveSystem(game, {ecs::GameMatcher::UtcEndDateTime().Added()}),
        _game(game),
        _signal(signal),
        _dateTimeService(dateTimeService),
        _receipts(receipts) {}

 private:
  bool Filter(ecs::GameEntity& entity) override { return entity.hasUtcEndDateTime(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> entities) override;
  engine::TimeSpan FindLongestTime(const ecs::GameEntity& slot) const;

  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  const core::IDateTimeService& _dateTimeService;
  const IReceiptService& _receipts;
};

// Without this, an entity whose countdown is gone would keep an old end time.
class RemoveUtcDateTimeSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit RemoveUtcDateTimeSystem(ecs::GameContext& game)
      : ReactiveSystem(game, {ecs::GameMatcher::Countdown().Removed()}) {}

 private:
  bool Filter(ecs::GameEntity& entity) override {
    // If a countdown has been put back by now, its end time is still needed and stays.
    return entity.hasUtcEndDateTime() && !entity.hasCountdown();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> entities) override {
    for (ecs::GameEntity& entity : entities) entity.RemoveUtcEndDateTime();
  }
};

// Marks an available craft slot as in processing when it gets a countdown. The flag is also the
// guard: a countdown that is replaced during the craft does not start it again.
class CraftingSlotProcessStartSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  CraftingSlotProcessStartSystem(ecs::GameContext& game, ecs::SignalContext& signal)
      : ReactiveSystem(game, {ecs::GameMatcher::Countdown().Added()}), _signal(signal) {}

 private:
  bool Filter(ecs::GameEntity& slot) override {
    return slot.isCraftSlot() && slot.hasCountdown() && !slot.isInProcessing() && slot.isAvailable();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> slots) override;

  ecs::SignalContext& _signal;
};

// Acts only on slots that are still in processing. A slot that was emptied in the meantime has
// lost that flag, and so is not marked as completed without a product.
class CraftingSlotProcessOverSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  CraftingSlotProcessOverSystem(ecs::GameContext& game, ecs::SignalContext& signal)
      : ReactiveSystem(game, {ecs::GameMatcher::Countdown().Removed()}), _signal(signal) {}

 private:
  bool Filter(ecs::GameEntity& slot) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> slots) override;

  ecs::SignalContext& _signal;
};

}  // namespace game::items
