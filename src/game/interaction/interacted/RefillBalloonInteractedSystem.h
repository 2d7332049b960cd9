#pragma once

#include "ecs/model/Uid.h"
#include "engine/compose/SignalBus.h"
#include "game/interaction/interacted/InteractedSystem.h"

namespace ecs {
class ActionContext;
}

namespace game::interaction {

// Fills the balloon's burner with the gasoline from the player's bag. The game does not use it: a press on
// the balloon opens the burner's window instead.
class RefillBalloonInteractedSystem : public InteractedSystem {
 public:
  RefillBalloonInteractedSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                engine::compose::SignalBus& signals)
      : InteractedSystem(game), _action(action), _signals(signals) {}

 protected:
  bool Concerns(const ecs::GameEntity& thing) const override { return thing.isBalloon(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> balloons) override;

 private:
  bool Refill(const ecs::GameEntity& balloon);
  const ecs::GameEntity* FindSlot(ecs::Uid balloon) const;

  ecs::ActionContext& _action;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::interaction
