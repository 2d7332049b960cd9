#pragma once

#include "engine/base/EnumNames.h"

namespace tutorial {

// Their names stand in the player's files, and in what is counted.
ENUM(ETutorialType, CameraControl, CollectPlank, CollectOre, CollectAxe, CollectRifle, StartFly, Diary, Fly,
     HarvestTree, HarvestStones)

}  // namespace tutorial
