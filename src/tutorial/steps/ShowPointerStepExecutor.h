#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/game/Position.h"
#include "engine/streams/Scheduler.h"
#include "tutorial/steps/ShowObjectStepExecutor.h"

namespace tutorial {

// An arrow above a place. It hides while the player is near, where it would cover what it points at.
class ShowPointerStepExecutor : public ShowObjectStepExecutor {
 public:
  static constexpr float Near = 3;  // metres

  ShowPointerStepExecutor(Maker make, ecs::GameContext& game, engine::streams::Scheduler& scheduler)
      : ShowObjectStepExecutor(std::move(make)), _game(game), _scheduler(scheduler) {}

  void Execute() override {
    ShowObjectStepExecutor::Execute();
    HideWhileNear();
    _watching = _scheduler.EveryFrame([this] { HideWhileNear(); });
  }
  void Reset() override {
    _watching.End();
    ShowObjectStepExecutor::Reset();
  }

 private:
  void HideWhileNear() {
    const ecs::GameEntity* player = _game.playerEntity();
    if (!Shown() || !player) return;
    const engine::Vector3 way = Shown()->Position() - player->position().Value;
    Shown()->SetActive(engine::Vector3{way.X, 0, way.Z}.Length() > Near);
  }

  ecs::GameContext& _game;
  engine::streams::Scheduler& _scheduler;
  engine::Subscription _watching;
};

}  // namespace tutorial
