#include "game/world/map/AObjectsSpawnSystem.h"

#include "game/world/map/GroundMotion.h"

namespace game::world {

void AObjectsSpawnSystem::Initialize() {
  _nextSpawnTime = NextSpawnTime();
  _elapsedTime = 0;
}

void AObjectsSpawnSystem::Execute() {
  if (!IsGroundMoving(_match)) return;
  const float partOfFullSpeed =
      std::abs(GroundSpeedOf(_match)) / static_cast<float>(_map.MapSettings().MaxSpeed);
  _elapsedTime += partOfFullSpeed * _time.DeltaTime();
  if (_nextSpawnTime > _elapsedTime) return;

  if (const auto point = GetRandomSpawnPoint()) SpawnObject(*point);
  Initialize();
}

}  // namespace game::world
