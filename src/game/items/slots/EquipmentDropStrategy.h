#pragma once

#include "ecs/model/EEquipmentType.h"
#include "engine/compose/SignalBus.h"
#include "game/items/slots/AContainerDropStrategy.h"

namespace game::items {

// A slot on the player's body takes one piece of one kind.
class EquipmentDropStrategy : public AContainerDropStrategy {
 public:
  EquipmentDropStrategy(ecs::GameContext& game, ecs::ActionContext& action,
                        const core::settings::IObjectsSettingBase& objects, ecs::EEquipmentType type,
                        engine::compose::SignalBus& signals)
      : AContainerDropStrategy(game, action, objects), _type(type), _signals(signals) {}

  void MoveItemToSlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid, ecs::Uid itemUid,
                      int slotIndex) override;
  // One piece. The others go back to where they lay.
  void PutItemToEmptySlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid, int slotIndex);

 private:
  void TellOfEquipping(const ecs::GameEntity& item);

  const ecs::EEquipmentType _type;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
