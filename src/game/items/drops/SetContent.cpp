/*
 * Applies generated or given content to a crate: the lock and its price are set on the entity at
 * once, while the stacks are only requested.
 */
#include "game/items/drops/SetContent.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Coins.h"
#include "game/items/ActionExtensions.h"

namespace game::items {

void SetContent(ecs::GameEntity& container, const DropContainerContent& content, ecs::ActionContext& action,
                ecs::ItemToContainerSource source, std::optional<int> maxItemCountInSlot) {
  const bool isLocked = content.Type == core::settings::EDropContainerType::Locked;
  container.isLocked(isLocked);
  // The price stays on the crate as Coins until UnlockDropContainerSystem reads and removes it.
  if (isLocked) container.AddCoins(content.UnlockCoinPrice);

  // The uid comes from the crate and not from the item, since content from
  // ReviveDropContainerService carries none.
  for (const ItemData& item : content.Items)
    CreateAddItemInContainer(action, {.ObjectType = item.ObjectType,
                                      .Count = item.Count,
                                      .ContainerUid = container.uid().Value,
                                      .Source = source,
                                      .MaxItemCountInSlot = maxItemCountInSlot});
}

}  // namespace game::items
