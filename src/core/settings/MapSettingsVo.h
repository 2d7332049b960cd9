#pragma once

#include "engine/describe/Describe.h"

namespace core::settings {

// The ground is a loop: it slides from MoveStart to MoveEnd and is put back.
struct MapSettingsVo {
  engine::Vector3 MoveStart{0, 0, -2.4f};
  engine::Vector3 MoveEnd{0, 0, 2.4f};
  int SpeedMultiplier = 1;  // of getting faster and slower
  int MaxSpeed = 5;
  int GroundTileXCount = 0;
  int GroundTileZCount = 0;
  int GroundTileSize = 0;
  int LocationThresholdDisance = 0;
  int TileCenterOffset = 0;  // columns beside the middle that stay free of interest points
  float SecondTutorialOasisDistance = 0;
};
DESCRIBE(MapSettingsVo, MoveStart, MoveEnd, SpeedMultiplier, MaxSpeed, GroundTileXCount, GroundTileZCount,
         GroundTileSize, LocationThresholdDisance, TileCenterOffset, SecondTutorialOasisDistance)

}  // namespace core::settings
