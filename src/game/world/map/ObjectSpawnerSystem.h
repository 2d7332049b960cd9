#pragma once

#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Clock.h"
#include "engine/base/Random.h"
#include "game/world/ISpawnPointValidator.h"
#include "game/world/SpawnerSettings.h"

namespace ecs {
class GameContext;
class UidGenerator;
}  // namespace ecs

namespace game::world {

// Fills an area with creatures, at once or one after the other. No current map has such an area.
class ObjectSpawnerSystem : public ecs::IInitializeSystem, public ecs::IExecuteSystem {
 public:
  ObjectSpawnerSystem(ecs::GameContext& game, ecs::UidGenerator& uids, engine::Random& random,
                      const engine::Clock& clock, ISpawnPointValidator& validator, SpawnerSettings settings)
      : _game(game),
        _uids(uids),
        _random(random),
        _clock(clock),
        _validator(validator),
        _settings(std::move(settings)) {}

  void Initialize() override;
  void Execute() override;

 private:
  bool Spawn();

  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  engine::Random& _random;
  const engine::Clock& _clock;
  ISpawnPointValidator& _validator;
  const SpawnerSettings _settings;
  float _elapsedTime = 0;
  int _spawned = 0;
};

}  // namespace game::world
