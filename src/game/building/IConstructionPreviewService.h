#pragma once

#include <optional>

#include "ecs/model/ConstructionPlace.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"
#include "engine/base/Quaternion.h"

namespace game::building {

// Shows what the player is about to build, in the place where it would stand.
class IConstructionPreviewService {
 public:
  virtual ~IConstructionPreviewService() = default;
  virtual bool IsValidPlacement() const = 0;  // whether it may stand there
  virtual ecs::ConstructionPlace Place() const = 0;
  virtual engine::Quaternion Rotation() const = 0;

  // To be called each frame in building mode. The last argument is the object that is being moved, whose own
  // cell counts as free.
  virtual void Show(ecs::ObjectType type, engine::Vector3 viewPosition, engine::Quaternion viewRotation,
                    engine::Quaternion objectRotation, std::optional<ecs::Uid> ignoreAttachedObjectUid) = 0;
  // By one step. The next Show applies it.
  virtual void RotateLeft() = 0;
  virtual void RotateRight() = 0;
  virtual void Hide() = 0;
};

}  // namespace game::building
