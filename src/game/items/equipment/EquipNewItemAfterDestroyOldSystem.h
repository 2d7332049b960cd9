#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/GameEntity.h"
#include "ecs/model/ObjectType.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/IDropSlotStrategies.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::items {

// When the last piece of the player's weapon breaks in his hands, the best-kept one of the same type in his
// bag takes its place, or else one from his chests. If there is none, he is offered a new one for a short
// break.
class EquipNewItemAfterDestroyOldSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  EquipNewItemAfterDestroyOldSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                    const IDropSlotStrategies& strategies,
                                    const core::settings::IObjectsSettingBase& objects,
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
  const core::settings::IObjectsSettingBase& _objects;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
