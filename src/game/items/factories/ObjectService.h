/*
 * Offers random and queued choices of objects to spawn, together with the spawning of loot and
 * flying boxes. The weights and the queue come from settings, and the entities from the object
 * factory. The service keeps no state of its own.
 */
#pragma once

#include "core/services/IRandomProvider.h"
#include "core/settings/IOasisBase.h"
#include "core/settings/IObjectSpawnSettingsBase.h"
#include "game/items/IObjectFactory.h"
#include "game/items/IObjectService.h"

namespace ecs {
class MatchContext;
}

namespace game::items {

class ObjectService : public IObjectService {
 public:
  ObjectService(const core::settings::IObjectSpawnSettingsBase& settings,
                const core::settings::IOasisBase& oases, IObjectFactory& objects, ecs::MatchContext& match,
                core::IRandomProvider& random)
      : _settings(settings), _oases(oases), _objects(objects), _match(match), _random(random) {}

  ecs::ObjectType GetLootByChance(const std::vector<ecs::LootChanceVo>& lootChances) override;
  ecs::ObjectType GetLootByChance() override;
  // This and the other methods that return a name give an empty string when the settings have
  // nothing to choose from.
  std::string GetEnvironmentByChance() override;
  std::string GetInterestPointByChance() override;
  std::string GetOasisByChance() override;
  // Not a plain getter: each call with a queue that is not empty moves the index in the match on
  // by one.
  std::string GetOasisByQueue() override;
  void SpawnLoot(ecs::ObjectType lootType, engine::Vector3 spawnPosition) override;
  std::string GetTutorialOasis() override;
  ecs::GameEntity& SpawnFlyingBox(engine::Vector3 spawnPosition) override;

 private:
  std::string Choose(const std::vector<core::settings::EnvironmentObjectChanceVo>& chances);
  engine::Quaternion AnyYaw();
  ecs::GameEntity& Spawn(ecs::ObjectType type, engine::Vector3 position, engine::Quaternion rotation);

  const core::settings::IObjectSpawnSettingsBase& _settings;
  const core::settings::IOasisBase& _oases;
  IObjectFactory& _objects;
  ecs::MatchContext& _match;
  core::IRandomProvider& _random;
};

}  // namespace game::items
