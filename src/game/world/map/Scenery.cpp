#include "game/world/map/Scenery.h"

#include <cmath>

#include "game/GameExtensions.h"

namespace game::world {
namespace {

// The balloon may land anywhere on its way, and its deck would hide what lies there.
float BesideTheWay(float x) {
  constexpr float Deck = 6;  // from the middle to the side of a wide one
  return std::abs(x) < Deck ? x + std::copysign(Deck, x) : x;
}

}  // namespace

engine::Vector3 Scenery::DrawPlace() {
  const engine::Rect& zone = _settings.SpawnSettings().SpawnZone;
  const float x = BesideTheWay(_random.Range(zone.X, zone.Right()));
  const float z = _random.Range(zone.Y, zone.Top());
  return _rayCasts.GetMapPositionByRayCast(x, z);
}

engine::Vector3 Scenery::DrawPlaceOnHorizon() {
  const engine::Rect& zone = _settings.SpawnSettings().SpawnZone;
  return _rayCasts.GetMapPositionByRayCast(BesideTheWay(_random.Range(zone.X, zone.Right())), zone.Y);
}

void Scenery::Create(engine::Vector3 position) {
  const std::string name = _objects.GetEnvironmentByChance();
  if (name.empty()) return;
  const engine::Quaternion rotation = engine::Quaternion::Euler(0, _looks.Range(0.0f, 360.0f), 0);
  game::CreateEnvironment(_game, _uids, name, position, rotation);
}

}  // namespace game::world
