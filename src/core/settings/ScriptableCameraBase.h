/*
 * Holds the camera settings as a single value, so a patch under the Camera parameter replaces Data
 * whole, not record by record.
 */
#pragma once

#include "core/settings/ICameraBase.h"
#include "core/settings/Patch.h"

namespace core::settings {

class ScriptableCameraBase
    : public Patchable<ScriptableCameraBase, ICameraBase, RemoteConfigParameter::Camera> {
 public:
  CameraSettingsVo Data;

  const CameraSettingsVo& Settings() const override { return Data; }
  void Take(const ScriptableCameraBase& patch) { Data = patch.Data; }
};

}  // namespace core::settings
