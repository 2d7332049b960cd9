/*
 * Holds the balloon's force curves, fuel numbers and fuel slots, and answers for them from Data. A
 * patch reaches only part of this: Take changes the numbers and the slots, while both curves stay
 * as the settings file has them.
 */
#pragma once

#include "core/settings/IBalloonSettingBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

struct BalloonSettings {
  engine::animation::Curve UpForceCurve;
  engine::animation::Curve DownForceCurve;
  int SecondsFromOneFuel = 0;
  float MaxFuelCapacity = 0;
  std::vector<FuelSlotVo> FuelSlots;
  int DisplayGasolinePurchaseThreshold = 0;
};
DESCRIBE(BalloonSettings, UpForceCurve, DownForceCurve, SecondsFromOneFuel, MaxFuelCapacity, FuelSlots,
         DisplayGasolinePurchaseThreshold)

class BalloonSettingBase
    : public Patchable<BalloonSettingBase, IBalloonSettingBase, RemoteConfigParameter::Balloon> {
 public:
  BalloonSettings Data;

  const engine::animation::Curve& UpForceCurve() const override { return Data.UpForceCurve; }
  const engine::animation::Curve& DownForceCurve() const override { return Data.DownForceCurve; }
  int SecondsFromOneFuel() const override { return Data.SecondsFromOneFuel; }
  float MaxFuelCapacity() const override { return Data.MaxFuelCapacity; }
  const std::vector<FuelSlotVo>& FuelSlots() const override { return Data.FuelSlots; }
  int DisplayGasolinePurchaseThreshold() const override { return Data.DisplayGasolinePurchaseThreshold; }

  // The three numbers are taken as they stand in the patch, with no test for a missing value: a 0
  // there becomes 0 here.
  void Take(const BalloonSettingBase& patch) {
    Data.SecondsFromOneFuel = patch.Data.SecondsFromOneFuel;
    Data.MaxFuelCapacity = patch.Data.MaxFuelCapacity;
    Data.DisplayGasolinePurchaseThreshold = patch.Data.DisplayGasolinePurchaseThreshold;
    // Slots are matched by Index and not by their place in the list.
    ApplyPatchToList(Data.FuelSlots, patch.Data.FuelSlots, &FuelSlotVo::Index);
  }
};

}  // namespace core::settings
