#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/GameMatcher.h"
#include "ecs/model/game/DeathTime.h"
#include "ecs/runtime/SystemKinds.h"
#include "engine/base/Clock.h"

namespace game::world {

// Destroys short-lived entities when their time is over. It is real time, which goes on during a pause.
class DeathTimeDestroySystem : public ecs::IExecuteSystem {
 public:
  DeathTimeDestroySystem(ecs::GameContext& game, const engine::Clock& clock)
      : _clock(clock), _mortals(game.GetGroup(ecs::GameMatcher::DeathTime())) {}

  void Execute() override {
    for (ecs::GameEntity& mortal : _mortals)
      if (_clock.RealTime() > mortal.deathTime().Value) mortal.isDestroyed(true);
  }

 private:
  const engine::Clock& _clock;
  ecs::EntitySet<ecs::GameEntity> _mortals;
};

}  // namespace game::world
