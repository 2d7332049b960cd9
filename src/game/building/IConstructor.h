/*
 * Splits building into a question and an action, so that a caller can search a list of builders.
 */
#pragma once

#include "core/settings/ObjectSettingVo.h"
#include "ecs/model/ConstructionPlace.h"
#include "engine/base/Quaternion.h"

namespace ecs {
class GameEntity;
}

namespace game::building {

// Builds the objects of one group, such as chests.
class IConstructor {
 public:
  virtual ~IConstructor() = default;
  // Construct is not given the group, so the caller has to ask here first.
  virtual bool CanConstruct(core::settings::ObjectGroupType groupType, ecs::ObjectType objectType) const = 0;
  virtual ecs::GameEntity& Construct(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                                     engine::Quaternion rotation) = 0;
};

}  // namespace game::building
