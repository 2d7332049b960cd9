#pragma once

#include <vector>

#include "core/settings/ConstructionSettingVo.h"
#include "ecs/model/ConstructionPlace.h"
#include "engine/base/Quaternion.h"

// Which cells suit which section, and which objects hold up others. Pillars do not exist yet and throw an
// Error.
namespace game::building {

bool IsFloor(ecs::ConstructionPlace place);
bool IsFurniture(ecs::ConstructionPlace place);
bool IsWall(ecs::ConstructionPlace place);
bool IsRightOrLeftWall(ecs::ConstructionPlace place);  // the others are in front or behind

// Whether the cell suits the section. It may be taken.
bool IsValidPlace(core::settings::ESectionType sectionType, ecs::ConstructionPlace place);

// The cells in which something may stand that holds up such a section here.
std::vector<ecs::ConstructionPlace> GetSupportPoints(core::settings::ESectionType sectionType,
                                                     ecs::ConstructionPlace place);

// The cells that an object holds up for objects of the supported sections.
std::vector<ecs::ConstructionPlace> GetSupportedPointsBySection(
    core::settings::ESectionType current, ecs::ConstructionPlace place,
    engine::Flags<core::settings::ESectionType> supported, engine::Quaternion rotation);

}  // namespace game::building
