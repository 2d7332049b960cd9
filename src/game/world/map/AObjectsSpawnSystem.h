#pragma once

#include <optional>

#include "core/services/ITimeProvider.h"
#include "core/settings/IGameSettingsBase.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Vector.h"

namespace ecs {
class MatchContext;
}

namespace game::world {

// Puts new things of one kind at the far edge of the map, from where the ground carries them to the player.
// The delay between two is measured in distance: at half the speed it takes twice as long.
class AObjectsSpawnSystem : public ecs::IInitializeSystem, public ecs::IExecuteSystem {
 public:
  void Initialize() override;
  void Execute() override;

 protected:
  AObjectsSpawnSystem(ecs::MatchContext& match, const core::settings::IGameSettingsBase& map,
                      core::ITimeProvider& time)
      : _match(match), _map(map), _time(time) {}

  virtual float NextSpawnTime() = 0;           // seconds at full speed
  virtual float TimeSinceLast() { return 0; }  // seconds at full speed, when a saved game goes on
  virtual std::optional<engine::Vector3> GetRandomSpawnPoint() = 0;  // none: this one is left out
  virtual void SpawnObject(engine::Vector3 spawnPosition) = 0;

 private:
  void AwaitNext(float elapsedTime);

  ecs::MatchContext& _match;
  const core::settings::IGameSettingsBase& _map;
  core::ITimeProvider& _time;
  float _elapsedTime = 0;
  float _nextSpawnTime = 0;
};

}  // namespace game::world
