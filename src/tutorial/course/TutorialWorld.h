#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/game/OnGround.h"
#include "game/TutorialState.h"
#include "game/interaction/IDetectInteractableService.h"

namespace tutorial {

// The world as a new player finds it: he reaches farther, the crates around him are open, and the balloon
// waits until it is its turn.
class TutorialWorld : public ecs::game::IOnGroundListener {
 public:
  TutorialWorld(game::TutorialState& state, ecs::GameContext& game,
                game::interaction::IDetectInteractableService& detectInteractable)
      : _state(state),
        _game(game),
        _detectInteractable(detectInteractable),
        _initialRayCastDistance(detectInteractable.RayCastDistance()) {}

  void Begin();
  void End();

  void LetHimStart() { _state.BalloonHandleError.clear(); }
  // He shall not land in the middle of nowhere. On the ground the handle is his in any case: with a locked
  // one he could never leave.
  void HoldHandleInFlight();
  void EndFlight();  // from now on the balloon is his

  void OnOnGround(ecs::GameEntity& platform) override;

 private:
  void UnlockDropContainers();
  void SetBalloonIgnoreInteracting(bool ignore);
  void SetBalloonHandleLocked(bool locked);

  game::TutorialState& _state;
  ecs::GameContext& _game;
  game::interaction::IDetectInteractableService& _detectInteractable;
  const float _initialRayCastDistance;
  engine::Subscription _landing;
};

}  // namespace tutorial
