/*
 * Raises or lowers the ground speed by one frame's gain, stores it and passes the resulting step
 * to the handlers.
 */
#include "game/world/map/MapMoveSystem.h"

#include <algorithm>

#include "game/world/map/GroundMotion.h"

namespace game::world {

void MapMoveSystem::Execute() {
  const core::settings::MapSettingsVo& map = _settings.MapSettings();
  const float gain = _time.DeltaTime() * static_cast<float>(map.SpeedMultiplier);
  const float speed = std::clamp(GroundSpeedOf(_match) + (_match.isPlayerFly() ? gain : -gain), 0.0f,
                                 static_cast<float>(map.MaxSpeed));
  // Stored before the early return, so that other systems see the ground come to rest and small
  // gains from standstill can add up.
  _match.ReplaceGroundSpeed(speed);
  if (speed < LeastGroundSpeed) return;

  const engine::Vector3 displacement{0, 0, speed * _time.DeltaTime()};
  for (IMapMoveHandler* handler : _handlers) handler->Move(displacement);
}

}  // namespace game::world
