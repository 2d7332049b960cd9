#pragma once

#include "ecs/model/GameEntity.h"
#include "engine/entities/ReactiveSystem.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::world {

// Whoever has nothing to do for his tool takes his weapon back into his hands.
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
