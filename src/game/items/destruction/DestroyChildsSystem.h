#pragma once

#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// When an object is destroyed, destroys its children and its contents in the same frame, and theirs.
class DestroyChildsSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit DestroyChildsSystem(ecs::GameContext& game);

 protected:
  bool Filter(ecs::GameEntity& entity) override { return entity.hasUid() && entity.isDestroyed(); }
  void React(engine::entities::EntitySpan<ecs::GameEntity> parents) override;

 private:
  void DestroyAllOf(ecs::Uid parent);
  void Destroy(ecs::GameEntity& child);

  ecs::GameContext& _game;
};

}  // namespace game::items
