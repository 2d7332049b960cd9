#pragma once

#include "core/settings/WeaponVo.h"

namespace core::settings {

class IWeaponBase {
 public:
  virtual ~IWeaponBase() = default;
  virtual const WeaponVo& Get(ecs::ObjectType type) const = 0;  // throws for what is no weapon
  virtual bool IsWeapon(ecs::ObjectType type) const = 0;
};

}  // namespace core::settings
