/*
 * Samples the frame rate once per run. The samples live in the Fps component of the match, not in
 * the system, so replacing that component with an empty list starts the record anew.
 */
#pragma once

#include "core/services/ITimeProvider.h"
#include "ecs/runtime/SystemKinds.h"
#include "game/world/match/IFpsService.h"

namespace ecs {
class MatchContext;
}

namespace game::world {

// Keeps the frame rates of the last minute.
class FpsSystem : public ecs::IExecuteSystem {
 public:
  FpsSystem(ecs::MatchContext& match, const IFpsService& fpsService, const core::ITimeProvider& time)
      : _match(match), _fpsService(fpsService), _time(time) {}

  void Execute() override;

 private:
  ecs::MatchContext& _match;
  const IFpsService& _fpsService;
  const core::ITimeProvider& _time;
};

}  // namespace game::world
