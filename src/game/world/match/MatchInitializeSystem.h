#pragma once

#include "core/settings/MatchSettings.h"
#include "ecs/runtime/SystemKinds.h"

namespace ecs {
class GameContext;
class MatchContext;
}  // namespace ecs

namespace game::world {

// Sets the values that belong to a running game as a whole.
class MatchInitializeSystem : public ecs::IInitializeSystem {
 public:
  MatchInitializeSystem(ecs::GameContext& game, ecs::MatchContext& match,
                        const core::settings::MatchSettings& settings)
      : _game(game), _match(match), _settings(settings) {}

  void Initialize() override;

 private:
  ecs::GameContext& _game;
  ecs::MatchContext& _match;
  const core::settings::MatchSettings& _settings;
};

}  // namespace game::world
