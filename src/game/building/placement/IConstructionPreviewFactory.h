#pragma once

#include "ecs/model/ObjectType.h"

namespace game::building {

class PreviewObject;

class IConstructionPreviewFactory {
 public:
  virtual ~IConstructionPreviewFactory() = default;
  // Hidden, and the same one each time. It lives as long as the scene.
  virtual PreviewObject& Create(ecs::ObjectType type) = 0;
};

}  // namespace game::building
