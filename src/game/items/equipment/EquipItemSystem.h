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

// Lets the player wear a thing. Weapons and tools also come into his hands. A tool that the hands held before
// keeps its mark Equipped.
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
