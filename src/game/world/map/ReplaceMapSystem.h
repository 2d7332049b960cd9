#pragma once

#include "core/settings/IGameSettingsBase.h"
#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Puts the ground back when it has come to its end, so that there is always sand ahead. Nobody can see it:
// one loop is as long as a tile.
class ReplaceMapSystem : public ecs::IExecuteSystem {
 public:
  ReplaceMapSystem(ecs::GameContext& game, const core::settings::IGameSettingsBase& settings)
      : _game(game), _settings(settings) {}

  void Execute() override;

 private:
  ecs::GameContext& _game;
  const core::settings::IGameSettingsBase& _settings;
};

}  // namespace game::world
