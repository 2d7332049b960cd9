#pragma once

#include "core/services/ITimeProvider.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/Countdown.h"
#include "ecs/model/game/Weapon.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Clock.h"

namespace game::items {

// Counts down the time of crafts and of weapons that are reloaded. Crafts go on while the world rests, since
// the player watches them in a window.
class CountdownSystem : public ecs::IExecuteSystem {
 public:
  CountdownSystem(ecs::GameContext& game, core::ITimeProvider& timeProvider, const engine::Clock& clock)
      : _timeProvider(timeProvider), _clock(clock), _waiting(game.GetGroup(ecs::GameMatcher::Countdown())) {}

  void Execute() override {
    for (ecs::GameEntity& entity : _waiting) {
      const float passed = entity.hasWeapon() ? _timeProvider.DeltaTime() : _clock.DeltaTime();
      const float left = entity.countdown().CurrentTimeS - passed;
      entity.ReplaceCountdown(left);
      if (left <= 0) entity.RemoveCountdown();
    }
  }

 private:
  core::ITimeProvider& _timeProvider;
  const engine::Clock& _clock;
  ecs::EntitySet<ecs::GameEntity> _waiting;
};

}  // namespace game::items
