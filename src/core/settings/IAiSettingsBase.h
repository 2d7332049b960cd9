#pragma once

#include "core/settings/AiSettingsVo.h"
#include "core/settings/IPatcher.h"

namespace core::settings {

class IAiSettingsBase : public IPatcher {
 public:
  virtual const std::vector<AiSettingsVo>& Settings() const = 0;
  virtual const AiSettingsVo& Get(ecs::EEnemyType type) const = 0;  // throws when there are none
};

}  // namespace core::settings
