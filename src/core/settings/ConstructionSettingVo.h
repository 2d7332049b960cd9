#pragma once

#include "core/settings/MayMiss.h"
#include "ecs/model/ObjectType.h"
#include "engine/describe/Flags.h"

namespace core::settings {

ENUM(EAlignType, Center = 0, Edge = 1)
ENUM(EConstructionType, Structure = 0, Furniture = 1)

// Where on the building grid something stands. None is furniture, which stands on a floor.
ENUM(ESectionType, None = 1, Floor = 2, Wall = 4, Pillar = 8, Stairs = 16)

struct ConstructionSettingVo {
  ecs::ObjectType Type{};
  EAlignType AlignType{};
  ESectionType SectionType = ESectionType::None;
  engine::Flags<ESectionType> SupportType = ESectionType::None;  // what it holds up
  EConstructionType ConstructionType = EConstructionType::Furniture;
};
MAY_MISS(ConstructionSettingVo, AlignType, SectionType, SupportType, ConstructionType)
DESCRIBE(ConstructionSettingVo, Type, AlignType, SectionType, SupportType, ConstructionType)

}  // namespace core::settings
