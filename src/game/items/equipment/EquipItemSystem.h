#pragma once

#include "ecs/model/action/EquipItem.h"
#include "engine/compose/SignalBus.h"
#include "game/items/containers/RequestSystem.h"

namespace ecs {
class GameContext;
class GameEntity;
}  // namespace ecs

namespace game::items {

// Lets the player wear a thing, or take it into his hands if it is a weapon or a tool. What his hands held
// before stays his: he takes it up again when there is work for it.
class EquipItemSystem : public RequestSystem<&ecs::ActionEntity::equipItem> {
 public:
  EquipItemSystem(ecs::ActionContext& action, ecs::GameContext& game, engine::compose::SignalBus& signals)
      : RequestSystem(action, ecs::ActionMatcher::EquipItem()), _game(game), _signals(signals) {}

 private:
  void CarryOut(const Request& request, ecs::ActionEntity&) override;
  static void TakeIntoHands(ecs::GameEntity& player, const ecs::GameEntity& item);

  ecs::GameContext& _game;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
