#pragma once

#include "core/settings/GameSettingsBase.h"
#include "core/settings/ObjectSpawnSettingsBase.h"
#include "ecs/model/match/GroundSpeed.h"
#include "game/world/SmallWorld.h"

namespace game::world {

// A small world whose ground slides. Change Map and Spawn before it begins: they are the test's own.
struct MapWorld : SmallWorld {
  core::settings::GameSettingsBase MapBase = Settings().Get<core::settings::GameSettingsBase>();
  core::settings::ObjectSpawnSettingsBase SpawnBase =
      Settings().Get<core::settings::ObjectSpawnSettingsBase>();
  core::settings::MapSettingsVo& Map = MapBase.Data.MapSettings;
  core::settings::ObjectSpawnSettingsVo& Spawn = SpawnBase.Data.SpawnSettings;

  MapWorld();

  void Fly(float speed);
  float Speed() { return Match.groundSpeed().Value; }

  // Something with an object in the scene.
  ecs::GameEntity& Thing(engine::Vector3 at, const std::string& prefab = "Thing");
};

}  // namespace game::world
