#pragma once

#include "core/settings/IObjectsSettingBase.h"
#include "ecs/model/GameEntity.h"
#include "ecs/model/ObjectType.h"
#include "engine/compose/SignalBus.h"
#include "engine/entities/EntitySet.h"
#include "engine/entities/ReactiveSystem.h"
#include "game/items/IDropSlotStrategies.h"
#include "game/items/IReceiptService.h"

namespace ecs {
class ActionContext;
class GameContext;
}  // namespace ecs

namespace game::items {

// When the last piece of the player's weapon breaks in his hands, a spare one of the same type takes its
// place. If there is none, he is offered one for a short break, provided that its recipe offers that too.
class EquipNewItemAfterDestroyOldSystem : public engine::entities::ReactiveSystem<ecs::GameEntity> {
 public:
  EquipNewItemAfterDestroyOldSystem(ecs::GameContext& game, ecs::ActionContext& action,
                                    const IDropSlotStrategies& strategies,
                                    const IReceiptService& receiptService,
                                    const core::settings::IObjectsSettingBase& objects,
                                    engine::compose::SignalBus& signals);

 protected:
  bool Filter(ecs::GameEntity& item) override;
  void React(engine::entities::EntitySpan<ecs::GameEntity> items) override;

 private:
  bool IsInHands(const ecs::GameEntity& item) const;
  ecs::GameEntity* FindSpare(ecs::ObjectType type);
  bool IsGivenForAdvert(ecs::ObjectType type) const;
  void Offer(ecs::ObjectType type);

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  const IDropSlotStrategies& _strategies;
  const IReceiptService& _receiptService;
  const core::settings::IObjectsSettingBase& _objects;
  engine::compose::SignalBus& _signals;
  engine::entities::EntitySet<ecs::GameEntity> _arms;
};

}  // namespace game::items
