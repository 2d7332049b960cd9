#pragma once

#include <optional>

#include "ecs/model/ConstructionPlace.h"
#include "ecs/model/ObjectType.h"
#include "ecs/model/Uid.h"
#include "engine/base/Quaternion.h"

namespace ecs {
class GameEntity;
}

namespace game::building {

// Knows what stands where on the deck, and what may be built or moved.
class IConstructionsService {
 public:
  virtual ~IConstructionsService() = default;
  // Moves the object out of the cell in which it stood before.
  virtual void Add(ecs::ConstructionPlace place, ecs::Uid uid) = 0;
  virtual bool IsFloor(const ecs::GameEntity& entity) const = 0;
  virtual bool IsEmpty(ecs::ConstructionPlace place) const = 0;
  // Uid::Empty when there is none.
  virtual ecs::Uid GetAttachedObject(ecs::ConstructionPlace place) const = 0;

  // The cell must be free, and something must hold the object up. When an object is moved, its own cell
  // counts as free.
  virtual bool CanBuild(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                        std::optional<ecs::Uid> selfObjectUid = {}) const = 0;
  // False while something rests on the object that nothing else would hold.
  virtual bool CanMove(ecs::ObjectType objectType, ecs::ConstructionPlace place,
                       engine::Quaternion rotation) const = 0;
};

}  // namespace game::building
