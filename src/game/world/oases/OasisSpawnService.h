/*
 * Declares the service that puts oases and oasis modules into the world. Names of oases come from
 * the object service, while callers name the modules themselves. The module methods differ only in
 * how they choose a point of the parent: by chance, by index, or by distance to the player or to a
 * given place.
 */
#pragma once

#include "core/services/IRandomProvider.h"
#include "game/items/IObjectService.h"
#include "game/world/IOasisSpawnService.h"

namespace ecs {
class GameContext;
class UidGenerator;
}  // namespace ecs

namespace game::world {

class OasisSpawnService : public IOasisSpawnService {
 public:
  OasisSpawnService(ecs::GameContext& game, ecs::UidGenerator& uids, items::IObjectService& objects,
                    core::IRandomProvider& random)
      : _game(game), _uids(uids), _objects(objects), _random(random) {}

  ecs::GameEntity* SpawnOasisByChance(engine::Vector3 position) override;
  void SpawnOasisByQueue(engine::Vector3 position) override;
  void SpawnTutorialOasis(engine::Vector3 position) override;

  ecs::GameEntity* TryAddOasisModule(ecs::Uid parent, const std::string& moduleName) override;
  // The index counts from 0 in the parent's module points; one out of range gives null.
  ecs::GameEntity* TryAddOasisModule(ecs::Uid parent, int modulePointIndex,
                                     const std::string& moduleName) override;
  ecs::GameEntity* TryAddOasisModuleToPlayerClosestPoint(ecs::Uid parent,
                                                         const std::string& moduleName) override;
  ecs::GameEntity* TryAddOasisModuleToClosestPoint(ecs::Uid parent, engine::Vector3 point,
                                                   const std::string& moduleName) override;

 private:
  // The one place where entities are created; gives null for an empty name.
  ecs::GameEntity* SpawnOasis(const std::string& name, engine::Vector3 position);
  // Never fails: without points it returns a shared empty list.
  const std::vector<engine::Vector3>& ModulePointsOf(ecs::Uid parent) const;

  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  items::IObjectService& _objects;
  core::IRandomProvider& _random;
};

}  // namespace game::world
