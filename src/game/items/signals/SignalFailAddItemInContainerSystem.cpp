/*
 * Passes on a failed attempt to add an item, and follows it with a hint offering more room if the
 * bag was the container and can still grow. The growth itself waits in a callback.
 */
#include "game/items/signals/SignalFailAddItemInContainerSystem.h"

#include "core/signals/MessageSignals.h"
#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/action/CompleteExpandContainer.h"
#include "ecs/model/common/Uid.h"
#include "game/items/containers/Stacks.h"

namespace game::items {

void SignalFailAddItemInContainerSystem::Deliver(const signals::SignalFailAddItemToContainer& failure) {
  _signals.Fire(failure);
  if (!failure.IsInventory) return;
  const ecs::GameEntity& inventory = *_game.inventoryEntity();
  if (!CanGrow(inventory)) return;

  // Runs only when the hint calls it, so it holds the uid by value and not the entity. The action
  // context must still exist then.
  const auto expand = [&action = _action, uid = inventory.uid().Value] {
    action.CreateEntity().AddCompleteExpandContainer(uid, 1, ecs::CompleteActionSourceType::Ads, 0, nullptr);
  };
  _signals.Fire(signals::SignalDisplayHint{.Message = std::string(_texts.Message),
                                           .ButtonText = std::string(_texts.ButtonText),
                                           .Type = core::EHintType::ExpandInventory,
                                           .DisplayVideo = true,
                                           .ExecuteAction = expand});
}

}  // namespace game::items
