/*
 * Gives the container settings for an object type by reference, so null cannot stand for a missing
 * type.
 */
#pragma once

#include "core/settings/IPatcher.h"
#include "ecs/model/ContainerSettings.h"
#include "ecs/model/ObjectType.h"

namespace core::settings {

class IChestsBase : public IPatcher {
 public:
  virtual const ecs::ContainerSettings& GetSettingsByType(ecs::ObjectType objectType) const = 0;  // or throws
};

}  // namespace core::settings
