#pragma once

#include "ecs/model/GameContext.h"
#include "ecs/model/game/OnGround.h"
#include "game/TutorialState.h"
#include "game/interaction/IDetectInteractableService.h"

namespace tutorial {

// Changes the world for the lessons: the player reaches farther, the crates around him are unlocked, and the
// balloon's handle can be used only when a lesson asks for it.
class TutorialWorld : public ecs::game::IOnGroundListener, public ecs::game::IOnGroundRemovedListener {
 public:
  TutorialWorld(game::TutorialState& state, ecs::GameContext& game,
                game::interaction::IDetectInteractableService& detectInteractable)
      : _state(state),
        _game(game),
        _detectInteractable(detectInteractable),
        _initialRayCastDistance(detectInteractable.RayCastDistance()) {}

  void Begin();
  void End();

  void AllowTakeOff() { _state.BalloonHandleError.clear(); }
  // Locks the handle while the balloon flies, so that the player can't land far from any oasis. On the ground
  // it is always free, whatever has ended the flight: otherwise he could never leave.
  void LockHandleInFlight();

  void OnOnGround(ecs::GameEntity& platform) override;
  void OnOnGroundRemoved(ecs::GameEntity& platform) override;

 private:
  void UnlockDropContainers();
  void SetBalloonIgnoreInteracting(bool ignore);
  void SetBalloonHandleLocked(bool locked);

  game::TutorialState& _state;
  ecs::GameContext& _game;
  game::interaction::IDetectInteractableService& _detectInteractable;
  const float _initialRayCastDistance;
  engine::Subscription _landing;
  engine::Subscription _takeOff;
};

}  // namespace tutorial
