#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Link.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::interaction {

// Takes the object of an entity out of the scene that is no more to be seen, such as what went into a bag.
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
