#pragma once

#include "core/settings/IEquipmentSlots.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "game/items/IContainerService.h"
#include "game/items/IDropSlotStrategies.h"

namespace tutorial {

// Puts on a thing from the player's bag, unless he wears one of that kind already.
class ItemEquipper {
 public:
  ItemEquipper(ecs::GameContext& game, ecs::ActionContext& action, game::items::IContainerService& containers,
               const game::items::IDropSlotStrategies& rules, const core::settings::IEquipmentSlots& slots)
      : _game(game), _action(action), _containers(containers), _rules(rules), _slots(slots) {}

  void Equip(ecs::ObjectType type);

 private:
  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  game::items::IContainerService& _containers;
  const game::items::IDropSlotStrategies& _rules;
  const core::settings::IEquipmentSlots& _slots;
};

}  // namespace tutorial
