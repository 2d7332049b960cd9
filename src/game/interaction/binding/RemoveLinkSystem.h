#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Link.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::interaction {

// Removes the scene object of an entity that is no longer shown, for example because it is in a bag now.
class RemoveLinkSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit RemoveLinkSystem(ecs::GameContext& game)
      : ReactiveSystem(game, {ecs::GameMatcher::Instantiate().Removed()}) {}

 protected:
  bool Filter(ecs::GameEntity& entity) override {
    return !entity.isInstantiate() && entity.hasLink() && !entity.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> entities) override {
    for (ecs::GameEntity& entity : entities) entity.RemoveLink();
  }
};

}  // namespace game::interaction
