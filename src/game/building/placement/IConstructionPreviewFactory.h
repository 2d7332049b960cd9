#pragma once

#include "ecs/model/ObjectType.h"

namespace game::building {

class PreviewObject;

class IConstructionPreviewFactory {
 public:
  virtual ~IConstructionPreviewFactory() = default;
  // The preview of this type, hidden. There is one for each type, for as long as the scene lives.
  virtual PreviewObject& Create(ecs::ObjectType type) = 0;
};

}  // namespace game::building
