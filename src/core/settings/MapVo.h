/*
 * Describes one map: its scene and sky, where the player appears and how he is turned, and the
 * limits of the safe area.
 */
#pragma once

#include <string>

#include "engine/base/Vector.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct MapVo {
  std::string Name;
  std::string Scene;
  std::string Sky;
  engine::Vector3 PlayerSpawnPoint;
  float PlayerAngleY = 0;
  float SafeAreaRadius = 70;
  int WaitSecondBeforeDeath = 10;  // outside the safe area
};
DESCRIBE(MapVo, Name, Scene, Sky, PlayerSpawnPoint, PlayerAngleY, SafeAreaRadius, WaitSecondBeforeDeath)

}  // namespace core::settings
