#pragma once

#include "ecs/model/EEquipmentType.h"
#include "engine/compose/SignalBus.h"
#include "game/items/IObjectFactory.h"
#include "game/items/slots/AContainerDropStrategy.h"

namespace game::items {

// The rules of a slot on the player's body: it takes one piece of its own kind, and gives back what was
// there, unless that is just the same.
class EquipmentDropStrategy : public AContainerDropStrategy {
 public:
  EquipmentDropStrategy(ecs::GameContext& game, ecs::ActionContext& action,
                        const core::settings::IObjectsSettingBase& objects, IObjectFactory& factory,
                        ecs::EEquipmentType type, engine::compose::SignalBus& signals)
      : AContainerDropStrategy(game, action, objects), _factory(factory), _type(type), _signals(signals) {}

  void MoveItemToSlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid, ecs::Uid itemUid,
                      int slotIndex) override;
  // Puts one piece on. The others stay where they lie.
  void PutItemToEmptySlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid, int slotIndex);

 private:
  void PutOnOne(ecs::GameEntity& heap, ecs::Uid containerUid, int slotIndex);
  void TellOfEquipping(const ecs::GameEntity& item);

  IObjectFactory& _factory;
  const ecs::EEquipmentType _type;
  engine::compose::SignalBus& _signals;
};

}  // namespace game::items
