/*
 * Widens the deck's bounds around each newly placed piece of furniture.
 */
#include "game/world/enemies/CalculateFurnitureContainerObstacleAreaSystem.h"

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/Place.h"
#include "game/building/PlacePositions.h"

namespace game::world {

CalculateFurnitureContainerObstacleAreaSystem::CalculateFurnitureContainerObstacleAreaSystem(
    ecs::GameContext& game)
    : ReactiveSystem(game, {ecs::GameMatcher::Place().Added()}), _game(game) {}

void CalculateFurnitureContainerObstacleAreaSystem::React(
    engine::entities::EntitySpan<ecs::GameEntity> furniture) {
  ecs::GameEntity* deck = _game.furnitureContainerEntity();
  if (!deck) return;
  // Starts from the present bounds, so the area grows but doesn't shrink here.
  engine::Bounds area = deck->bounds().Value;
  for (const ecs::GameEntity& piece : furniture) {
    const engine::Vector3 place = building::PlaceToWorld(piece.place().Value).Flat();
    // Moves the point 2 m outwards from the origin: (3, 0, 4) has length 5 and becomes (4.2, 0,
    // 5.6).
    area.Encapsulate(place + place.Normalized() * 2);
  }
  deck->ReplaceBounds(area);
}

}  // namespace game::world
