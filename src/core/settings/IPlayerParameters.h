#pragma once

#include "core/settings/IPatcher.h"

namespace core::settings {

// The values that a new player begins with.
class IPlayerParameters : public IPatcher {
 public:
  virtual float Speed() const = 0;
  virtual float JumpSpeed() const = 0;  // how fast a jump's own time runs
  virtual float JumpForce() const = 0;
  virtual float InitialHealth() const = 0;  // these three are also the most that he can have
  virtual float InitialHunger() const = 0;
  virtual float InitialThirst() const = 0;
  virtual float GravityDivider() const = 0;  // of the fall within a jump
};

}  // namespace core::settings
