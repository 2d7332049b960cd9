#pragma once

#include "ecs/model/MatchContext.h"
#include "ecs/model/match/CurrentTime.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Clock.h"

namespace game::world {

// How long the game has been running since it was started, also under windows: what the player gets there in
// the first second of a new world would not be saved otherwise.
class MatchCurrentTimeSystem : public ecs::IExecuteSystem {
 public:
  MatchCurrentTimeSystem(ecs::MatchContext& match, const engine::Clock& clock)
      : _match(match), _clock(clock) {}

  void Execute() override {
    if (ecs::MatchEntity* time = _match.currentTimeEntity())
      time->currentTimeInPlace().Value += _clock.DeltaTime();
  }

 private:
  ecs::MatchContext& _match;
  const engine::Clock& _clock;
};

}  // namespace game::world
