/*
 * Turns a stroke on a resource into requests: one for each item it yields, and one each for the
 * wear of resource and tool. Nothing happens without a tool in hand or an inventory. Whether the
 * stroke counts is settled before the first request is made, because it decides both what is asked
 * for and whether anything wears out.
 */
#include "game/interaction/interacted/HarvestInteractedSystem.h"

#include <algorithm>
#include <span>

#include "ecs/model/GameContext.h"
#include "ecs/model/action/PlayerAction.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ObjectType.h"
#include "game/items/ActionExtensions.h"
#include "game/items/EcsEquipmentUtils.h"
#include "game/items/containers/Stacks.h"

namespace game::interaction {

void HarvestInteractedSystem::React(engine::entities::EntitySpan<ecs::GameEntity> resources) {
  const ecs::GameEntity* tool = FindToolInHands();
  const ecs::GameEntity* inventory = _game.inventoryEntity();
  if (!tool || !inventory) return;
  const ecs::Uid bag = inventory->uid().Value;
  for (const ecs::GameEntity& resource : resources) {
    std::span<const ecs::ItemVo> given =
        _receiptService.GetOutcomeObjects(resource.objectType().Value, ecs::StationType::None);
    // front() and first(1) below need at least one item.
    if (given.empty()) continue;
    // If the first item is worth 2 x 3 = 6 coins, another worth 6 or more counts as well, but one
    // worth 4 does not. If only that last one fits, counts is false. When counts is true, all
    // items are requested, including those that may not fit.
    const bool counts = std::ranges::any_of(given, [&](const ecs::ItemVo& item) {
      return GetWorth(item) >= GetWorth(given.front()) && items::HasRoomInBag(_game, _objects, item);
    });
    if (!counts) given = given.first(1);  // this request fails, and so tells the player that his bag is full
    for (const ecs::ItemVo& item : given)
      items::CreateAddItemInContainer(_action, {.ObjectType = item.Type,
                                                .Count = item.Count,
                                                .ContainerUid = bag,
                                                .Source = ecs::ItemToContainerSource::Harvest});
    if (counts) Strike(resource, *tool);
  }
}

void HarvestInteractedSystem::Strike(const ecs::GameEntity& resource, const ecs::GameEntity& tool) {
  items::CreateChangeDurability(_action, resource.uid().Value, -1);
  _action.CreateEntity().AddPlayerAction(ecs::EPlayerAction::Harvest, 1.0f);
  // The tool pays for each resource, so two resources struck in one frame cost it 2.
  items::CreateChangeDurability(_action, tool.uid().Value, -1);
}

// Worth is that of the whole stack, not of a single piece.
int HarvestInteractedSystem::GetWorth(const ecs::ItemVo& item) const {
  return _objects.GetObject(item.Type).CoinsEquivalentPerOne * item.Count;
}

const ecs::GameEntity* HarvestInteractedSystem::FindToolInHands() const {
  const ecs::GameEntity* item = items::FindItemInHands(_game);
  return item && item->isTool() ? item : nullptr;
}

}  // namespace game::interaction
