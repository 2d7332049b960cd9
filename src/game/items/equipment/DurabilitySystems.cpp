/*
 * Treats a stack as several pieces that share one Durability, that of the piece in use. When it
 * runs out, the first system requests the removal of one piece. The new count then triggers the
 * second system, which requests fresh durability for the next piece. A stack of 3 at durability 0
 * thus becomes 2 with a whole piece in use.
 */
#include "game/items/equipment/DurabilitySystems.h"

#include <cmath>
#include <limits>

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/action/RemoveItemFromContainer.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Count.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/InContainer.h"
#include "game/items/ActionExtensions.h"

namespace game::items {

using ecs::GameEntity;
using ecs::GameMatcher;

ItemDurabilitySystem::ItemDurabilitySystem(ecs::GameContext& game, ecs::ActionContext& action)
    : ReactiveSystem(game, {GameMatcher::Durability().Added()}), _action(action) {}

bool ItemDurabilitySystem::Filter(GameEntity& item) {
  // InContainer separates carried items from resources in the world, which DestroyResourceSystem
  // handles.
  return item.hasInContainer() && item.hasDurability() && item.durability().Value <= 0 && !item.isDestroyed();
}

// Names the stack itself, since another stack of the type may lie before it and still be whole.
void ItemDurabilitySystem::React(engine::entities::EntitySpan<GameEntity> items) {
  for (const GameEntity& item : items)
    _action.CreateEntity().AddRemoveItemFromContainer(item.uid().Value, 1, item.inContainer().Uid,
                                                      ecs::ItemFromContainerSource::DestroyByDurability);
}

RestoreEquippedItemDurabilityWhenCountChangedSystem::RestoreEquippedItemDurabilityWhenCountChangedSystem(
    ecs::GameContext& game, ecs::ActionContext& action)
    : ReactiveSystem(game, {GameMatcher::Count().Added()}), _action(action) {}

bool RestoreEquippedItemDurabilityWhenCountChangedSystem::Filter(GameEntity& item) {
  // A count of 0 means the last piece is gone, so there is nothing to restore. Durability must be
  // 0 within 1e-5: a half-worn stack that merely gains pieces keeps its wear.
  return (item.isEquipped() || item.isTool()) && item.hasCount() && item.count().Value > 0 &&
         item.hasInContainer() && item.hasDurability() && std::abs(item.durability().Value) < 1e-5f &&
         !item.isDestroyed();
}

void RestoreEquippedItemDurabilityWhenCountChangedSystem::React(
    engine::entities::EntitySpan<GameEntity> items) {
  for (const GameEntity& item : items)
    CreateChangeDurability(_action, item.uid().Value, std::numeric_limits<float>::max());
}

}  // namespace game::items
