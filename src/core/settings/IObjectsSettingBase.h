/*
 * Finds an object's settings by its type, or collects pointers to those that a predicate accepts.
 * The predicate sees each candidate as const and can't change it.
 */
#pragma once

#include <functional>
#include <vector>

#include "core/settings/IPatcher.h"
#include "core/settings/ObjectSettingVo.h"

namespace core::settings {

class IObjectsSettingBase : public IPatcher {
 public:
  virtual const ObjectSettingVo& GetObject(ecs::ObjectType type) const = 0;  // throws when there is none
  virtual std::vector<const ObjectSettingVo*> GetObjectsByPredicate(
      const std::function<bool(const ObjectSettingVo&)>& predicate) const = 0;
};

}  // namespace core::settings
