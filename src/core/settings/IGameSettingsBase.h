/*
 * Groups the player's settings and the map's behind one interface. It derives from IPatcher, so
 * both can be patched together, and the virtual destructor comes from there too.
 */
#pragma once

#include "core/settings/IPatcher.h"
#include "core/settings/MapSettingsVo.h"

namespace core::settings {

struct PlayerSettingsVo {
  float Sensetivity = 0.5f;
  float NearbyDistance = 5;  // what counts as near the player
  int FullReviveCoinsPrice = 10;
};
DESCRIBE(PlayerSettingsVo, Sensetivity, NearbyDistance, FullReviveCoinsPrice)

class IGameSettingsBase : public IPatcher {
 public:
  virtual const PlayerSettingsVo& PlayerSettings() const = 0;
  virtual const MapSettingsVo& MapSettings() const = 0;
};

}  // namespace core::settings
