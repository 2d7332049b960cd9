#pragma once

#include <string>

#include "ecs/model/ItemVo.h"
#include "engine/base/Vector.h"
#include "quests/builders/QuestWorld.h"

namespace quests {

// Which crates come into question.
enum class Crates { OpenFirst, All };

// Puts the item into the crate of the location that is nearest to the point, all pieces in one stack. It
// takes a locked one only where there are no others, or when all come into question, and unlocks it: what a
// quest gives costs nothing. False when the location has no crate.
bool PutIntoDropContainer(const QuestWorld& world, engine::Vector3 point, const std::string& locationName,
                          const ecs::ItemVo& item, Crates crates = Crates::OpenFirst);

}  // namespace quests
