#pragma once

#include <optional>

#include "ecs/model/ItemSources.h"
#include "game/items/IDropContainerService.h"

namespace ecs {
class ActionContext;
class GameEntity;
}  // namespace ecs

namespace game::items {

// Locks a new crate if its content is worth that, and requests the stacks. They are in the crate after
// AddItemInContainerSystem has run.
void SetContent(ecs::GameEntity& container, const DropContainerContent& content, ecs::ActionContext& action,
                ecs::ItemToContainerSource source, std::optional<int> maxItemCountInSlot = {});

}  // namespace game::items
