/*
 * Adds up frame time weighted by ground speed until it reaches the drawn delay, then tries one
 * spawn and draws a new delay.
 */
#include "game/world/map/AObjectsSpawnSystem.h"

#include "game/world/map/GroundMotion.h"

namespace game::world {

void AObjectsSpawnSystem::Initialize() {
  AwaitNext(TimeSinceLast());
}

void AObjectsSpawnSystem::AwaitNext(float elapsedTime) {
  _nextSpawnTime = NextSpawnTime();
  _elapsedTime = elapsedTime;
}

void AObjectsSpawnSystem::Execute() {
  if (!IsGroundMoving(_match)) return;
  const float partOfFullSpeed =
      std::abs(GroundSpeedOf(_match)) / static_cast<float>(_map.MapSettings().MaxSpeed);
  _elapsedTime += partOfFullSpeed * _time.DeltaTime();
  if (_nextSpawnTime > _elapsedTime) return;

  const auto point = GetRandomSpawnPoint();
  if (point) SpawnObject(*point);
  // After a miss the count resumes from TimeSinceLast(), which is 0 unless a derived class
  // overrides it.
  AwaitNext(point ? 0 : TimeSinceLast());
}

}  // namespace game::world
