#pragma once

#include "engine/base/EnumNames.h"

namespace tutorial {

// The tutorials. Their names are stored with the player's progress and sent with analytics events. Some
// belong to no factory of their own: scenarios and reports use them.
ENUM(ETutorialType, CameraControl, CollectPlank, Fly, CraftAndPlaceWoodenFloor, CraftAndPlaceBonfire,
     CraftCoalInBonfire, Land, CraftAxe, HarvestResource, DropContainer, InventoryExpand, DailyQuestDisplayed,
     DailyQuestClaimed, CraftAndPlaceWorkbench, CraftRopeInWorkbench, CollectOre, CollectAxe,
     CollectWoodenSpear, HarvestTree, HarvestStones, StartFly, Diary, CraftRevolver, ShootAtFlyingBox,
     CollectRifle)

}  // namespace tutorial
