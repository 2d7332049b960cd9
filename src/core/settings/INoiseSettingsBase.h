#pragma once

#include "core/settings/IPatcher.h"
#include "ecs/model/EPlayerAction.h"

namespace core::settings {

class INoiseSettingsBase : public IPatcher {
 public:
  virtual float GetNoise(ecs::EPlayerAction action) const = 0;  // throws for an action that has none
  virtual float RegularNoise() const = 0;                       // what the open sand makes of it
  virtual float NoiseDieDown() const = 0;                       // a second, while the player is off the sand

  // When false, the player makes no noise. The tutorial uses that.
  virtual bool EnableNoiseCreation() const = 0;
  virtual void EnableNoiseCreation(bool enable) = 0;
};

}  // namespace core::settings
