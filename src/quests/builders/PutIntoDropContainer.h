#pragma once

#include "ecs/model/ItemVo.h"
#include "quests/builders/QuestWorld.h"

namespace quests {

// Puts the item into the crate, all pieces in one stack, and unlocks it: what a quest gives costs nothing.
void PutIntoDropContainer(const QuestWorld& world, ecs::GameEntity& crate, const ecs::ItemVo& item);

}  // namespace quests
