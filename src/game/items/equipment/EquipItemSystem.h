#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/ActionMatcher.h"
#include "ecs/model/action/EquipItem.h"
#include "ecs/runtime/RequestSystem.h"
#include "engine/compose/SignalBus.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::items {

// Lets the player wear a thing, or take it into his hands if it is a weapon or a tool. What his hands held
// before stays his: he takes it up again when there is work for it.
class EquipItemSystem : public ecs::RequestSystem<&ecs::ActionEntity::equipItem> {
 public:
  EquipItemSystem(ecs::ActionContext& action, ecs::GameContext& game, engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::EquipItem()), _game(game), _signals(signals) {}

 private:
  void CarryOut(const Request& request) override;
  static void TakeIntoHands(ecs::GameEntity& player, const ecs::GameEntity& item);

  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
