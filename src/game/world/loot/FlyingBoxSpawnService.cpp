/*
 * Works out where flying boxes go and has the object service create them. X gives the side, and Z
 * falls from box to box along the line.
 */
#include "game/world/loot/FlyingBoxSpawnService.h"

#include <algorithm>
#include <cmath>

#include "ecs/model/GameEntity.h"
#include "ecs/model/common/Position.h"

namespace game::world {
namespace {

// Far enough for the fog to hide new boxes.
constexpr float NearestNewBox = -125;

}  // namespace

// The line is half as long as the map.
int FlyingBoxSpawnService::BoxesInLine() const {
  const float length = static_cast<float>(_map.GroundTileZCount * _map.GroundTileSize);
  // A map of 400 with 25 between the boxes gives 400 / 25 * 0.5 = 8.
  return static_cast<int>(std::nearbyint(length / _settings.FlyingBoxDistanceBetween * 0.5f));
}

void FlyingBoxSpawnService::SpawnFlyingBoxesInFog() {
  SpawnLine(NearestNewBox);
}

void FlyingBoxSpawnService::SpawnLine(float begin) {
  const int count = BoxesInLine();
  for (int i = 0; i < count; ++i) {
    const float side = i % 2 == 0 ? 1.0f : -1.0f;
    _objects.SpawnFlyingBox({side * _settings.FlyingBoxDistanceFromBalloon, _settings.FlyingBoxHeight,
                             begin - _settings.FlyingBoxDistanceBetween * static_cast<float>(i)});
  }
}

ecs::GameEntity& FlyingBoxSpawnService::SpawnFlyingBoxAfterAnother(const ecs::GameEntity& flyingBox) {
  const engine::Vector3 other = flyingBox.position().Value;
  // The new box goes to the side opposite the other one, which keeps left and right in turn.
  const float side = other.X < 0 ? 1.0f : -1.0f;
  // With 25 between boxes, one at -110 is followed at -135, but one at -60 at -125 instead of -85,
  // so that the new box still starts in the fog.
  return _objects.SpawnFlyingBox({side * _settings.FlyingBoxDistanceFromBalloon, _settings.FlyingBoxHeight,
                                  std::min(other.Z - _settings.FlyingBoxDistanceBetween, NearestNewBox)});
}

}  // namespace game::world
