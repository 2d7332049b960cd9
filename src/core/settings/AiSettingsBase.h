/*
 * Looks up the settings of an enemy type, and lets a patch change the list record by record.
 */
#pragma once

#include "core/settings/IAiSettingsBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

class AiSettingsBase : public Patchable<AiSettingsBase, IAiSettingsBase, RemoteConfigParameter::Ai> {
 public:
  std::vector<AiSettingsVo> Data;

  const std::vector<AiSettingsVo>& Settings() const override { return Data; }
  const AiSettingsVo& Get(ecs::EEnemyType type) const override {
    return GetFirst(Data, &AiSettingsVo::EnemyType, type,
                    "[AiSettingsBase] Cannot find settings for enemy type: {0}");
  }
  // EnemyType is the key by which the patch's records are matched with those in Data.
  void Take(const AiSettingsBase& patch) { ApplyPatchToList(Data, patch.Data, &AiSettingsVo::EnemyType); }
};

}  // namespace core::settings
