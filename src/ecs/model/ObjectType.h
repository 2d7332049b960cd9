#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// Things and items. Settings/Game/ObjectsSettingBase.json may list more; a new one stands here only when code
// names it. The old ones stay: the start checks that their numbers, which saves hold, are the same in both.
ENUM_CONSTANTS(ObjectType, None = 0, Plank, Wood, Stone, Flint, Fiber, Gasoline, Axe, Pickaxe, WoodenFloor,
               BottleOfWater, Apple, Tree, StoneBoulder, Balloon, DropContainer, Bonfire, Furnace, Coal,
               Workbench, IronBar, Ore, SteelBar, Nail, Smithy, Smelter, ImprovedFurnace, PalmTree, DryBush,
               Cactus, OreVein, GoldVein, Wreck, GoldOre, Cloth, Chitin, Gear, Coin, Dates, Rope, Chest,
               CactusFruit, RawMeat, GoldBar, CookedMeat, Stew, HerbTea, Bandage, WoodenWall, WoodenDoorway,
               WoodenWindow, WoodenStairs, WoodenRail, StoneFloor, StoneWall, Bed, Table, Stool, Lantern,
               PottedPalm, IronHatchet, BeetleMandibles, WoodenSpear, FightingAxe, Revolver, Shotgun, Rifle,
               StoneSpear, SeekerFangs, Hat, Goggles, Poncho, SandBoots, FlyingBox, Note = 74)

}  // namespace ecs
