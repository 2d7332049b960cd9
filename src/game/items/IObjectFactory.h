#pragma once

#include <optional>

#include "core/settings/ObjectSettingVo.h"

namespace ecs {
class GameEntity;
}

namespace game::items {

// Makes the entity of any type of object with the components that its settings give it. Position and owner
// are up to the caller.
class IObjectFactory {
 public:
  virtual ~IObjectFactory() = default;
  // The settings say which group the type belongs to, unless the caller wants another one.
  virtual ecs::GameEntity& Create(ecs::ObjectType type,
                                  std::optional<core::settings::ObjectGroupType> expectedGroup = {}) = 0;
};

}  // namespace game::items
