/*
 * Creates followers marked as interests at random points of a rectangle, in one of two modes.
 * Initialize fills the area at once, Execute adds one follower per interval, and each does nothing
 * in the other's mode. Both go through Spawn and count its successes in _spawned, which stops them
 * at MaximumObjects.
 */
#include "game/world/map/ObjectSpawnerSystem.h"

#include "ecs/model/GameContext.h"
#include "engine/base/Log.h"
#include "game/GameExtensions.h"

namespace game::world {

// An area may have no place to stand on, so each creature gets a limited number of attempts.
void ObjectSpawnerSystem::Initialize() {
  if (_settings.Instantiation != EInstantiationType::Instant) return;
  constexpr int attemptsForEach = 100;
  // The attempts are one common pool: a maximum of 3 gives 300, and a single creature may use up
  // more than 100 of them.
  for (int left = _settings.MaximumObjects * attemptsForEach; left > 0; --left) {
    if (_spawned == _settings.MaximumObjects) return;
    if (Spawn()) ++_spawned;
  }
  if (_spawned < _settings.MaximumObjects)
    engine::LogWarning("[ObjectSpawnerSystem] There was place for " + std::to_string(_spawned) + " of " +
                       std::to_string(_settings.MaximumObjects));
}

void ObjectSpawnerSystem::Execute() {
  if (_settings.Instantiation != EInstantiationType::Interval || _spawned >= _settings.MaximumObjects) return;
  _elapsedTime += _clock.WorldDeltaTime();
  // A failed attempt leaves the elapsed time as it is, so the next frame tries again without
  // waiting for another interval.
  if (_elapsedTime < _settings.SpawnInterval || !Spawn()) return;
  _elapsedTime = 0;
  ++_spawned;
}

bool ObjectSpawnerSystem::Spawn() {
  // The rectangle lies flat on the map, so its Y and Top are bounds for the world's Z.
  const engine::Rect& area = _settings.SpawnArea;
  const float x = _random.Range(area.X, area.Right());
  const float z = _random.Range(area.Y, area.Top());
  const engine::Vector3 point{x, 0, z};
  if (_settings.Restriction == ERestrictionType::NavMeshArea && !_validator.Validate(point)) return false;
  game::CreateFollower(_game, _uids, point).isInterest(true);
  return true;
}

}  // namespace game::world
