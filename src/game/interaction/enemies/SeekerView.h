#pragma once

#include "engine/streams/Scheduler.h"
#include "game/interaction/enemies/AAiView.h"
#include "game/interaction/enemies/StatesManager.h"

namespace game::interaction {

// The Seeker, a serpent that comes out of the sand, hunts the player and sinks back.
class SeekerView : public AAiView {
 public:
  SeekerView(IBacklightService& backlightService, world::IRayCastProvider& rayCastProvider,
             engine::tween::Tweens& tweens, engine::Random& random, engine::streams::Scheduler& scheduler);

  void OnAiState(ecs::GameEntity& seeker, ecs::EAiState value) override {
    _statesManager.SetState(seeker, value);
  }
  void OnDestroyed() override;

 protected:
  ParameterId ChooseAttack() override;

 private:
  class Appear;
  class Move;
  class Wait;
  class Hide;
  class Dead;

  void Slither(bool isMoving);
  void Roar();

  engine::streams::Scheduler& _scheduler;
  StatesManager _statesManager;
};

}  // namespace game::interaction
