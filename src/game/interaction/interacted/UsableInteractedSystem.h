#pragma once

#include "game/interaction/interacted/InteractedSystem.h"

namespace game::interaction {

// Switches parts of objects on and off, such as the balloon's handle.
class UsableInteractedSystem : public InteractedSystem {
 public:
  explicit UsableInteractedSystem(ecs::GameContext& game) : InteractedSystem(game) {}

 protected:
  bool Concerns(const ecs::GameEntity& thing) const override {
    return thing.isUsable() && thing.hasUseHandle() && thing.hasOwner();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> usables) override;
};

}  // namespace game::interaction
