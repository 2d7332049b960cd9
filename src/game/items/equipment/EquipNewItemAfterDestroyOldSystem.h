#pragma once

#include "ecs/model/GameEntity.h"
#include "ecs/model/ObjectType.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/EntitySet.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/IDropSlotStrategies.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::items {

// When the last piece of the player's weapon breaks in his hands, a spare one of the same type takes its
// place. If there is none, the player is offered one.
class EquipNewItemAfterDestroyOldSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  EquipNewItemAfterDestroyOldSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                    const IDropSlotStrategies& strategies,
                                    engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::GameEntity& item) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> items) override;

 private:
  bool IsInHands(const ecs::GameEntity& item) const;
  ecs::GameEntity* FindSpare(ecs::ObjectType type);
  void Offer(ecs::ObjectType type);

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const IDropSlotStrategies& _strategies;
  engine::compose::SignalBus& _signals;
  engine::entities::EntitySet<ecs::GameEntity> _arms;
};

}  // namespace game::items
