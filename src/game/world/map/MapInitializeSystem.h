#pragma once

#include "core/settings/IGameSettingsBase.h"
#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class GameContext;
class GameEntity;
class UidGenerator;
}  // namespace ecs

namespace game::world {

// Lays out the sand. A saved game remembers where the ground was, and gets new tiles on it.
class MapInitializeSystem : public ecs::IInitializeSystem {
 public:
  MapInitializeSystem(ecs::GameContext& game, ecs::UidGenerator& uids,
                      const core::settings::IGameSettingsBase& settings)
      : _game(game), _uids(uids), _settings(settings) {}

  void Initialize() override;

 private:
  ecs::GameEntity& CreateGround();
  void CreateTiles(ecs::GameEntity& ground);

  ecs::GameContext& _game;
  ecs::UidGenerator& _uids;
  const core::settings::IGameSettingsBase& _settings;
};

}  // namespace game::world
