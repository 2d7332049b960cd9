/*
 * The listening step compares the total noise with a threshold for the enemy's type, and the
 * appearing step tries up to twelve places around the player's back. Nothing about the enemy
 * changes until a place has passed both IsOnDeck and IsFree; if none does, the step fails and the
 * enemy stays as it was.
 */
#include "game/world/enemies/tasks/SeekerTasks.h"

#include "ecs/model/game/AiState.h"
#include "ecs/model/game/Bounds.h"
#include "ecs/model/game/EnemyType.h"
#include "ecs/model/game/LookDirection.h"
#include "ecs/model/game/Uid.h"

namespace game::world {

Status ListenNoiseActionBuilder::Act(ecs::GameEntity& enemy) {
  const NoiseResult noise = _noiseService.GetTotalNoise();
  // No source of noise means failure, not waiting.
  if (!noise.LastNoiseEntity) return Status::Failure;
  const float enough = _aiSettingsBase.Get(enemy.enemyType().Value).AppearNoise;
  return noise.NoiseValue < enough ? Status::Continue : Status::Success;
}

Status AppearActionBuilder::Act(ecs::GameEntity& enemy) {
  const ecs::GameEntity* player = _game.playerEntity();
  if (!player) return Status::Failure;
  for (const float aside : {0.0f, 30.0f, -30.0f}) {
    const engine::Vector3 back = engine::Quaternion::Euler(0, aside, 0) * -player->lookDirection().Value;
    for (const float distance : {15.0f, 16.5f, 18.0f, 19.5f}) {
      // With the player at the origin and a look of (0, 0, 1), the first try is (0, 0.4, -15).
      const engine::Vector3 place = player->position().Value + back * distance + Offset;
      if (IsOnDeck(place) || !IsFree(place)) continue;
      enemy.ReplaceTarget(player->uid().Value);
      // The height comes from the map; only X and Z of the place are used.
      enemy.ReplacePosition(_rayCastProvider.GetMapPositionByRayCast(place.X, place.Z));
      enemy.ReplaceAiState(ecs::EAiState::Appear);
      enemy.isOnGround(true);
      return Status::Success;
    }
  }
  return Status::Failure;
}

// Enemies can't walk there, so it would be stuck.
bool AppearActionBuilder::IsOnDeck(engine::Vector3 place) const {
  const ecs::GameEntity* deck = _game.furnitureContainerEntity();
  if (!deck || !deck->hasBounds()) return false;
  const engine::Vector3 way = (place - deck->position().Value).Flat();
  engine::Bounds area = deck->bounds().Value;
  // Half of the growth falls on each side: a width of 4 becomes 6.
  area.Size = area.Size + engine::Vector3::One() * (2 * MarginOfDeck);
  // Taking the height of the area's centre leaves only X and Z to decide.
  return area.Contains({way.X, area.Center.Y, way.Z});
}

bool AppearActionBuilder::IsFree(engine::Vector3 place) {
  engine::physics::Collider* touched[1];
  // Radius equals the lift in Offset, so the sphere's lowest point is level with the player's
  // position.
  return _physics.FindOverlaps(engine::physics::Sphere{Radius}, place, {.Layers = _ground}, touched) == 0;
}

}  // namespace game::world
