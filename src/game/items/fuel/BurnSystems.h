#pragma once

#include "core/services/IntervalExecuteSystem.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
}

// While the burner is lit, its slots burn one after the other.
namespace game::items {

// Lights a slot when the burner is lit, and puts all slots out with it.
class FuelConsumerOnProcessingSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit FuelConsumerOnProcessingSystem(ecs::GameContext& game)
      : ReactiveSystem(
            game, {ecs::GameMatcher::InProcessing().Added(), ecs::GameMatcher::InProcessing().Removed()}),
        _game(game) {}

 private:
  bool Filter(ecs::GameEntity& entity) override {
    return entity.hasMaxFuel() && entity.hasSecondsFromOneFuel() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> burners) override;

  ecs::GameContext& _game;
};

// Takes fuel from the burning slot once a second.
class ConsumeFuelFromFuelSlotSystem : public core::IntervalExecuteSystem {
 public:
  ConsumeFuelFromFuelSlotSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                core::ITimeProvider& time);

 private:
  void UpdateInterval() override;
  float ChangeOf(const ecs::GameEntity& burner, float burnt) const;

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  ecs::EntitySet<ecs::GameEntity> _burning;
};

// Lights the next slot with fuel when one has burnt out.
class FuelSlotBecomesEmptySystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit FuelSlotBecomesEmptySystem(ecs::GameContext& game)
      : ReactiveSystem(game, {ecs::GameMatcher::Count().Removed()}), _game(game) {}

 private:
  bool Filter(ecs::GameEntity& entity) override {
    return entity.isFuelSlot() && !entity.hasFuel() && !entity.hasCount() && entity.isAvailable() &&
           !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> slots) override;

  ecs::GameContext& _game;
};

}  // namespace game::items
