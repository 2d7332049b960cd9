#pragma once

#include "game/interaction/interacted/InteractedSystem.h"

namespace ecs {
class ActionContext;
}

namespace game::interaction {

// Picks things up. What does not fit into the bag stays where it lies.
class CollectItemInteractedSystem : public InteractedSystem {
 public:
  CollectItemInteractedSystem(ecs::GameContext& game, ecs::ActionContext& action)
      : InteractedSystem(game), _action(action) {}

 protected:
  bool Concerns(const ecs::GameEntity& thing) const override {
    return thing.hasObjectType() && (thing.isItem() || thing.isConsumable());
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> things) override;

 private:
  void TakeAway(ecs::GameEntity& thing);

  ecs::ActionContext& _action;
};

}  // namespace game::interaction
