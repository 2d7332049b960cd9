#pragma once

#include <limits>

#include "ecs/model/common/Uid.h"
#include "game/items/ActionExtensions.h"

namespace quests {

// Puts all pieces into one stack, whatever their number.
inline void PutIntoDropContainer(ecs::ActionContext& action, const ecs::GameEntity& container,
                                 ecs::ObjectType objectType, int count) {
  game::items::CreateAddItemInContainer(action, {.ObjectType = objectType,
                                                 .Count = count,
                                                 .ContainerUid = container.uid().Value,
                                                 .Source = ecs::ItemToContainerSource::NoteQuest,
                                                 .MaxItemCountInSlot = std::numeric_limits<int>::max()});
}

}  // namespace quests
