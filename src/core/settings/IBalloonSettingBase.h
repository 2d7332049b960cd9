#pragma once

#include <vector>

#include "core/settings/IPatcher.h"
#include "core/settings/MayMiss.h"
#include "engine/animation/Curve.h"

namespace core::settings {

// A place for fuel in a new burner.
struct FuelSlotVo {
  int Index = 0;
  bool Unlocked = false;
  int UnlockPrice = 0;  // coins; 0 opens for an advert
};
MAY_MISS(FuelSlotVo, Unlocked, UnlockPrice)
DESCRIBE(FuelSlotVo, Index, Unlocked, UnlockPrice)

class IBalloonSettingBase : public IPatcher {
 public:
  // From the balloon's height to that of one physics step later.
  virtual const engine::animation::Curve& UpForceCurve() const = 0;
  virtual const engine::animation::Curve& DownForceCurve() const = 0;

  virtual int SecondsFromOneFuel() const = 0;
  virtual float MaxFuelCapacity() const = 0;  // a new game begins with an empty burner
  virtual const std::vector<FuelSlotVo>& FuelSlots() const = 0;
  // How often the hint about gasoline is left out: once in so many times that the burner goes out.
  virtual int DisplayGasolinePurchaseThreshold() const = 0;
};

}  // namespace core::settings
