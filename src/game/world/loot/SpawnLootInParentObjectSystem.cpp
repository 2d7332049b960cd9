/*
 * Fills the spawn points of newly made entities with loot. React walks the points of each entity
 * that passes Filter, and Fill draws a thing for each point and ties it to the entity through its
 * uid. Position and rotation are taken from the point and stay relative to that parent.
 */
#include "game/world/loot/SpawnLootInParentObjectSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/LocalPosition.h"
#include "ecs/model/game/Parent.h"
#include "ecs/model/game/Rotation.h"
#include "ecs/model/game/SpawnPoints.h"

namespace game::world {

using core::settings::ObjectGroupType;

SpawnLootInParentObjectSystem::SpawnLootInParentObjectSystem(
    ecs::GameContext& game, items::IObjectService& objects, items::IObjectFactory& factory,
    const core::settings::ILootReplacementBase& replacements)
    : ReactiveSystem(game, {ecs::GameMatcher::SpawnPoints().Added()}),
      _objects(objects),
      _factory(factory),
      _replacements(replacements) {}

// Things from a saved game are initialised already and have their loot.
bool SpawnLootInParentObjectSystem::Filter(ecs::GameEntity& entity) {
  return entity.hasSpawnPoints() && !entity.isInitialized() && !entity.isDestroyed();
}

void SpawnLootInParentObjectSystem::React(engine::entities::EntitySpan<ecs::GameEntity> parents) {
  for (const ecs::GameEntity& parent : parents)
    for (const ecs::SpawnPointVo& point : parent.spawnPoints().Value) Fill(point, parent.uid().Value);
}

void SpawnLootInParentObjectSystem::Fill(const ecs::SpawnPointVo& point, ecs::Uid parent) {
  // The chances can yield None, and then the point stays empty and no entity is made.
  const ecs::ObjectType type = _objects.GetLootByChance(point.LootChances);
  if (type == ecs::ObjectType::None) return;
  // Furniture that lies on the sand can be picked up, so it is shown as a loose thing.
  ecs::GameEntity& loot =
      _replacements.Contains(type) ? _factory.Create(type, ObjectGroupType::Item) : _factory.Create(type);
  loot.AddLocalPosition(point.Position);
  loot.AddRotation(point.Rotation);
  loot.AddParent(parent);
  loot.isInstantiate(true);
  // DespawnOnGroundSystem takes only entities with OnGround, so without this flag the loot is not
  // measured against the exit line on its own.
  loot.isOnGround(false);
}

}  // namespace game::world
