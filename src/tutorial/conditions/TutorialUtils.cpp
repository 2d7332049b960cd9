#include "tutorial/conditions/TutorialUtils.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/game/Position.h"

namespace tutorial {
namespace {

float SquaredDistance(const ecs::GameEntity& player, const ecs::GameEntity& entity) {
  return (entity.position().Value - player.position().Value).LengthSquared();
}

}  // namespace

ecs::GameEntity* GetNearestObject(ecs::GameContext& game, const EntityTest& condition) {
  ecs::GameEntity* nearest = nullptr;
  for (ecs::GameEntity* entity : GetAllObjects(game, condition))
    if (!nearest ||
        SquaredDistance(*game.playerEntity(), *entity) < SquaredDistance(*game.playerEntity(), *nearest))
      nearest = entity;
  return nearest;
}

std::vector<ecs::GameEntity*> GetAllObjects(ecs::GameContext& game, const EntityTest& condition) {
  std::vector<ecs::GameEntity*> found;
  const ecs::GameEntity* player = game.playerEntity();
  if (!player) return found;
  for (ecs::GameEntity& entity : game.GetEntities())
    if (condition(entity) && SquaredDistance(*player, entity) < InReach * InReach) found.push_back(&entity);
  return found;
}

}  // namespace tutorial
