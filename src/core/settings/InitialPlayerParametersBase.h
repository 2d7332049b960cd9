/*
 * Holds the values that a new player begins with and hands them out one by one. The class is tied
 * to the remote parameter InitialPlayerParameters, and Take copies a patch's values over its own,
 * except for GravityDivider.
 */
#pragma once

#include "core/settings/IPlayerParameters.h"
#include "core/settings/Patch.h"
#include "engine/describe/Describe.h"

namespace core::settings {

struct PlayerParameters {
  float Speed = 4;
  float JumpSpeed = 0.4f;
  float JumpForce = 1;
  float InitialHealth = 0;
  float InitialHunger = 0;
  float InitialThirst = 0;
  float GravityDivider = 4;
};
DESCRIBE(PlayerParameters, Speed, JumpSpeed, JumpForce, InitialHealth, InitialHunger, InitialThirst,
         GravityDivider)

class InitialPlayerParametersBase : public Patchable<InitialPlayerParametersBase, IPlayerParameters,
                                                     RemoteConfigParameter::InitialPlayerParameters> {
 public:
  PlayerParameters Data;

  float Speed() const override { return Data.Speed; }
  float JumpSpeed() const override { return Data.JumpSpeed; }
  float JumpForce() const override { return Data.JumpForce; }
  float InitialHealth() const override { return Data.InitialHealth; }
  float InitialHunger() const override { return Data.InitialHunger; }
  float InitialThirst() const override { return Data.InitialThirst; }
  float GravityDivider() const override { return Data.GravityDivider; }

  void Take(const InitialPlayerParametersBase& patch) {
    // Kept aside because the next line overwrites the whole record. With 4 here and 6 in the
    // patch, 4 remains, while Speed and the others come from the patch. A member added to
    // PlayerParameters is patched too unless it is kept in the same way.
    const float gravityDivider = Data.GravityDivider;  // it stays
    Data = patch.Data;
    Data.GravityDivider = gravityDivider;
  }
};

}  // namespace core::settings
