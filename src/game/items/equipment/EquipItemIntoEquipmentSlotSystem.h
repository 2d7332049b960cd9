#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/InContainer.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// What comes to lie in a slot of the player's equipment, he puts on.
class EquipItemIntoEquipmentSlotSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  EquipItemIntoEquipmentSlotSystem(ecs::GameContext& game, ecs::ActionContext& action)
      : ReactiveSystem(game, {ecs::GameMatcher::InContainer().Added()}), _game(game), _action(action) {}

 protected:
  bool Filter(ecs::GameEntity& item) override {
    const ecs::GameEntity* const equipment = _game.equipmentEntity();
    return equipment && item.hasEquippable() && item.hasInContainer() &&
           item.inContainer().Uid == equipment->uid().Value && !item.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> items) override {
    for (const ecs::GameEntity& item : items) _action.CreateEntity().AddEquipItem(item.uid().Value);
  }

 private:
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
};

}  // namespace game::items
