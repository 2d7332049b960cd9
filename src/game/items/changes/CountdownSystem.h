#pragma once

#include <algorithm>

#include "core/services/IDateTimeService.h"
#include "core/services/ITimeProvider.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/UtcEndDateTime.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Clock.h"

namespace game::items {

// Counts down the time of crafts and of weapons that are reloaded. Crafts go on while the world rests, since
// the player watches them in a window, and also while that is minimised or the computer sleeps.
class CountdownSystem : public ecs::IExecuteSystem {
 public:
  CountdownSystem(ecs::GameContext& game, core::ITimeProvider& timeProvider,
                  const core::IDateTimeService& dates, const engine::Clock& clock)
      : _timeProvider(timeProvider),
        _dates(dates),
        _clock(clock),
        _waiting(game.GetGroup(ecs::GameMatcher::Countdown())) {}

  void Execute() override {
    for (ecs::GameEntity& entity : _waiting) {
      const float left = FindTimeLeft(entity);
      entity.ReplaceCountdown(left);
      if (left <= 0) entity.RemoveCountdown();
    }
  }

 private:
  float FindTimeLeft(const ecs::GameEntity& entity) const {
    const float before = entity.countdown().CurrentTimeS;
    if (!entity.hasUtcEndDateTime()) return before - _timeProvider.DeltaTime();  // a weapon
    // A craft is never over later than at its end, though no system runs during a short break, and game time
    // leaves out most of a long frame.
    const engine::TimeSpan toEnd = entity.utcEndDateTime().Value - _dates.UtcNow();
    return std::min(before - _clock.DeltaTime(), static_cast<float>(toEnd.TotalSeconds()));
  }

  core::ITimeProvider& _timeProvider;
  const core::IDateTimeService& _dates;
  const engine::Clock& _clock;
  ecs::EntitySet<ecs::GameEntity> _waiting;
};

}  // namespace game::items
