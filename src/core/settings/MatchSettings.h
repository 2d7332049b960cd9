#pragma once

#include <string>

namespace core::settings {

struct MapVo;

// One for the whole process. The splash scene or the menu chooses the map before a game begins.
struct MatchSettings {
  int StoreEntitiesFrequencySec = 5;
  std::string MapName;
  const MapVo* MapSettings = nullptr;
  int BalloonFuelCapacity = 0;
  int InitialCoins = 0;
  float FuelAmountForOneGasoline = 0;
  int ConsumeFuelPerSec = 0;
};

}  // namespace core::settings
