#pragma once

#include "ecs/model/GameContext.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// Destroys empty stacks in bags, chests and crates, but not the slots of stations.
class DestroyItemInContainerSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  explicit DestroyItemInContainerSystem(ecs::GameContext& game);

 protected:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> stacks) override;

 private:
  bool IsKept(const ecs::GameEntity& stack) const;

  ecs::GameContext& _game;
};

}  // namespace game::items
