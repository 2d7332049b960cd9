#pragma once

#include "ecs/model/ObjectType.h"
#include "engine/base/Quaternion.h"
#include "engine/base/Vector.h"

namespace game::items {

// Shows a copy of a collected thing, which soon fades.
class IObjectPreviewService {
 public:
  virtual ~IObjectPreviewService() = default;
  virtual void Show(ecs::ObjectType type, engine::Vector3 viewPosition, engine::Quaternion viewRotation) = 0;
};

}  // namespace game::items
