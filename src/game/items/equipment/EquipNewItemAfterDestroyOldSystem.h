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

// When the last piece of what the player fights with breaks in his hands, a spare one takes its place. If he
// has none, he is offered one.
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
