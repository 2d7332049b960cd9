#pragma once

#include "game/world/SpawnerSettings.h"

// Scripts that mark places in the scene of a map.
namespace game::world {

class SpawnerBehaviour : public engine::scene::Script {
 public:
  SpawnerSettings Settings;
};
DESCRIBE_FIELDS(SpawnerBehaviour, Settings)

class SpawnPoint : public engine::scene::Script {
 public:
  engine::Vector3 Position() const { return Owner().Position(); }
};
class BotSpawnPoint : public SpawnPoint {};
class PlayerSpawnPoint : public SpawnPoint {};

}  // namespace game::world
