#pragma once

#include "core/settings/DropContainerVo.h"
#include "ecs/model/EEnemyType.h"

namespace core::settings {

class IAiContainerSettingsBase {
 public:
  virtual ~IAiContainerSettingsBase() = default;
  // What a dead enemy leaves. Null when that is nothing.
  virtual const DropContainerVo* Get(ecs::EEnemyType enemyType) const = 0;
};

}  // namespace core::settings
