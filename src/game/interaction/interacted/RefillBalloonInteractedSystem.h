#pragma once

#include "ecs/model/Uid.h"
#include "game/interaction/interacted/InteractedSystem.h"

namespace ecs {
class ActionContext;
}

namespace game::interaction {

// Fills the balloon's burner with the gasoline from the player's bag. The game does not use it: a press on
// the balloon opens the burner's window instead.
class RefillBalloonInteractedSystem : public InteractedSystem {
 public:
  RefillBalloonInteractedSystem(ecs::GameContext& game, ecs::ActionContext& action)
      : InteractedSystem(game), _action(action) {}

 protected:
  bool Concerns(const ecs::GameEntity& thing) const override { return thing.isBalloon(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> balloons) override;

 private:
  const ecs::GameEntity* FindSlot(ecs::Uid balloon) const;

  ecs::ActionContext& _action;
};

}  // namespace game::interaction
