#pragma once

#include "ecs/model/ActionContext.h"
#include "ecs/model/GameContext.h"
#include "ecs/model/common/Revive.h"
#include "engine/compose/Driven.h"
#include "engine/compose/SignalBus.h"
#include "engine/streams/Scheduler.h"
#include "game/world/GameSignals.h"

namespace game::world {

// Death costs nothing but a moment: some seconds after it the player is called back.
class GameEndedRevival : public engine::compose::IInitializable {
 public:
  GameEndedRevival(ecs::GameContext& game, ecs::ActionContext& action, engine::compose::SignalBus& signals,
                   engine::streams::Scheduler& scheduler)
      : _game(game), _action(action), _signals(signals), _scheduler(scheduler) {}

  void Initialize() override {
    _ending = _signals.On<signals::SignalGameEnded>([this](const signals::SignalGameEnded&) {
      _revival = _scheduler.After(SecondsOfDeath, [this] {
        // He may have begun a new game in the meantime.
        if (_game.isPlayerDead()) _action.CreateEntity().AddRevive(true);
      });
    });
  }

 private:
  static constexpr float SecondsOfDeath = 4;

  ecs::GameContext& _game;
  ecs::ActionContext& _action;
  engine::compose::SignalBus& _signals;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _revival;
  engine::Subscription _ending;
};

}  // namespace game::world
