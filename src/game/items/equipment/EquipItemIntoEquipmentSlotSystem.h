#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/InContainer.h"
#include "engine/entities/ReactiveSystem.h"

namespace game::items {

// The player puts on what comes into his equipment. What he moves to any other slot loses the mark Equipped.
// A tool stays in his hands as long as he carries it.
class EquipItemIntoEquipmentSlotSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  EquipItemIntoEquipmentSlotSystem(ecs::GameContext& game, ecs::ActionContext& action)
      : ReactiveSystem(game, {ecs::GameMatcher::InContainer().Added()}), _game(game), _action(action) {}

 protected:
  bool Filter(ecs::GameEntity& item) override {
    return _game.equipmentEntity() && (item.hasEquippable() || item.isEquipped()) && item.hasInContainer() &&
           !item.isDestroyed();
  }
  void React(engine::entities::EntitySpan<ecs::GameEntity> items) override {
    const ecs::Uid equipment = _game.equipmentEntity()->uid().Value;
    for (ecs::GameEntity& item : items)
      if (item.inContainer().Uid == equipment)
        _action.CreateEntity().AddEquipItem(item.uid().Value);
      else
        item.isEquipped(false);
  }

 private:
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
};

}  // namespace game::items
