#pragma once

#include "ecs/model/SignalContext.h"
#include "game/items/slots/AContainerDropStrategy.h"

namespace game::items {

// The slots of bags, chests, crates and stations take everything.
class ContainerDropSlotStrategy : public AContainerDropStrategy {
 public:
  ContainerDropSlotStrategy(ecs::GameContext& game, ecs::ActionContext& action, ecs::SignalContext& signal,
                            const core::settings::IObjectsSettingBase& objects)
      : AContainerDropStrategy(game, action, objects), _signal(signal) {}

  void MoveItemToSlot(ecs::GameEntity& selectedItem, ecs::Uid containerUid, ecs::Uid itemUid,
                      int slotIndex) override;

 private:
  void TellOfMove(const ecs::GameEntity& stack, ecs::Uid containerUid);

  ecs::SignalContext& _signal;
};

}  // namespace game::items
