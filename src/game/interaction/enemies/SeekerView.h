#pragma once

#include "game/interaction/enemies/AAiView.h"
#include "game/interaction/enemies/StatesManager.h"

namespace game::interaction {

// The Seeker, a serpent that comes out of the sand, hunts the player and sinks back.
class SeekerView : public AAiView {
 public:
  SeekerView(IBacklightService& backlightService, world::IRayCastProvider& rayCastProvider,
             engine::tween::Tweens& tweens, engine::Random& random);

  void OnAiState(ecs::GameEntity& seeker, ecs::EAiState value) override {
    _statesManager.SetState(seeker, value);
  }
  void OnDestroyed() override;

 protected:
  void OnLink(ecs::GameEntity& seeker) override;
  ParameterId ChooseAttack() override;

 private:
  class Appear;
  class Move;
  class Wait;
  class Hide;
  class Dead;

  void Slither(bool isMoving);
  void Roar();

  StatesManager _statesManager;
};

}  // namespace game::interaction
