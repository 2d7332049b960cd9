/*
 * In each step picks the place that counts for the player, looks for an oasis around it and
 * compares the result with the location stored on him. That component is the only memory between
 * steps, so staying in an oasis is announced just once.
 */
#pragma once

#include "core/services/IntervalExecuteSystem.h"
#include "ecs/model/GameContext.h"
#include "engine/compose/SignalBus.h"

namespace ecs {
class SignalContext;
}

namespace game::world {

// Knows which oasis the player is in, and tells when he comes and goes.
class PlayerLocationSystem : public core::IntervalExecuteSystem {
 public:
  PlayerLocationSystem(ecs::GameContext& game, core::ITimeProvider& time, ecs::SignalContext& signal,
                       engine::compose::SignalBus& signals);

 private:
  void UpdateInterval() override;
  engine::Vector3 PlaceOf(const ecs::GameEntity& player) const;
  // Null when no oasis contains the point. Where two overlap, the first one found wins.
  const ecs::GameEntity* FindOasisAround(engine::Vector3 point) const;
  // Going straight from one oasis into another announces the new one without an exit from the old.
  void Enter(ecs::GameEntity& player, const ecs::GameEntity& oasis);
  void Exit(ecs::GameEntity& player);

  ecs::GameContext& _game;
  ecs::SignalContext& _signal;
  engine::compose::SignalBus& _signals;
  ecs::EntitySet<ecs::GameEntity> _oases;
};

}  // namespace game::world
