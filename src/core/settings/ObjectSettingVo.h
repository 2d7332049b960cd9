#pragma once

#include <string>

#include "core/settings/MayMiss.h"
#include "ecs/model/EEquipmentType.h"
#include "ecs/model/ObjectType.h"

namespace core::settings {

// Decides how the entity of such an object is made, and what it can do. Saves hold the numbers.
ENUM(ObjectGroupType, Item = 1, Resource = 3, Consumable = 4, Structure = 5, Container = 6, Station = 7,
     Tool = 8, FlyingBox = 9)

struct ObjectSettingVo {
  ecs::ObjectType Type{};
  std::string Title;
  std::string Description;
  ObjectGroupType ObjectGroup = ObjectGroupType::Item;
  ecs::EEquipmentType EquipmentType{};
  int CoinsEquivalentPerOne = 0;  // what a missing piece costs when crafting
  float FuelPerOne = 0;
  int MaxItemCountInSlot = 1;
  int Durability = 0;  // 0 does not wear
  int Number = 0;      // of its type in saved games
};
MAY_MISS(ObjectSettingVo, EquipmentType, CoinsEquivalentPerOne, FuelPerOne, MaxItemCountInSlot, Durability,
         Number)
DESCRIBE(ObjectSettingVo, Type, Title, Description, ObjectGroup, EquipmentType, CoinsEquivalentPerOne,
         FuelPerOne, MaxItemCountInSlot, Durability, Number)

}  // namespace core::settings
