/*
 * Finds the drop container of an enemy type. Having none is a normal answer here, unlike in the
 * settings that throw.
 */
#pragma once

#include "core/settings/FindFirst.h"
#include "core/settings/IAiContainerSettingsBase.h"

namespace core::settings {

struct AiContainerVo {
  ecs::EEnemyType EnemyType = ecs::EEnemyType::Seeker;
  DropContainerVo Container;
};
DESCRIBE(AiContainerVo, EnemyType, Container)

class AiContainerSettingsBase : public IAiContainerSettingsBase {
 public:
  std::vector<AiContainerVo> Data;

  const DropContainerVo* Get(ecs::EEnemyType enemyType) const override {
    const AiContainerVo* found = FindFirst(Data, &AiContainerVo::EnemyType, enemyType);
    // Null when the type has no record. Otherwise it points into Data, and is valid only until
    // that list changes.
    return found ? &found->Container : nullptr;
  }
};

}  // namespace core::settings
