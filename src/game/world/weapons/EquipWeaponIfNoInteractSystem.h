#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::world {

// Puts the worn weapon back into the player's hands when he looks at nothing that he can use.
class EquipWeaponIfNoInteractSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  EquipWeaponIfNoInteractSystem(ecs::GameContext& game, ecs::ActionContext& action);

 protected:
  bool Filter(ecs::GameEntity& entity) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> infos) override;

 private:
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
};

}  // namespace game::world
