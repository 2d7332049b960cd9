/*
 * Looks weapons up by object type in one list. Get expects a type that is in it; IsWeapon tells
 * beforehand with a search by the same key.
 */
#pragma once

#include "core/settings/FindFirst.h"
#include "core/settings/IWeaponBase.h"

namespace core::settings {

class WeaponBase : public IWeaponBase {
 public:
  std::vector<WeaponVo> Data;

  const WeaponVo& Get(ecs::ObjectType type) const override {
    return GetFirst(Data, &WeaponVo::Type, type, "[WeaponBase] Cannot find weapon with type: {0}");
  }
  bool IsWeapon(ecs::ObjectType type) const override { return FindFirst(Data, &WeaponVo::Type, type); }
};

}  // namespace core::settings
