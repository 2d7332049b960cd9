#pragma once

#include "ecs/model/ConstructionPlace.h"
#include "ecs/model/ObjectType.h"
#include "engine/base/Quaternion.h"

namespace ecs {
class GameEntity;
}

namespace game::building {

// Makes the entity of anything that can stand on deck, with all that it needs to work.
class IFurnitureFactory {
 public:
  virtual ~IFurnitureFactory() = default;
  virtual ecs::GameEntity& Create(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                                  engine::Quaternion rotation) = 0;
};

}  // namespace game::building
