#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// Why items come into a container. The numbers are fixed; 8 has no name and belongs to rewards.
ENUM(ItemToContainerSource, Default = 0, Loot = 1, Harvest = 2, Craft = 3, OtherContainer = 4,
     DropContainer = 5, GenerateContent = 6, Hint = 7, DiaryReward = 9, FlyingBox = 10, NoteQuest = 11)
inline constexpr ItemToContainerSource FromReward{8};

// Why items leave a container.
ENUM(ItemFromContainerSource, DiaryReward = 0, Placement = 1, Drop = 2, Use = 3, FrictionlessCraft = 4,
     Craft = 5, DestroyByDurability = 6)

}  // namespace ecs
