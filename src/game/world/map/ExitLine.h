#pragma once

#include "core/settings/IObjectSpawnSettingsBase.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Position.h"

namespace game::world {

// The far end of the spawn zone. What reaches it leaves the map.
inline void DestroyBeyondExitLine(ecs::EntitySet<ecs::GameEntity> entities,
                                  const core::settings::IObjectSpawnSettingsBase& settings) {
  const float exitLine = settings.SpawnSettings().SpawnZone.Top();
  for (ecs::GameEntity& entity : entities)
    if (entity.position().Value.Z >= exitLine) entity.isDestroyed(true);
}

}  // namespace game::world
