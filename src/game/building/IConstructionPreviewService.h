#pragma once

#include <optional>

#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"
#include "engine/base/Quaternion.h"

namespace game::building {

// Shows what the player is about to build, where he would put it.
class IConstructionPreviewService {
 public:
  virtual ~IConstructionPreviewService() = default;
  // Each frame while he builds. An object that is being moved does not stand in its own way.
  virtual void Show(ecs::ObjectType type, engine::Vector3 viewPosition, engine::Quaternion viewRotation,
                    engine::Quaternion objectRotation, std::optional<ecs::Uid> ignoreAttachedObjectUid) = 0;
  virtual void Hide() = 0;
};

}  // namespace game::building
