/*
 * Finds stations and objects among the game's entities and wraps such searches as places,
 * functions that give a point or nothing. Places for an entity, a station, a nearest object or the
 * deck keep a reference to the game context and search again at each call, so the context must
 * outlive them. Both object look-ups share one scan, which keeps what passes the test within reach
 * of the player.
 */
#include "tutorial/conditions/TutorialUtils.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/common/Uid.h"
#include "ecs/model/game/Durability.h"
#include "ecs/model/game/ObjectType.h"
#include "ecs/model/game/Position.h"
#include "ecs/model/game/Station.h"
#include "ecs/model/game/Transform.h"
#include "game/GameExtensions.h"

namespace tutorial {
namespace {

using engine::Vector3;

float SquaredDistance(const ecs::GameEntity& player, const ecs::GameEntity& entity) {
  return (game::GetPosition(entity) - player.position().Value).LengthSquared();
}

// Turns a null entity and one without a place into the same empty result, so the places below need
// no checks of their own.
std::optional<Vector3> PositionOf(const ecs::GameEntity* entity) {
  return entity && HasPlace(*entity) ? std::optional(game::GetPosition(*entity)) : std::nullopt;
}

}  // namespace

ecs::GameEntity* GetStation(ecs::StationType type, ecs::GameContext& game) {
  for (ecs::GameEntity& station : game.GetGroup(ecs::GameMatcher::Station()))
    if (station.station().Type == type) return &station;
  return nullptr;
}

bool HasPlace(const ecs::GameEntity& entity) {
  return entity.hasPosition() || entity.hasTransform();
}

EntityTest IsResource(ecs::ObjectType type) {
  return [type](const ecs::GameEntity& entity) {
    return entity.isResource() && entity.hasObjectType() && entity.hasPosition() && entity.hasDurability() &&
           entity.objectType().Value == type;
  };
}

ecs::GameEntity* GetNearestObject(ecs::GameContext& game, const EntityTest& condition) {
  ecs::GameEntity* nearest = nullptr;
  // The player is used unchecked here because the list is empty when there is none. The comparison
  // is strict, so of two equally near objects the first one found wins.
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
  // The test runs before the distance is taken, so it can rule out entities that have no position
  // to measure. Squares are compared, which saves a root: the limit is 80 * 80 = 6400, and a thing
  // exactly 80 metres away is left out.
  for (ecs::GameEntity& entity : game.GetEntities())
    if (condition(entity) && SquaredDistance(*player, entity) < InReach * InReach) found.push_back(&entity);
  return found;
}

Place AtPoint(Vector3 point) {
  return [point] { return point; };
}

Place AtEntity(const ecs::GameEntity& entity, ecs::GameContext& game) {
  // Keeps the uid and not the reference, since the entity may be gone by the time the place is
  // asked.
  return [&game, uid = entity.uid().Value] { return PositionOf(game.GetEntityWithUid(uid)); };
}

Place AtNearestObject(EntityTest condition, ecs::GameContext& game) {
  return [&game, condition = std::move(condition)] { return PositionOf(GetNearestObject(game, condition)); };
}

Place AtStation(ecs::StationType type, ecs::GameContext& game) {
  return [&game, type] { return PositionOf(GetStation(type, game)); };
}

Place OnDeck(Vector3 offset, ecs::GameContext& game) {
  // The offset is added as it stands, so it doesn't turn with the deck.
  return WithOffset([&game] { return PositionOf(game.furnitureContainerEntity()); }, offset);
}

Place WithOffset(Place place, Vector3 offset) {
  return [place = std::move(place), offset]() -> std::optional<Vector3> {
    const std::optional<Vector3> found = place();
    return found ? std::optional(*found + offset) : std::nullopt;
  };
}

}  // namespace tutorial
