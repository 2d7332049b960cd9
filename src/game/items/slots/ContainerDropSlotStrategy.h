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
  // Says nothing of a move inside one container.
  void TellOfMove(const ecs::GameEntity& stack, int count, ecs::Uid from, ecs::Uid to);

  ecs::SignalContext& _signal;
};

}  // namespace game::items
