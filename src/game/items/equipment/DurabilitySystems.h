#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::items {

// Removes a worn-out piece from its stack.
class ItemDurabilitySystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  ItemDurabilitySystem(ecs::GameContext& game, ecs::ActionContext& action);

 protected:
  bool Filter(ecs::GameEntity& item) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> items) override;

 private:
  ecs::ActionContext& _action;
};

// Makes the next piece of a worn stack whole when the one before it has worn out.
class RestoreEquippedItemDurabilityWhenCountChangedSystem
    : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  RestoreEquippedItemDurabilityWhenCountChangedSystem(ecs::GameContext& game, ecs::ActionContext& action);

 protected:
  bool Filter(ecs::GameEntity& item) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> items) override;

 private:
  ecs::ActionContext& _action;
};

}  // namespace game::items
