/*
 * Creates oases and their modules as game entities. The public methods choose a name or a place
 * and all end in SpawnOasis, which fills in the entity. A module takes the same path and then gets
 * the uid of its parent. What can't be placed or has no name creates nothing. SetUpOasisSystem and
 * SetUpOasisModuleSystem later build on the uid, prefab and oasis flag set here.
 */
#include "game/world/oases/OasisSpawnService.h"

#include <limits>

#include "ecs/model/GameContext.h"
#include "ecs/model/UidGenerator.h"
#include "ecs/model/common/Position.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/ModulePoints.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Prefab.h"

namespace game::world {

using ecs::GameEntity;
using engine::Vector3;

GameEntity* OasisSpawnService::SpawnOasisByChance(Vector3 position) {
  return SpawnOasis(_objects.GetOasisByChance(), position);
}

void OasisSpawnService::SpawnOasisByQueue(Vector3 position) {
  SpawnOasis(_objects.GetOasisByQueue(), position);
}

void OasisSpawnService::SpawnTutorialOasis(Vector3 position) {
  SpawnOasis(_objects.GetTutorialOasis(), position);
}

GameEntity* OasisSpawnService::SpawnOasis(const std::string& name, Vector3 position) {
  // An empty name means that there is nothing to spawn, so no entity is made and no uid is used
  // up.
  if (name.empty()) return nullptr;
  GameEntity& oasis = _game.CreateEntity();
  oasis.AddUid(_uids.Next());
  oasis.AddPosition(position);
  oasis.AddPrefab(name);
  oasis.isEnvironment(true);
  oasis.isOnGround(true);
  oasis.isOasis(true);
  oasis.isInstantiate(true);
  return &oasis;
}

GameEntity* OasisSpawnService::TryAddOasisModule(ecs::Uid parent, const std::string& moduleName) {
  const int count = static_cast<int>(ModulePointsOf(parent).size());
  // With no points there is nothing to draw from, so the random provider is not asked.
  return count ? TryAddOasisModule(parent, _random.Range(0, count), moduleName) : nullptr;
}

GameEntity* OasisSpawnService::TryAddOasisModule(ecs::Uid parent, int modulePointIndex,
                                                 const std::string& moduleName) {
  const std::vector<Vector3>& points = ModulePointsOf(parent);
  if (modulePointIndex < 0 || modulePointIndex >= static_cast<int>(points.size())) return nullptr;
  // The parent is there for certain, since ModulePointsOf gives points only for an entity that it
  // found. Points are offsets: a parent at X 100 and a point at X 5 give 105.
  const Vector3 place = _game.GetEntityWithUid(parent)->position().Value + points[modulePointIndex];
  GameEntity* const module = SpawnOasis(moduleName, place);
  // The parent decides which set-up system takes the entity, so it must be added before those
  // systems filter it.
  if (module) module->AddParent(parent);
  return module;
}

GameEntity* OasisSpawnService::TryAddOasisModuleToPlayerClosestPoint(ecs::Uid parent,
                                                                     const std::string& moduleName) {
  const GameEntity* const player = _game.playerEntity();
  return player ? TryAddOasisModuleToClosestPoint(parent, player->position().Value, moduleName) : nullptr;
}

GameEntity* OasisSpawnService::TryAddOasisModuleToClosestPoint(ecs::Uid parent, Vector3 point,
                                                               const std::string& moduleName) {
  const std::vector<Vector3>& points = ModulePointsOf(parent);
  if (points.empty()) return nullptr;
  const Vector3 middle = _game.GetEntityWithUid(parent)->position().Value;
  int closest = 0;
  float least = std::numeric_limits<float>::max();
  for (int i = 0; i < static_cast<int>(points.size()); ++i) {
    const float distance = (middle + points[i] - point).LengthSquared();
    // Squared distances rank the same as real ones. For 9, 4 and 4 the result is index 2.
    if (least < distance) continue;  // of equal ones the last
    least = distance;
    closest = i;
  }
  return TryAddOasisModule(parent, closest, moduleName);
}

const std::vector<Vector3>& OasisSpawnService::ModulePointsOf(ecs::Uid parent) const {
  // Static, because a reference to it is returned. Callers thus treat an unknown parent, one
  // without points and an empty list alike.
  static const std::vector<Vector3> none;
  const GameEntity* const oasis = _game.GetEntityWithUid(parent);
  return oasis && oasis->hasModulePoints() ? oasis->modulePoints().Value : none;
}

}  // namespace game::world
