/*
 * Groups the reward and the spawn settings of flying boxes in one described record, and lends out
 * each part by reference, without a copy.
 */
#pragma once

#include "core/settings/IFlyingBoxesBase.h"

namespace core::settings {

struct FlyingBoxes {
  FlyingBoxRewardVo Reward;
  FlyingBoxSpawnSettingsVo SpawnSettings;
};
DESCRIBE(FlyingBoxes, Reward, SpawnSettings)

class FlyingBoxesBase : public IFlyingBoxesBase {
 public:
  FlyingBoxes Data;

  const FlyingBoxRewardVo& Reward() const override { return Data.Reward; }
  const FlyingBoxSpawnSettingsVo& SpawnSettings() const override { return Data.SpawnSettings; }
};

}  // namespace core::settings
