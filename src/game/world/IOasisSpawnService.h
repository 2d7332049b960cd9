#pragma once

#include <string>

#include "ecs/model/Uid.h"
#include "engine/base/Vector.h"

namespace ecs {
class GameEntity;
}

namespace game::world {

// Puts oases on the map, and modules on the places that an oasis has for them. Functions that add a module
// return it, or null when there is no free place.
class IOasisSpawnService {
 public:
  virtual ~IOasisSpawnService() = default;

  virtual ecs::GameEntity* SpawnOasisByChance(engine::Vector3 position) = 0;  // null: there is none to choose
  virtual void SpawnOasisByQueue(engine::Vector3 position) = 0;
  virtual void SpawnTutorialOasis(engine::Vector3 position) = 0;

  virtual ecs::GameEntity* TryAddOasisModule(ecs::Uid parent, const std::string& moduleName) = 0;
  virtual ecs::GameEntity* TryAddOasisModule(ecs::Uid parent, int modulePointIndex,
                                             const std::string& moduleName) = 0;
  virtual ecs::GameEntity* TryAddOasisModuleToPlayerClosestPoint(ecs::Uid parent,
                                                                 const std::string& moduleName) = 0;
  virtual ecs::GameEntity* TryAddOasisModuleToClosestPoint(ecs::Uid parent, engine::Vector3 point,
                                                           const std::string& moduleName) = 0;
};

}  // namespace game::world
