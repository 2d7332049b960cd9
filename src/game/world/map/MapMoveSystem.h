#pragma once

#include <vector>

#include "core/services/ITimeProvider.h"
#include "core/settings/IGameSettingsBase.h"
#include "ecs/runtime/SystemKinds.h"
#include "game/world/IMapMoveHandler.h"

namespace ecs {
class MatchContext;
}

namespace game::world {

// The flight: while the player flies, the ground gets faster, and afterwards it comes to rest.
class MapMoveSystem : public ecs::IExecuteSystem {
 public:
  MapMoveSystem(ecs::MatchContext& match, const core::settings::IGameSettingsBase& settings,
                core::ITimeProvider& time, std::vector<IMapMoveHandler*> handlers)
      : _match(match), _settings(settings), _time(time), _handlers(std::move(handlers)) {}

  void Execute() override;

 private:
  ecs::MatchContext& _match;
  const core::settings::IGameSettingsBase& _settings;
  core::ITimeProvider& _time;
  const std::vector<IMapMoveHandler*> _handlers;
};

}  // namespace game::world
