#pragma once

#include "engine/base/EnumNames.h"

namespace ecs {

// Every thing and item in the world. Settings/Game/ObjectsSettingBase.json lists them all, with the numbers
// that saves hold. A new one needs a constant here only when code names it.
ENUM_CONSTANTS(ObjectType, None = 0, Plank, Wood, Stone, Flint, Fiber, Gasoline, Axe, Pickaxe, WoodenFloor,
               BottleOfWater, Apple, Tree, StoneBoulder, Balloon, DropContainer, Bonfire, Furnace, Coal,
               Workbench, IronBar, Ore, SteelBar, Nail, Smithy, Smelter, ImprovedFurnace, PalmTree, DryBush,
               Cactus, OreVein, GoldVein, Wreck, GoldOre, Cloth, Chitin, Gear, Coin, Dates, Rope, Chest,
               CactusFruit, RawMeat, GoldBar, CookedMeat, Stew, HerbTea, Bandage, WoodenWall, WoodenDoorway,
               WoodenWindow, WoodenStairs, WoodenRail, StoneFloor, StoneWall, Bed, Table, Stool, Lantern,
               PottedPalm, IronHatchet, BeetleMandibles, WoodenSpear, FightingAxe, Revolver, Shotgun, Rifle,
               StoneSpear, SeekerFangs, Hat, Goggles, Poncho, SandBoots, FlyingBox, Note = 74)

}  // namespace ecs
