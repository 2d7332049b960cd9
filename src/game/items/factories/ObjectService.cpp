/*
 * Chooses what to spawn, by weight or from a queue, and puts loot and flying boxes into the world.
 * The choosing methods return a type or a prefab name and create nothing. Both spawning methods go
 * through Spawn, which has the object built and adds its place, its turn and the mark Instantiate.
 */
#include "game/items/factories/ObjectService.h"

#include "core/services/WeightUtils.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/match/OasisSpawnIndex.h"

namespace game::items {

using ecs::GameEntity;
using ecs::ObjectType;

ObjectType ObjectService::GetLootByChance(const std::vector<ecs::LootChanceVo>& lootChances) {
  // An empty list gives None, which SpawnLoot takes as nothing to spawn.
  return lootChances.empty() ? ObjectType::None : core::GetByWeight(lootChances, _random).Type;
}

ObjectType ObjectService::GetLootByChance() {
  return GetLootByChance(_settings.GetLootChances());
}

std::string ObjectService::GetEnvironmentByChance() {
  return Choose(_settings.GetEnvironmentChances());
}

std::string ObjectService::GetInterestPointByChance() {
  return Choose(_settings.GetInterestPointChances());
}

std::string ObjectService::GetOasisByChance() {
  return Choose(_settings.GetOasisesChances());
}

std::string ObjectService::Choose(const std::vector<core::settings::EnvironmentObjectChanceVo>& chances) {
  return chances.empty() ? "" : core::GetByWeight(chances, _random).PrefabName;
}

std::string ObjectService::GetOasisByQueue() {
  const std::vector<std::string>& queue = _oases.OasisSpawnQueue();
  if (queue.empty()) return "";
  // The index may come from an old game with a longer queue.
  const int next = _match.hasOasisSpawnIndex() ? _match.oasisSpawnIndex().Value : 0;
  // With a queue of three, a stored 2 gives the last name and stores 3. The next call finds 3 out
  // of range, starts again at 0 and stores 1.
  const int index = next >= 0 && next < static_cast<int>(queue.size()) ? next : 0;
  _match.ReplaceOasisSpawnIndex(index + 1);
  return queue[index];
}

std::string ObjectService::GetTutorialOasis() {
  const core::settings::OasisVo* oasis = _oases.GetTutorialOasis();
  return oasis ? oasis->Name : "";
}

void ObjectService::SpawnLoot(ObjectType lootType, engine::Vector3 spawnPosition) {
  // The angle is drawn even for None, so each call takes one number from the random source.
  // Drawing it after the check would shift the later draws.
  const engine::Quaternion rotation = AnyYaw();
  if (lootType != ObjectType::None) Spawn(lootType, spawnPosition, rotation).isOnGround(true);
}

GameEntity& ObjectService::SpawnFlyingBox(engine::Vector3 spawnPosition) {
  return Spawn(ObjectType::FlyingBox, spawnPosition, AnyYaw());
}

engine::Quaternion ObjectService::AnyYaw() {
  return engine::Quaternion::Euler(0, _random.Range(0.0f, 360.0f), 0);
}

GameEntity& ObjectService::Spawn(ObjectType type, engine::Vector3 position, engine::Quaternion rotation) {
  GameEntity& object = _objects.Create(type);
  object.AddPosition(position);
  object.AddRotation(rotation);
  object.isInstantiate(true);
  return object;
}

}  // namespace game::items
