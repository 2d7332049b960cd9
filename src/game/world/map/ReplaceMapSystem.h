#pragma once

#include "core/settings/IGameSettingsBase.h"
#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class GameContext;
}

namespace game::world {

// Puts the ground back by one tile when it has moved that far, so that there is always sand ahead. All tiles
// look alike, so the jump can't be seen.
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
