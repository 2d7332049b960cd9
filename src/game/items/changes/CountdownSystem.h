#pragma once

#include "core/services/ITimeProvider.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/runtime/SystemKinds.h"

namespace game::items {

// Lets time pass for weapons that are reloaded, and for whatever else takes its time.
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
