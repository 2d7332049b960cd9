#pragma once

#include "core/services/ITimeProvider.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/runtime/SystemKinds.h"

namespace game::items {

// Counts down the time of crafts and of weapons that are reloaded.
class CountdownSystem : public ecs::IExecuteSystem {
 public:
  CountdownSystem(ecs::GameContext& game, core::ITimeProvider& timeProvider)
      : _timeProvider(timeProvider), _waiting(game.GetGroup(ecs::GameMatcher::Countdown())) {}

  void Execute() override {
    for (ecs::GameEntity& entity : _waiting) {
      const float left = entity.countdown().CurrentTimeS - _timeProvider.DeltaTime();
      entity.ReplaceCountdown(left);
      if (left <= 0) entity.RemoveCountdown();
    }
  }

 private:
  core::ITimeProvider& _timeProvider;
  ecs::EntitySet<ecs::GameEntity> _waiting;
};

}  // namespace game::items
