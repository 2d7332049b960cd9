#pragma once

#include "core/services/ITimeProvider.h"
#include "ecs/model/MatchContext.h"
#include "ecs/model/match/CurrentTime.h"
#include "ecs/runtime/SystemKinds.h"

namespace game::world {

// How long the game has been running since it was started.
class MatchCurrentTimeSystem : public ecs::IExecuteSystem {
 public:
  MatchCurrentTimeSystem(ecs::MatchContext& match, const core::ITimeProvider& time)
      : _match(match), _time(time) {}

  void Execute() override {
    if (ecs::MatchEntity* clock = _match.currentTimeEntity())
      clock->currentTimeInPlace().Value += _time.DeltaTime();
  }

 private:
  ecs::MatchContext& _match;
  const core::ITimeProvider& _time;
};

}  // namespace game::world
