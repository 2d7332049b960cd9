#pragma once

#include "core/settings/IPatcher.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct CameraSettingsVo {
  engine::Vector3 BasicOffset;  // the eyes, from where the player stands
  float MaxAngle = 0;           // degrees of pitch
  float MinAngle = 0;
};
DESCRIBE(CameraSettingsVo, BasicOffset, MaxAngle, MinAngle)

class ICameraBase : public IPatcher {
 public:
  virtual const CameraSettingsVo& Settings() const = 0;
};

}  // namespace core::settings
